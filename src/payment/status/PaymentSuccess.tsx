import {StyleSheet, View} from 'react-native';
import {column} from '../../ui/components/Page';
import {Button} from '../../ui/controls/Button';
import {Image} from '../../ui/controls/Image';
import {Text} from '../../ui/controls/Text';
import {ButtonSizesEnum, ButtonTypesEnum} from '../../ui/controls/useButton';
import type {Theme} from '../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles, useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';

type Props = {title: string; desc: string; buttonLabel: string; onPress: () => void; imageUrl?: string};

export const PaymentSuccess = ({title, desc, buttonLabel, onPress, imageUrl}: Props) => {
  const styles = useStyles(makeStyles);
  const {text} = useThemeV2().theme.semanticColors;
  return (
    <View style={styles.block}>
      {Boolean(imageUrl) && <Image url={imageUrl} accessible={false} width={260} height={250} />}
      <Text text={title} presetV2={TypographyPresetsEnum.BodyLBold} extraStyle={styles.text} />
      <Text
        text={desc}
        presetV2={TypographyPresetsEnum.BodySRegular}
        color={text.neutral.tertiary}
        extraStyle={styles.text}
      />
      <View style={styles.button}>
        <Button
          type={ButtonTypesEnum.Primary}
          size={ButtonSizesEnum.Large}
          label={buttonLabel}
          onPress={onPress}
        />
      </View>
    </View>
  );
};

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    block: {
      ...column,
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing[SpacingPresetsEnum.SP3],
    },
    text: {textAlign: 'center'},
    button: {alignSelf: 'stretch', marginTop: spacing[SpacingPresetsEnum.SP3]},
  });
