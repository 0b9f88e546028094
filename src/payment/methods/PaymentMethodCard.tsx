import {StyleSheet, View} from 'react-native';
import {reportPress} from '../../analytics/reportPress';
import {COMMA_SEPARATOR_WITH_SPACE, EMPTY_STRING, getTestIDsWithPrefix} from '../../common/general';
import type {IconName} from '../../common/IconsCatalog';
import type {LogoName} from '../../common/LogoCatalog';
import {Pressable} from '../../ui/controls/buttons/Pressable';
import {RadioButton} from '../../ui/controls/fields/RadioButton';
import {Icon} from '../../ui/controls/pictures/Icon';
import {Logo} from '../../ui/controls/pictures/Logo';
import {AccessibilityRoles} from '../../ui/controls/speech/AccessibilityRoles';
import {Text} from '../../ui/controls/texts/Text';
import type {Theme} from '../../ui/theme/createTheme';
import {RadiusPresetsEnum} from '../../ui/theme/radius';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles, useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';

const testIDs = getTestIDsWithPrefix('payment-method-card', {
  container: 'container',
  row: 'row',
  texts: 'text-container',
  radioButton: 'radio-button',
  iconContainer: 'icon-container',
  desc: 'desc',
  icon: 'icon',
  title: 'title',
});

type Picture = {isLogo: true; icon: LogoName} | {isLogo?: false; icon?: IconName};

type Props = Picture & {
  title?: string;
  desc?: string;
  isSelected?: boolean;
  isErrorVisible?: boolean;
  onPress: () => void;
  accessibilityHint?: string;
};

export const PaymentMethodCard = ({
  title = EMPTY_STRING,
  desc,
  isSelected = false,
  isErrorVisible = false,
  onPress,
  accessibilityHint,
  ...picture
}: Props) => {
  const styles = useStyles(makeStyles);
  const {border, icon, text} = useThemeV2().theme.semanticColors;
  const press = () => {
    onPress();
    reportPress(title);
  };
  const getBorderColor = () => {
    if (isErrorVisible) return border.system.error.accent;
    return isSelected ? border.product.green : border.neutral.secondary;
  };
  return (
    <Pressable
      testID={testIDs.container}
      accessibilityRole={AccessibilityRoles.RADIO}
      accessibilityLabel={[title, desc].filter(Boolean).join(COMMA_SEPARATOR_WITH_SPACE)}
      accessibilityHint={accessibilityHint}
      accessibilityState={{selected: isSelected}}
      onPress={press}
      style={[styles.card, {borderColor: getBorderColor()}]}
    >
      <RadioButton testID={testIDs.radioButton} isSelected={isSelected} isErrorVisible={isErrorVisible} />
      <View testID={testIDs.texts} style={styles.texts}>
        <Text
          text={title}
          accessible={false}
          testID={testIDs.title}
          presetV2={TypographyPresetsEnum.BodyMBold}
        />
        {Boolean(desc) && (
          <Text
            text={desc}
            accessible={false}
            testID={testIDs.desc}
            presetV2={TypographyPresetsEnum.BodySRegular}
            color={text.neutral.secondary}
          />
        )}
      </View>
      {picture.icon && (
        <View testID={testIDs.iconContainer} style={styles.picture}>
          {picture.isLogo ? (
            <Logo name={picture.icon} testID={testIDs.icon} width={40} height={28} />
          ) : (
            <Icon
              name={picture.icon}
              testID={testIDs.icon}
              width={24}
              height={24}
              color={icon.product.navy}
            />
          )}
        </View>
      )}
    </Pressable>
  );
};

const makeStyles = ({spacing, radius, semanticColors: {border, surface}}: Theme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: 72,
      gap: spacing[SpacingPresetsEnum.SP3],
      padding: spacing[SpacingPresetsEnum.SP4],
      borderWidth: 1,
      borderRadius: radius[RadiusPresetsEnum.R3],
      backgroundColor: surface.neutral.primary,
    },
    texts: {flex: 1},
    picture: {
      width: 48,
      height: 36,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderColor: border.neutral.secondary,
      borderRadius: radius[RadiusPresetsEnum.R1],
    },
  });
