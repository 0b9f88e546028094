/*
 * Presents the lounge at the airport a flight leaves from, with a button that leads on to the page
 * for adding access. The flights come from the shopping session and the descriptions from the
 * editors' texts, and the two meet in the departure airport's code. The flight ID in the route
 * decides which flight is shown first; after that a choice made with the segmented buttons takes
 * over. A skeleton stands in until there is enough to show.
 */
import {useNavigation} from '@react-navigation/native';
import type {NativeStackScreenProps} from '@react-navigation/native-stack';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ProductCategoryEnum, ProductCodeEnum} from '../../common/enums';
import {removeTagsFromHTML} from '../../common/general';
import {IconsCatalog} from '../../common/IconsCatalog';
import {MANAGE_BOOKING_PATHS, SUBROUTED_MAIN_PATHS} from '../../common/routeNames';
import {getKontentAIIcon} from '../../content/elements/contentTexts';
import {useTexts} from '../../content/pages/useTexts';
import {goTo} from '../../core/navigation/goTo';
import type {ManageBookingParamList} from '../../core/navigation/RootParamList';
import {useAppSelector} from '../../core/store/hooks';
import {FlightHeader} from '../../shopping/shared/FlightHeader';
import {hasEligibleOrBoughtPassenger} from '../../shopping/shared/productAvailability';
import {useEnsureSession} from '../../shopping/shared/useEnsureSession';
import type {SelectedFlightDTO} from '../../shopping/shoppingSlice';
import {Page} from '../../ui/components/pages/Page';
import {SegmentedButtons} from '../../ui/components/SegmentedButtons';
import {TotalPriceArea} from '../../ui/components/TotalPriceArea';
import {Icon} from '../../ui/controls/pictures/Icon';
import {Image} from '../../ui/controls/pictures/Image';
import {AccessibleView} from '../../ui/controls/speech/AccessibleView';
import {HTML} from '../../ui/controls/texts/HTML';
import {InfoTextBadge} from '../../ui/controls/texts/InfoTextBadge';
import {Text} from '../../ui/controls/texts/Text';
import {InfoTextBadgeSize, InfoTextBadgeType} from '../../ui/controls/texts/useInfoTextBadge';
import type {Theme} from '../../ui/theme/createTheme';
import {RadiusPresetsEnum} from '../../ui/theme/radius';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles, useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';
import {LoungePromotionSkeleton} from './LoungePromotionSkeleton';
import {QuillmarkCards} from './QuillmarkCards';
import {useAirportNames} from './useAirportNames';

/**
 * Looks for the lounge category among the flight's products and asks whether a passenger can have
 * access or has bought it. A flight without product availability is treated as having an empty
 * list.
 */
const isLoungeOpen = ({productAvailability = []}: SelectedFlightDTO) =>
  hasEligibleOrBoughtPassenger(
    productAvailability.find(({category}) => category === ProductCategoryEnum.Lounge),
    ProductCodeEnum.Lounge,
  );

/** Whether the other flight has a lounge worth looking at, too. */
const shouldShowSegmentation = (
  flightId?: string,
  outbound?: SelectedFlightDTO,
  inbound?: SelectedFlightDTO,
) => {
  // With a single flight there is nothing to switch to.
  if (!outbound || !inbound) return false;
  // Only the other flight is tested, as the one asked for is shown in any case.
  if (flightId === outbound.flightId) return isLoungeOpen(inbound);
  // From the inbound flight the way back to the outbound one is offered only while that has not
  // departed. An ID that belongs to neither flight gives false.
  return flightId === inbound.flightId && isLoungeOpen(outbound) && !outbound.isFlightDeparted;
};

type Props = Pick<
  NativeStackScreenProps<ManageBookingParamList, typeof MANAGE_BOOKING_PATHS.LOUNGE_PROMOTION>,
  'route'
>;

/** Shows what the lounge is like before somebody buys access to it. */
const LoungePromotion = ({route: {params}}: Props) => {
  const styles = useStyles(makeStyles);
  const {text, icon} = useThemeV2().theme.semanticColors;
  const navigation = useNavigation();
  const texts = useTexts('bookingLoungeAccess');
  const {stepper} = useAppSelector(({kontentAI}) => kontentAI.generalLabels.data.accessibility);
  const session = useAppSelector(({shopping}) => shopping.session);
  const {outboundFlight, inboundFlight} = session.data;
  // Who comes back from the next page without buying has ended it.
  useEnsureSession();
  // Undefined until a button is pressed, which lets the route decide until then. Afterwards it
  // holds one of the keys of flights.
  const [chosen, setChosen] = useState<string>();
  const {addLoungeAccess, lounges, quillmark} = texts.data;

  // The keys do double duty, as keys of the buttons and as values of the state, so renaming one
  // means changing the line below as well.
  const flights = {Outbound: outboundFlight, Inbound: inboundFlight};
  // The inbound flight is picked when it exists and the ID is not that of the outbound one. A
  // one-way booking therefore gives Outbound, whatever the ID.
  const asked = inboundFlight && params?.flightId !== outboundFlight?.flightId ? 'Inbound' : 'Outbound';
  // The state is a plain string for the type checker, but the buttons are built from the entries
  // of flights, so they hand back no other keys.
  const shown = (chosen ?? asked) as keyof typeof flights;
  // A missing flight or code adds an empty list, which flatMap removes: a one-way trip from BRU
  // asks for the name of BRU alone.
  const getName = useAirportNames(
    Object.values(flights).flatMap(flight => flight?.departureAirportCode ?? []),
  );
  const code = flights[shown]?.departureAirportCode;
  // Without a match the lounge is undefined, and its description and services are left out, while
  // the rest of the page stays.
  const lounge = lounges.find(({airportCode}) => airportCode === code);
  // An empty name from the editors falls back to the airport's name too, which ?? would not do. If
  // that is empty as well, the badge on the photo is dropped.
  const airportName = lounge?.airportName || getName(flights[shown]);

  // Loading alone is not enough for the skeleton: texts must also be missing, or the session must
  // not have given a departure code yet. A refresh over data already there leaves the page
  // standing. This return has to stay below the hooks, which must run in the same order at each
  // render.
  if ((texts.isLoading && texts.isMissing) || (session.isLoading && !code))
    return <LoungePromotionSkeleton title={addLoungeAccess} />;
  // The test for the buttons gets the ID from the route and not the flight now shown, so they do
  // not vanish after a switch. Description and services are drawn only when filled; the list's
  // length is compared with 0 because a bare 0 would itself be rendered. Each service is keyed by
  // its text, so texts must differ within one lounge. A service whose icon is not known gets the
  // information icon.
  return (
    <Page
      texts={texts}
      header={<FlightHeader title={addLoungeAccess} />}
      footer={
        <TotalPriceArea
          shouldAlwaysVisible
          price={{}}
          buttonLabel={texts.data.continue}
          onPress={() =>
            goTo(navigation, SUBROUTED_MAIN_PATHS.MANAGE_BOOKING, {screen: MANAGE_BOOKING_PATHS.ADD_LOUNGE})
          }
        />
      }
    >
      <View style={styles.column}>
        {shouldShowSegmentation(params?.flightId, outboundFlight, inboundFlight) && (
          <SegmentedButtons
            buttons={Object.entries(flights).map(([key, flight]) => ({
              key,
              text: getName(flight),
            }))}
            selectedButtonKey={shown}
            onChange={setChosen}
            accessibilityHint={stepper}
          />
        )}
        <View>
          <Image
            url={lounge?.imageURL}
            accessible={false}
            resizeMode="cover"
            width="100%"
            height={206}
            style={styles.photo}
          />
          {Boolean(airportName) && (
            <View style={styles.badge}>
              <InfoTextBadge
                text={airportName}
                type={InfoTextBadgeType.NEUTRAL}
                size={InfoTextBadgeSize.M}
                iconName={IconsCatalog.Flight}
              />
            </View>
          )}
        </View>
        {lounge?.description && (
          <AccessibleView accessibilityLabel={removeTagsFromHTML(lounge.description)}>
            <HTML
              html={lounge.description}
              preset={TypographyPresetsEnum.BodyMRegular}
              color={text.neutral.secondary}
            />
          </AccessibleView>
        )}
        {lounge && lounge.services.length > 0 && (
          <View style={styles.services}>
            {lounge.services.map(service => (
              <View key={service.text} style={styles.row}>
                <Icon
                  name={getKontentAIIcon(service.icon) ?? IconsCatalog.Info}
                  color={icon.neutral.secondary}
                />
                <Text
                  text={service.text}
                  presetV2={TypographyPresetsEnum.BodyMRegular}
                  extraStyle={styles.words}
                />
              </View>
            ))}
          </View>
        )}
        {Boolean(quillmark.details) && (
          <View style={styles.services}>
            {Boolean(quillmark.title) && (
              <Text text={quillmark.title} presetV2={TypographyPresetsEnum.BodyMBold} />
            )}
            <View style={styles.row}>
              <Text
                text={quillmark.details}
                presetV2={TypographyPresetsEnum.BodyMRegular}
                color={text.neutral.secondary}
                extraStyle={styles.words}
              />
              <QuillmarkCards />
            </View>
          </View>
        )}
      </View>
    </Page>
  );
};

export default LoungePromotion;

/**
 * The badge lies over the photo's top right corner, and its maximum of 80% keeps a long airport
 * name from covering the full width.
 */
const makeStyles = ({spacing, radius}: Theme) =>
  StyleSheet.create({
    column: {gap: spacing[SpacingPresetsEnum.SP6]},
    photo: {borderRadius: radius[RadiusPresetsEnum.R4]},
    badge: {
      position: 'absolute',
      top: spacing[SpacingPresetsEnum.SP3],
      right: spacing[SpacingPresetsEnum.SP3],
      maxWidth: '80%',
    },
    services: {gap: spacing[SpacingPresetsEnum.SP3]},
    row: {flexDirection: 'row', alignItems: 'center', gap: spacing[SpacingPresetsEnum.SP3]},
    words: {flex: 1},
  });
