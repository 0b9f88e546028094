import {StyleSheet, View} from 'react-native';
import {AncillaryRecommenderActionType} from '../../analytics/eventValues';
import {analyticsEvents} from '../../analytics/useAnalyticsEvents';
import {MANAGE_BOOKING_PATHS, SUBROUTED_MAIN_PATHS} from '../../common/routeNames';
import type {AncillaryRecommendationDTO} from '../../content/pages/recommendations';
import {goTo} from '../../core/navigation/goTo';
import {useOpenSite} from '../../core/navigation/useOpenSite';
import {useRootNavigation} from '../../core/navigation/useRootNavigation';
import {useAppDispatch, useAppSelector} from '../../core/store/hooks';
import {setSelectedTrip} from '../../trips/myTripsSlice';
import {NavigatorCardItemWrapper} from '../../ui/components/NavigatorCardItemWrapper';
import {SkeletonBar} from '../../ui/components/skeletons/SkeletonBar';
import {NavigatorCardItem} from '../../ui/controls/buttons/NavigatorCardItem';
import {NavigatorCardItemVariantEnum} from '../../ui/controls/buttons/useNavigatorCardItem';
import type {UpcomingFlightDTO} from '../nextBestAction/convertRecommendations';
import {sendAncillaryFeedback} from '../nextBestActionSlice';
import {getRecommendedPage} from './recommendedPage';
import {isPaymentCompleted} from './useUpcomingFlight';
import {getTrip} from './useUpcomingFlightPresses';

const {MANAGE_BOOKING} = SUBROUTED_MAIN_PATHS;
const {BOOKING_DETAIL, RESERVE_SEAT, ADD_HOLD_LUGGAGE, ADD_CABIN_LUGGAGE} = MANAGE_BOOKING_PATHS;

/** Recommendations that have a page in the app. */
enum AncillaryType {
  SEAT = 'seat',
  HOLD_LUGGAGE = 'hold_luggage',
  HAND_LUGGAGE = 'hand_luggage',
}

type Props = {
  /** Everything is sold to its booking. */
  flight: UpcomingFlightDTO;
  extras: readonly AncillaryRecommendationDTO[];
  /** How many more there will be. Their places are kept, or what lies below would move. */
  expected: number;
};

/** What goes well with the next flight. */
export const RecommendedAncillariesButtons = ({flight, extras, expected}: Props) => {
  const dispatch = useAppDispatch();
  const navigation = useRootNavigation();
  const openSite = useOpenSite();
  const title = useAppSelector(({kontentAI}) => kontentAI.upcomingFlight.data.ancillaries.title);
  const languageTag = useAppSelector(({localization}) => localization.locale.data.languageTag);
  const offers = useAppSelector(({nextBestAction}) => nextBestAction.data.ancillaryOffers);

  const openPage = ({link, title}: AncillaryRecommendationDTO) => {
    const page = link
      ? getRecommendedPage(link, {languageTag, bookingNumber: flight.bookingReference})
      : undefined;
    if (page) openSite({url: page.url, title}, page.isOwn);
  };

  const handleItemPress = (item: AncillaryRecommendationDTO) => {
    const {code, type} = item;
    if (code) analyticsEvents.ancillaryRecommenderEvent(AncillaryRecommenderActionType.SELECTED, code);
    const offer = offers?.find(({contentItemId}) => contentItemId === code);
    if (offer) dispatch(sendAncillaryFeedback(offer));
    const isPaid = isPaymentCompleted(flight);
    const isSoldHere = Object.values(AncillaryType).some(known => known === type);
    if (isPaid && !isSoldHere) {
      openPage(item);
      return;
    }
    dispatch(setSelectedTrip(getTrip(flight)));
    const screens = {
      [AncillaryType.SEAT]: {screen: RESERVE_SEAT, params: {flightId: flight.flightId}},
      [AncillaryType.HOLD_LUGGAGE]: {screen: ADD_HOLD_LUGGAGE},
      [AncillaryType.HAND_LUGGAGE]: {screen: ADD_CABIN_LUGGAGE},
    } as const;
    // What is owed comes first.
    goTo(navigation, MANAGE_BOOKING, isPaid ? screens[type as AncillaryType] : {screen: BOOKING_DETAIL});
  };

  return (
    <NavigatorCardItemWrapper
      sectionTitle={title}
      variant={NavigatorCardItemVariantEnum.ANCILLARY_RECOMMENDATION}
    >
      {extras.map((item, index) => (
        <NavigatorCardItem
          // biome-ignore lint/suspicious/noArrayIndexKey: the service may recommend one thing twice.
          key={`recommendedAncillariesCard_${index}`}
          title={item.title}
          icon={item.icon}
          variant={NavigatorCardItemVariantEnum.ANCILLARY_RECOMMENDATION}
          onPress={() => handleItemPress(item)}
        />
      ))}
      {Array.from({length: expected}, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: one is like the other.
        <View key={`expected_${index}`} style={styles.expected}>
          <SkeletonBar width="70%" height={24} />
        </View>
      ))}
    </NavigatorCardItemWrapper>
  );
};

const styles = StyleSheet.create({expected: {padding: 16}});
