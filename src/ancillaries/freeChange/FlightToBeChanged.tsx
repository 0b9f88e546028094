import {StyleSheet, View} from 'react-native';
import {LONG_DASH} from '../../common/general';
import {IconsCatalog} from '../../common/IconsCatalog';
import {getKontentAITextWithParameter} from '../../content/elements/contentTexts';
import {AccessibilityRoles} from '../../ui/controls/AccessibilityRoles';
import {Icon} from '../../ui/controls/Icon';
import {InfoTextBadge} from '../../ui/controls/InfoTextBadge';
import {Pressable} from '../../ui/controls/Pressable';
import {RadioButton} from '../../ui/controls/RadioButton';
import {Text} from '../../ui/controls/Text';
import {InfoTextBadgeSize, InfoTextBadgeType} from '../../ui/controls/useInfoTextBadge';
import type {Theme} from '../../ui/theme/createTheme';
import {RadiusPresetsEnum} from '../../ui/theme/radius';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles, useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';
import {spell} from './freeFlights';

type Props = {
  isEnabled: boolean;
  isSelected: boolean;
  isInboundFlight: boolean;
  title: string;
  route: string;
  departureTime: string;
  flightNumber: string;
  passengerCountLabel: string;
  noOtherFlightAvailableThatDayLabel: string;
  currentFlightCardAccessibilityLabel: string;
  onPress: () => void;
};

/** One way of a booking, to choose the one whose flight is changed. */
export const FlightToBeChanged = ({
  isEnabled,
  isSelected,
  isInboundFlight,
  title,
  route,
  departureTime,
  flightNumber,
  passengerCountLabel,
  noOtherFlightAvailableThatDayLabel,
  currentFlightCardAccessibilityLabel,
  onPress,
}: Props) => {
  const styles = useStyles(makeStyles);
  const {text, icon} = useThemeV2().theme.semanticColors;
  const template = isEnabled
    ? currentFlightCardAccessibilityLabel.replace(/, \{\{badge_value\}\}$/, '')
    : currentFlightCardAccessibilityLabel;
  const lines = [route, departureTime, `${flightNumber} ${LONG_DASH} ${passengerCountLabel}`];
  return (
    <Pressable
      accessibilityRole={AccessibilityRoles.RADIO}
      accessibilityState={{selected: isSelected, checked: isSelected, disabled: !isEnabled}}
      accessibilityLabel={getKontentAITextWithParameter(template, {
        title,
        route,
        date: departureTime,
        flight_number: spell(flightNumber),
        passenger_count: passengerCountLabel,
        badge_value: noOtherFlightAvailableThatDayLabel,
      })}
      disabled={!isEnabled}
      onPress={onPress}
      style={[styles.card, isSelected && styles.selected, !isEnabled && styles.disabled]}
    >
      <View style={styles.heading}>
        <RadioButton isSelected={isSelected} />
        <Icon
          name={isInboundFlight ? IconsCatalog.InboundFlight : IconsCatalog.OutboundFlight}
          width={20}
          height={20}
          color={isEnabled ? icon.product.green : icon.neutral.disabled}
        />
        <Text
          text={title}
          accessible={false}
          presetV2={TypographyPresetsEnum.BodyMBold}
          color={isEnabled ? text.neutral.primary : text.neutral.tertiary}
          extraStyle={styles.title}
        />
      </View>
      <View>
        {lines.map(line => (
          <Text
            key={line}
            text={line}
            accessible={false}
            presetV2={TypographyPresetsEnum.BodySRegular}
            color={isEnabled ? text.neutral.secondary : text.neutral.tertiary}
          />
        ))}
      </View>
      {!isEnabled && (
        <View style={styles.badge}>
          <InfoTextBadge
            text={noOtherFlightAvailableThatDayLabel}
            size={InfoTextBadgeSize.S}
            type={InfoTextBadgeType.WARNING}
            iconName={IconsCatalog.WarningTriangular}
          />
        </View>
      )}
    </Pressable>
  );
};

const makeStyles = ({spacing, radius, semanticColors: {surface, border}}: Theme) =>
  StyleSheet.create({
    card: {
      gap: spacing[SpacingPresetsEnum.SP3],
      padding: spacing[SpacingPresetsEnum.SP4],
      borderWidth: 1,
      borderRadius: radius[RadiusPresetsEnum.R3],
      borderColor: border.neutral.secondary,
      backgroundColor: surface.neutral.primary,
    },
    selected: {borderColor: border.system.success.accent},
    disabled: {backgroundColor: surface.neutral.tertiary},
    heading: {flexDirection: 'row', alignItems: 'center', gap: spacing[SpacingPresetsEnum.SP2]},
    title: {flexShrink: 1},
    badge: {flexDirection: 'row'},
  });
