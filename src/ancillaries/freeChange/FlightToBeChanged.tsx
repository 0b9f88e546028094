import {StyleSheet, View} from 'react-native';
import {LONG_DASH} from '../../common/general';
import {IconsCatalog} from '../../common/IconsCatalog';
import {getKontentAITextWithParameter} from '../../content/elements/contentTexts';
import {RadioButton} from '../../ui/controls/fields/RadioButton';
import {Icon} from '../../ui/controls/pictures/Icon';
import {InfoTextBadge} from '../../ui/controls/texts/InfoTextBadge';
import {Text} from '../../ui/controls/texts/Text';
import {InfoTextBadgeSize, InfoTextBadgeType} from '../../ui/controls/texts/useInfoTextBadge';
import type {Theme} from '../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles, useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';
import {FlightCard} from './FlightCard';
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
    <FlightCard
      accessibilityLabel={getKontentAITextWithParameter(template, {
        title,
        route,
        date: departureTime,
        flight_number: spell(flightNumber),
        passenger_count: passengerCountLabel,
        badge_value: noOtherFlightAvailableThatDayLabel,
      })}
      isSelected={isSelected}
      isDisabled={!isEnabled}
      onPress={onPress}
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
    </FlightCard>
  );
};

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    heading: {flexDirection: 'row', alignItems: 'center', gap: spacing[SpacingPresetsEnum.SP2]},
    title: {flexShrink: 1},
    badge: {flexDirection: 'row'},
  });
