import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {Pressable} from '../../ui/controls/buttons/Pressable';
import {AccessibilityRoles} from '../../ui/controls/speech/AccessibilityRoles';
import {AccessibleView} from '../../ui/controls/speech/AccessibleView';
import type {Theme} from '../../ui/theme/createTheme';
import {RadiusPresetsEnum} from '../../ui/theme/radius';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles} from '../../ui/theme/ThemeProviderV2';

type Props = {
  accessibilityLabel: string;
  isSelected?: boolean;
  isDisabled?: boolean;
  /** Without it the card is only there to be read. */
  onPress?: () => void;
  children: ReactNode;
};

/** The frame of a flight that can be chosen among others. */
export const FlightCard = ({
  accessibilityLabel,
  isSelected = false,
  isDisabled = false,
  onPress,
  children,
}: Props) => {
  const styles = useStyles(makeStyles);
  if (!onPress)
    return (
      <AccessibleView accessibilityLabel={accessibilityLabel} style={styles.card}>
        {children}
      </AccessibleView>
    );
  return (
    <Pressable
      accessibilityRole={AccessibilityRoles.RADIO}
      accessibilityState={{selected: isSelected, checked: isSelected, disabled: isDisabled}}
      accessibilityLabel={accessibilityLabel}
      disabled={isDisabled}
      onPress={onPress}
      style={[styles.card, isSelected && styles.selected, isDisabled && styles.disabled]}
    >
      {children}
    </Pressable>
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
    selected: {borderColor: border.system.success.accent},
    disabled: {backgroundColor: surface.neutral.tertiary},
  });
