import {StyleSheet, View} from 'react-native';
import {convertDateToSpecificFormat, DEFAULT_DATE_FORMAT, getTime} from '../common/dates';
import {EMPTY_STRING, getTestIDsWithPrefix, LONG_DASH} from '../common/general';
import {type IconName, IconsCatalog} from '../common/IconsCatalog';
import type {CheckInPageDTO} from '../content/pages/checkIn';
import {useAppSelector} from '../core/store/hooks';
import {makeTripsLayout} from '../ui/components/layout/tripsLayout';
import {RouteDots} from '../ui/components/RouteDots';
import {Button} from '../ui/controls/buttons/Button';
import {ButtonSizesEnum, ButtonTypesEnum} from '../ui/controls/buttons/useButton';
import {Icon} from '../ui/controls/pictures/Icon';
import {Image} from '../ui/controls/pictures/Image';
import {usePassengersLabel} from '../ui/controls/speech/usePassengersLabel';
import {InfoTextBadge} from '../ui/controls/texts/InfoTextBadge';
import {Text} from '../ui/controls/texts/Text';
import {InfoTextBadgeSize} from '../ui/controls/texts/useInfoTextBadge';
import type {Theme} from '../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../ui/theme/spacing';
import {useStyles, useThemeV2} from '../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../ui/theme/typography';
import type {CheckInFlightDTO} from './convertCheckInFlights';
import {useCheckInCard} from './useCheckInCard';

const TEST_IDS = {
  image: 'check-in-card-image',
  badge: 'check-in-card-badge-outer-container',
  checkInButton: 'check-in-card-check-in-button',
  boardingPassButton: 'check-in-card-boarding-pass-button',
};

type Props = {
  flight: CheckInFlightDTO;
  checkInDTO: CheckInPageDTO;
  onPressCheckInButton: () => void;
  onPressBoardingPassButton: () => void;
  /** Stands before each test id of the card. */
  testID?: string;
};

const Fact = ({icon, text, label}: {icon: IconName; text: string; label?: string}) => {
  const {dateIcon} = useStyles(makeTripsLayout);
  const styles = useStyles(makeStyles);
  const {tertiary} = useThemeV2().theme.semanticColors.text.neutral;
  return (
    <View style={styles.fact}>
      <Icon name={icon} {...dateIcon} />
      <Text
        text={text}
        accessibilityLabel={label}
        presetV2={TypographyPresetsEnum.BodyXSBold}
        color={tertiary}
      />
    </View>
  );
};

/** A flight with its check-in. */
export const CheckInCard = ({
  flight,
  checkInDTO,
  onPressCheckInButton,
  onPressBoardingPassButton,
  testID,
}: Props) => {
  const layout = useStyles(makeTripsLayout);
  const styles = useStyles(makeStyles);
  const languageCode = useAppSelector(({localization}) => localization.locale.data.languageCode);
  const {badgeText, badgeType, isBoardingPassCardVisible, isAllPassengerCheckedIn} = useCheckInCard(
    flight,
    checkInDTO,
  );
  const passengerCount = String(flight.passengers.length);
  const passengersLabel = usePassengersLabel(passengerCount);
  const isCheckInOpen = flight.isCheckInOpen === true;
  const isCheckInButtonVisible = isCheckInOpen && !isAllPassengerCheckedIn;
  const ids = testID ? getTestIDsWithPrefix(testID, TEST_IDS) : TEST_IDS;
  const stops = [
    {
      name: flight.departureAirportName || flight.departureStationCode,
      time: flight.scheduledTimeDeparture,
    },
    {name: flight.arrivalAirportName || flight.arrivalStationCode, time: flight.scheduledTimeArrival},
  ];
  // Every card has such buttons.
  const route = stops.map(({name}) => name).join(` ${LONG_DASH} `);
  return (
    <View style={[layout.card, styles.card]}>
      <Image
        {...layout.image}
        url={flight.imageUrl}
        testID={ids.image}
        accessible={false}
        resizeMode="cover"
        style={!isCheckInOpen && styles.dimmed}
      />
      <View style={layout.cardBody}>
        <View style={styles.facts}>
          <Fact
            icon={IconsCatalog.Calendar}
            text={convertDateToSpecificFormat(
              flight.scheduledTimeDeparture,
              DEFAULT_DATE_FORMAT,
              languageCode,
            )}
          />
          <Fact icon={IconsCatalog.Flight} text={`${flight.carrierCode}${flight.flightNumber}`} />
          <Fact icon={IconsCatalog.Profile} text={passengerCount} label={passengersLabel} />
        </View>
        <View style={styles.route}>
          <RouteDots />
          <View style={styles.stops}>
            {stops.map(({name, time}) => (
              <View key={name} style={styles.stop}>
                <Text
                  text={name}
                  numberOfLines={1}
                  presetV2={TypographyPresetsEnum.BodyMBold}
                  extraStyle={styles.name}
                />
                <Text text={getTime(time)} presetV2={TypographyPresetsEnum.BodyMBold} />
              </View>
            ))}
          </View>
        </View>
        {badgeText !== EMPTY_STRING && (
          <View testID={ids.badge} style={styles.badge}>
            <InfoTextBadge
              text={badgeText}
              type={badgeType}
              size={InfoTextBadgeSize.M}
              iconName={IconsCatalog.InfoCircular}
            />
          </View>
        )}
        {(isCheckInButtonVisible || isBoardingPassCardVisible) && (
          <View style={styles.buttons}>
            {isCheckInButtonVisible && (
              <Button
                testID={ids.checkInButton}
                type={ButtonTypesEnum.Primary}
                size={ButtonSizesEnum.Large}
                label={checkInDTO.button.checkIn}
                accessibilityHint={route}
                onPress={onPressCheckInButton}
              />
            )}
            {isBoardingPassCardVisible && (
              <Button
                testID={ids.boardingPassButton}
                type={isCheckInButtonVisible ? ButtonTypesEnum.Secondary : ButtonTypesEnum.Primary}
                size={ButtonSizesEnum.Large}
                label={checkInDTO.button.viewBoardingPass}
                accessibilityHint={route}
                onPress={onPressBoardingPassButton}
              />
            )}
          </View>
        )}
      </View>
    </View>
  );
};

const makeStyles = ({spacing, semanticColors: {surface, border}}: Theme) =>
  StyleSheet.create({
    card: {borderColor: border.neutral.secondary, backgroundColor: surface.neutral.primary},
    dimmed: {opacity: 0.4},
    // All three fit into one line of the smallest phone.
    facts: {flexDirection: 'row', flexWrap: 'wrap', gap: spacing[SpacingPresetsEnum.SP3]},
    fact: {flexDirection: 'row', alignItems: 'center', gap: spacing[SpacingPresetsEnum.SP1]},
    route: {flexDirection: 'row', alignItems: 'center', gap: spacing[SpacingPresetsEnum.SP3]},
    stops: {flex: 1, gap: spacing[SpacingPresetsEnum.SP2]},
    stop: {flexDirection: 'row', gap: spacing[SpacingPresetsEnum.SP3]},
    name: {flex: 1},
    badge: {flexDirection: 'row'},
    buttons: {gap: spacing[SpacingPresetsEnum.SP3]},
  });
