import type {NativeStackScreenProps} from '@react-navigation/native-stack';
import {useEffect, useEffectEvent} from 'react';
import {StyleSheet, View} from 'react-native';
import type {RootParamList} from '../../core/navigation/RootParamList';
import {Button} from '../controls/Button';
import {Image} from '../controls/Image';
import {Text} from '../controls/Text';
import {ButtonSizesEnum, ButtonTypesEnum} from '../controls/useButton';
import type {Theme} from '../theme/createTheme';
import {SpacingPresetsEnum} from '../theme/spacing';
import {useStyles, useThemeV2} from '../theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../theme/typography';
import {Page} from './Page';

type Props = Pick<NativeStackScreenProps<RootParamList, 'common-success'>, 'route' | 'navigation'>;

/** Confirms what was done. Whoever opens it gives every text, and says where its buttons lead. */
const CommonSuccessPage = ({route: {params = {}}, navigation}: Props) => {
  const {header, imageUrl, title, details, primaryButtonConfig, secondaryButtonConfig, customOnGoBack} =
    params;
  const styles = useStyles(makeStyles);
  const {text} = useThemeV2().theme.semanticColors;

  const tellOfView = useEffectEvent(() => params.onScreenView?.());
  useEffect(() => tellOfView(), []);

  const buttons = [
    {type: ButtonTypesEnum.Primary, config: primaryButtonConfig},
    {type: ButtonTypesEnum.Secondary, config: secondaryButtonConfig},
  ];
  return (
    <Page
      texts={[]}
      title={header || undefined}
      bar={{hideLeftIcon: !customOnGoBack}}
      onBack={customOnGoBack ?? navigation.goBack}
      bodyStyle={styles.body}
    >
      <Image url={imageUrl} accessible={false} width={260} height={250} />
      <View style={styles.column}>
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
            ({type, config}) =>
              config?.label && (
                <Button
                  key={type}
                  type={type}
                  size={ButtonSizesEnum.Large}
                  label={config.label}
                  leadingIcon={config.leadingIcon}
                  onPress={config.onPress}
                />
              ),
          )}
        </View>
      </View>
    </Page>
  );
};

export default CommonSuccessPage;

const makeStyles = ({spacing, semanticColors: {border}}: Theme) =>
  StyleSheet.create({
    body: {
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderColor: border.neutral.secondary,
    },
    column: {alignSelf: 'stretch', padding: spacing[SpacingPresetsEnum.SP6]},
    title: {textAlign: 'center', marginBottom: spacing[SpacingPresetsEnum.SP3]},
    details: {textAlign: 'center', marginBottom: spacing[SpacingPresetsEnum.SP6]},
    buttons: {gap: spacing[SpacingPresetsEnum.SP3]},
  });
