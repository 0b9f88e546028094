import {StyleSheet, View} from 'react-native';
import {getTestIDsWithPrefix} from '../../common/general';
import {CURRENCY_SYMBOLS} from '../../common/prices';
import type {FlightRecommenderDTO} from '../../content/pages/recommendations';
import {HomePageNextBestActionBookingMetaInfos} from '../../search/recent/shared/HomePageNextBestActionBookingMetaInfos';
import {RouteDots} from '../../ui/components/RouteDots';
import {Shadow} from '../../ui/components/Shadow';
import {Button} from '../../ui/controls/buttons/Button';
import {ButtonSizesEnum, ButtonTypesEnum} from '../../ui/controls/buttons/useButton';
import {Divider} from '../../ui/controls/Divider';
import {Image} from '../../ui/controls/pictures/Image';
import {Text} from '../../ui/controls/texts/Text';
import type {Theme} from '../../ui/theme/createTheme';
import {RadiusPresetsEnum} from '../../ui/theme/radius';
import {ShadowPresetsEnum} from '../../ui/theme/shadows';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles, useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';

const testIDs = getTestIDsWithPrefix('recommended-flight', {
  container: 'container',
  departure: 'departure-airport',
  arrival: 'arrival-airport',
  price: 'price',
  bookButton: 'book-button',
});

type Props = {
  flightRecommenderKontentAIData: FlightRecommenderDTO;
  outboundFlightDate: string;
  /** Empty for one way. */
  inboundFlightDate: string;
  departureAirport: string;
  arrivalAirport: string;
  passengerCount: string;
  /** In euros. */
  price: string;
  imageUrl?: string;
  onBookPressed: () => void;
};

export const RecommendedFlight = ({
  flightRecommenderKontentAIData: texts,
  outboundFlightDate,
  inboundFlightDate,
  departureAirport,
  arrivalAirport,
  passengerCount,
  price,
  imageUrl,
  onBookPressed,
}: Props) => {
  const styles = useStyles(makeStyles);
  const {radius} = useThemeV2().theme;
  return (
    <Shadow shadowPresetV2={ShadowPresetsEnum.XS} borderRadius={radius[RadiusPresetsEnum.R4]}>
      <View testID={testIDs.container} style={styles.card}>
        <View style={styles.trip}>
          <View style={styles.texts}>
            <View style={styles.route}>
              <RouteDots />
              <View style={styles.airports}>
                <Text
                  text={departureAirport}
                  testID={testIDs.departure}
                  numberOfLines={1}
                  presetV2={TypographyPresetsEnum.BodyMBold}
                />
                <Text
                  text={arrivalAirport}
                  testID={testIDs.arrival}
                  numberOfLines={1}
                  presetV2={TypographyPresetsEnum.BodyMBold}
                />
              </View>
            </View>
            <HomePageNextBestActionBookingMetaInfos
              outboundFlightDate={outboundFlightDate}
              inboundFlightDate={inboundFlightDate}
              passengerCount={passengerCount}
            />
          </View>
          <Image
            url={imageUrl}
            accessible={false}
            width={72}
            height={92}
            resizeMode="cover"
            style={styles.image}
          />
        </View>
        <Divider />
        <View style={styles.footer}>
          <View style={styles.price}>
            <Text text={texts.from} presetV2={TypographyPresetsEnum.BodyXSBold} />
            <Text
              text={`${CURRENCY_SYMBOLS.EUR}${price}`}
              testID={testIDs.price}
              presetV2={TypographyPresetsEnum.BodyLBold}
            />
          </View>
          <Button
            testID={testIDs.bookButton}
            type={ButtonTypesEnum.Primary}
            size={ButtonSizesEnum.Small}
            label={texts.book}
            accessibilityLabel={`${texts.book}, ${departureAirport} – ${arrivalAirport}`}
            onPress={onBookPressed}
          />
        </View>
      </View>
    </Shadow>
  );
};

const makeStyles = ({spacing, radius, semanticColors: {surface, border}}: Theme) =>
  StyleSheet.create({
    card: {
      borderWidth: 1,
      borderRadius: radius[RadiusPresetsEnum.R4],
      borderColor: border.neutral.secondary,
      backgroundColor: surface.neutral.primary,
    },
    trip: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing[SpacingPresetsEnum.SP3],
      padding: spacing[SpacingPresetsEnum.SP4],
    },
    texts: {flex: 1, gap: spacing[SpacingPresetsEnum.SP3]},
    route: {flexDirection: 'row', alignItems: 'center', gap: spacing[SpacingPresetsEnum.SP3]},
    airports: {flex: 1, gap: spacing[SpacingPresetsEnum.SP1]},
    image: {borderRadius: radius[RadiusPresetsEnum.R2]},
    footer: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingVertical: spacing[SpacingPresetsEnum.SP3],
      paddingHorizontal: spacing[SpacingPresetsEnum.SP4],
    },
    price: {flexDirection: 'row', alignItems: 'baseline', gap: spacing[SpacingPresetsEnum.SP1]},
  });
