import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {Button, type ButtonProps} from '../../controls/buttons/Button';
import {ButtonSizesEnum, ButtonTypesEnum} from '../../controls/buttons/useButton';
import {Image} from '../../controls/pictures/Image';
import {Text} from '../../controls/texts/Text';
import type {Theme} from '../../theme/createTheme';
import {SpacingPresetsEnum} from '../../theme/spacing';
import {useStyles, useThemeV2} from '../../theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../theme/typography';

export type SuccessButton = Partial<Pick<ButtonProps, 'label' | 'leadingIcon' | 'onPress'>>;

type Props = {
  /** Empty for none. */
  imageUrl?: string;
  title?: string;
  details?: string;
  /** The way on first. */
  buttons: readonly (SuccessButton | undefined)[];
};

const PICTURE = {width: 260, height: 250};
const SMALL_PICTURE = {width: 156, height: 150};
/** In smaller windows the buttons would be pushed out of sight, or their labels into a second line. */
const LEAST_WINDOW = {width: 360, height: 640};

/** Says in the middle of a page that something was done, and where to go from here. */
export const SuccessMessage = ({imageUrl, title, details, buttons}: Props) => {
  const styles = useStyles(makeStyles);
  const {text} = useThemeV2().theme.semanticColors;
  const {width, height} = useWindowDimensions();
  const picture = height < LEAST_WINDOW.height ? SMALL_PICTURE : PICTURE;
  return (
    <View style={styles.message}>
      {imageUrl !== '' && <Image url={imageUrl} accessible={false} {...picture} />}
      <View style={[styles.column, width < LEAST_WINDOW.width && styles.narrow]}>
        {title && <Text text={title} presetV2={TypographyPresetsEnum.BodyLBold} extraStyle={styles.title} />}
        {details && (
          <Text
            text={details}
            presetV2={TypographyPresetsEnum.BodySRegular}
            color={text.neutral.tertiary}
            extraStyle={styles.details}
          />
        )}
        <View style={styles.buttons}>
          {buttons.map(
            (button, index) =>
              button?.label && (
                <Button
                  key={index === 0 ? 'first' : 'second'}
                  type={index === 0 ? ButtonTypesEnum.Primary : ButtonTypesEnum.Secondary}
                  size={ButtonSizesEnum.Large}
                  {...button}
                  label={button.label}
                />
              ),
          )}
        </View>
      </View>
    </View>
  );
};

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    message: {flexGrow: 1, alignItems: 'center', justifyContent: 'center'},
    column: {alignSelf: 'stretch', padding: spacing[SpacingPresetsEnum.SP6]},
    narrow: {paddingHorizontal: spacing[SpacingPresetsEnum.SP0]},
    title: {textAlign: 'center', marginBottom: spacing[SpacingPresetsEnum.SP3]},
    details: {textAlign: 'center', marginBottom: spacing[SpacingPresetsEnum.SP6]},
    buttons: {gap: spacing[SpacingPresetsEnum.SP3]},
  });
