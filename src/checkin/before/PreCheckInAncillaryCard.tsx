import {StyleSheet, View} from 'react-native';
import {type IconName, IconsCatalog} from '../../common/IconsCatalog';
import {Button} from '../../ui/controls/buttons/Button';
import {ButtonSizesEnum, ButtonStatesEnum, ButtonTypesEnum} from '../../ui/controls/buttons/useButton';
import {Icon} from '../../ui/controls/pictures/Icon';
import {AccessibilityRoles} from '../../ui/controls/speech/AccessibilityRoles';
import {InfoTextBadge} from '../../ui/controls/texts/InfoTextBadge';
import {Text} from '../../ui/controls/texts/Text';
import {InfoTextBadgeSize, InfoTextBadgeType} from '../../ui/controls/texts/useInfoTextBadge';
import type {Theme} from '../../ui/theme/createTheme';
import {RadiusPresetsEnum} from '../../ui/theme/radius';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles, useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';
import {PreCheckInAncillaryCardState} from './getCardState';

type Props = {
  title: string;
  description: string;
  icon: IconName;
  state: PreCheckInAncillaryCardState;
  addLabel: string;
  addedLabel: string;
  soldOutLabel: string;
  onPress: () => void;
};

/** Offers one kind of add-on before the check-in, or tells that everybody has it. */
export const PreCheckInAncillaryCard = ({
  title,
  description,
  icon,
  state,
  addLabel,
  addedLabel,
  soldOutLabel,
  onPress,
}: Props) => {
  const styles = useStyles(makeStyles);
  const {semanticColors} = useThemeV2().theme;
  const isSoldOut = state === PreCheckInAncillaryCardState.SoldOut;
  const label = isSoldOut ? soldOutLabel : addLabel;
  return (
    <View style={styles.card}>
      <View style={styles.heading}>
        <Icon name={icon} width={24} height={24} color={semanticColors.icon.product.green} />
        <Text
          text={title}
          accessibilityRole={AccessibilityRoles.HEADER}
          presetV2={TypographyPresetsEnum.BodyMBold}
          extraStyle={styles.title}
        />
      </View>
      {Boolean(description) && (
        <Text
          text={description}
          presetV2={TypographyPresetsEnum.BodySRegular}
          color={semanticColors.text.neutral.secondary}
        />
      )}
      <View style={styles.action}>
        {state === PreCheckInAncillaryCardState.Added ? (
          <InfoTextBadge
            text={addedLabel}
            type={InfoTextBadgeType.SUCCESS}
            size={InfoTextBadgeSize.M}
            iconName={IconsCatalog.Checkmark}
          />
        ) : (
          <Button
            type={ButtonTypesEnum.Secondary}
            size={ButtonSizesEnum.Small}
            label={label}
            // Every card has such a button.
            accessibilityLabel={`${title}, ${label}`}
            leadingIcon={isSoldOut ? undefined : {name: IconsCatalog.Plus}}
            state={isSoldOut ? ButtonStatesEnum.Disabled : ButtonStatesEnum.Default}
            onPress={onPress}
          />
        )}
      </View>
    </View>
  );
};

const makeStyles = ({spacing, radius, semanticColors: {surface, border}}: Theme) =>
  StyleSheet.create({
    card: {
      gap: spacing[SpacingPresetsEnum.SP2],
      padding: spacing[SpacingPresetsEnum.SP4],
      borderWidth: 1,
      borderRadius: radius[RadiusPresetsEnum.R3],
      borderColor: border.neutral.secondary,
      backgroundColor: surface.neutral.primary,
    },
    heading: {flexDirection: 'row', alignItems: 'center', gap: spacing[SpacingPresetsEnum.SP2]},
    title: {flexShrink: 1},
    action: {flexDirection: 'row', marginTop: spacing[SpacingPresetsEnum.SP2]},
  });
