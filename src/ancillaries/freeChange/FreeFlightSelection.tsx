import {StyleSheet, View} from 'react-native';
import {EMPTY_STRING} from '../../common/general';
import {IconsCatalog} from '../../common/IconsCatalog';
import {getKontentAITextWithParameter} from '../../content/elements/contentTexts';
import {Icon} from '../../ui/controls/pictures/Icon';
import {InfoTextBadge} from '../../ui/controls/texts/InfoTextBadge';
import {Text} from '../../ui/controls/texts/Text';
import {InfoTextBadgeSize, InfoTextBadgeType} from '../../ui/controls/texts/useInfoTextBadge';
import type {Theme} from '../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles, useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';
import {FlightCard} from './FlightCard';
import {type describeFare, spell} from './freeFlights';
import {SelectionBadge} from './SelectionBadge';

type Props = ReturnType<typeof describeFare> & {
  flightLabel: string;
  currentFlightLabel: string;
  selectedLabel: string;
  selectableFlightCardAccessibilityLabel: string;
  isSelected?: boolean;
  isDisabled?: boolean;
  /** Without it the card is that of the booked flight. */
  onPress?: () => void;
};

/** A flight of the day: the booked one, or one that can be taken in its place. */
export const FreeFlightSelection = ({
  departureTime,
  arrivalTime,
  duration,
  flightNumber,
  priceLabel,
  unavailabilityReasonLabel,
  notAvailableLabel,
  flightLabel,
  currentFlightLabel,
  selectedLabel,
  selectableFlightCardAccessibilityLabel,
  isSelected = false,
  isDisabled = false,
  onPress,
}: Props) => {
  const styles = useStyles(makeStyles);
  const {text, icon} = useThemeV2().theme.semanticColors;
  const isCurrentFlight = !onPress;
  const price = isCurrentFlight ? EMPTY_STRING : priceLabel;
  const color = isDisabled ? text.neutral.tertiary : text.neutral.primary;
  const iconColor = isDisabled ? icon.neutral.disabled : icon.neutral.primary;
  const accessibilityLabel = getKontentAITextWithParameter(selectableFlightCardAccessibilityLabel, {
    departure_time: departureTime,
    arrival_time: arrivalTime,
    flight_duration: duration,
    flight_number: spell(flightNumber),
    price_value: price,
    badge_value: unavailabilityReasonLabel || (isCurrentFlight ? currentFlightLabel : notAvailableLabel),
  });

  return (
    <FlightCard
      accessibilityLabel={accessibilityLabel}
      isSelected={isSelected}
      isDisabled={isDisabled}
      onPress={onPress}
    >
      <View style={styles.row}>
        <View style={styles.times}>
          <Text
            text={departureTime}
            accessible={false}
            presetV2={TypographyPresetsEnum.BodyLBold}
            color={color}
          />
          <Icon name={IconsCatalog.OutboundFlight} width={20} height={20} color={iconColor} />
          <Text
            text={arrivalTime}
            accessible={false}
            presetV2={TypographyPresetsEnum.BodyLBold}
            color={color}
          />
        </View>
        <View style={styles.duration}>
          <Icon name={IconsCatalog.FlightDuration} width={16} height={16} color={iconColor} />
          <Text
            text={duration}
            accessible={false}
            presetV2={TypographyPresetsEnum.BodyXSRegular}
            color={color}
          />
        </View>
      </View>
      <View style={styles.row}>
        <Text
          text={`${flightLabel} ${flightNumber}`}
          accessible={false}
          presetV2={TypographyPresetsEnum.BodyXSRegular}
          color={color}
        />
        {Boolean(price) && (
          <Text text={price} accessible={false} presetV2={TypographyPresetsEnum.HeadingXSBold} />
        )}
        {isDisabled && Boolean(notAvailableLabel) && (
          <Text
            text={notAvailableLabel}
            accessible={false}
            presetV2={TypographyPresetsEnum.CaptionBodyXSRegular}
            color={color}
          />
        )}
      </View>
      {isCurrentFlight && (
        <View style={styles.badge}>
          <InfoTextBadge
            text={currentFlightLabel}
            size={InfoTextBadgeSize.S}
            type={InfoTextBadgeType.INFORMATION}
            iconName={IconsCatalog.InfoCircular}
          />
        </View>
      )}
      {isSelected && <SelectionBadge text={selectedLabel} />}
      {Boolean(unavailabilityReasonLabel) && (
        <View style={styles.badge}>
          <InfoTextBadge
            text={unavailabilityReasonLabel}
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
    row: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing[SpacingPresetsEnum.SP2],
    },
    times: {flexDirection: 'row', alignItems: 'center', gap: spacing[SpacingPresetsEnum.SP2]},
    duration: {flexDirection: 'row', alignItems: 'center', gap: spacing[SpacingPresetsEnum.SP1]},
    badge: {flexDirection: 'row'},
  });
