import {AncillaryRecommenderActionType} from '../../analytics/eventValues';
import {analyticsEvents} from '../../analytics/useAnalyticsEvents';
import {MAIN_PATHS, MANAGE_BOOKING_PATHS, SUBROUTED_MAIN_PATHS} from '../../common/routeNames';
import type {AncillaryRecommendationDTO} from '../../content/pages/recommendations';
import {goTo} from '../../core/navigation/goTo';
import {useRootNavigation} from '../../core/navigation/useRootNavigation';
import {HTTPHeaders} from '../../core/net/httpConstants';
import {getAccessToken} from '../../core/net/tokenAccess';
import type {SelectedTrip} from '../../trips/myTripsSlice';
import {NavigatorCardItemWrapper} from '../../ui/components/NavigatorCardItemWrapper';
import {NavigatorCardItem} from '../../ui/controls/buttons/NavigatorCardItem';
import {NavigatorCardItemVariantEnum} from '../../ui/controls/buttons/useNavigatorCardItem';
import type {AncillaryOfferDTO} from '../nextBestAction/convertRecommendations';
import {getRecommendedPage} from './recommendedPage';

const {MANAGE_BOOKING} = SUBROUTED_MAIN_PATHS;
const {BOOKING_DETAIL, RESERVE_SEAT, ADD_HOLD_LUGGAGE, ADD_CABIN_LUGGAGE} = MANAGE_BOOKING_PATHS;

/** Recommendations that have a page in the app. */
enum AncillaryType {
  SEAT = 'seat',
  HOLD_LUGGAGE = 'hold_luggage',
  HAND_LUGGAGE = 'hand_luggage',
}

type Props = {
  recommendedAncillariesData: readonly AncillaryRecommendationDTO[];
  title: string;
  departureAirportCode: string;
  arrivalAirportCode: string;
  languageTag?: string;
  bookingNumber?: string;
  isPaymentCompleted: boolean;
  flightId: string;
  setSelectedTrip: (trip: SelectedTrip) => void;
  sendAncillaryFeedback: (offer: AncillaryOfferDTO) => void;
  ancillaryOffers?: readonly AncillaryOfferDTO[];
};

/** What goes well with the next flight. */
export const RecommendedAncillariesButtons = ({
  recommendedAncillariesData,
  title,
  departureAirportCode,
  arrivalAirportCode,
  languageTag,
  bookingNumber,
  isPaymentCompleted,
  flightId,
  setSelectedTrip,
  sendAncillaryFeedback,
  ancillaryOffers = [],
}: Props) => {
  const navigation = useRootNavigation();

  const prepareNavigation = () => {
    if (departureAirportCode && arrivalAirportCode && bookingNumber)
      setSelectedTrip({bookingReference: bookingNumber, departureAirportCode, arrivalAirportCode});
  };

  const openSite = async ({link, title}: AncillaryRecommendationDTO) => {
    const page = link ? getRecommendedPage(link, {languageTag, bookingNumber}) : undefined;
    if (!page) return;
    const token = page.isOwn ? await getAccessToken() : undefined;
    const header = token ? {[HTTPHeaders.AUTHORIZATION]: `Bearer ${token}`} : undefined;
    goTo(navigation, MAIN_PATHS.WEB_VIEW, {url: page.url, title, header});
  };

  const handleItemPress = (item: AncillaryRecommendationDTO) => {
    const {code, type} = item;
    if (code) analyticsEvents.ancillaryRecommenderEvent(AncillaryRecommenderActionType.SELECTED, code);
    const offer = ancillaryOffers.find(({contentItemId}) => contentItemId === code);
    if (offer) sendAncillaryFeedback(offer);
    const screens = {
      [AncillaryType.SEAT]: {screen: RESERVE_SEAT, params: {flightId}},
      [AncillaryType.HOLD_LUGGAGE]: {screen: ADD_HOLD_LUGGAGE},
      [AncillaryType.HAND_LUGGAGE]: {screen: ADD_CABIN_LUGGAGE},
    } as const;
    const isSoldHere = Object.values(AncillaryType).some(known => known === type);
    if (isPaymentCompleted && !isSoldHere) {
      openSite(item);
      return;
    }
    prepareNavigation();
    // What is owed comes first.
    const target = isPaymentCompleted ? screens[type as AncillaryType] : {screen: BOOKING_DETAIL};
    goTo(navigation, MANAGE_BOOKING, target);
  };

  return (
    <NavigatorCardItemWrapper
      sectionTitle={title}
      variant={NavigatorCardItemVariantEnum.ANCILLARY_RECOMMENDATION}
    >
      {recommendedAncillariesData.map((item, index) => (
        <NavigatorCardItem
          // biome-ignore lint/suspicious/noArrayIndexKey: the service may recommend one thing twice.
          key={`recommendedAncillariesCard_${index}`}
          title={item.title}
          icon={item.icon}
          variant={NavigatorCardItemVariantEnum.ANCILLARY_RECOMMENDATION}
          onPress={() => handleItemPress(item)}
        />
      ))}
    </NavigatorCardItemWrapper>
  );
};
