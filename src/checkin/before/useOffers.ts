import {StackActions} from '@react-navigation/native';
import {reportPress} from '../../analytics/reportPress';
import {COMPONENT_ID} from '../../common/componentIds';
import {ProductCategoryEnum, ProductCodeEnum} from '../../common/enums';
import {IconsCatalog} from '../../common/IconsCatalog';
import {MANAGE_BOOKING_PATHS, SUBROUTED_MAIN_PATHS} from '../../common/routeNames';
import type {CheckInPageDTO} from '../../content/pages/checkIn';
import {useTexts} from '../../content/pages/useTexts';
import {useRootNavigation} from '../../core/navigation/useRootNavigation';
import {useAppSelector} from '../../core/store/hooks';
import {
  getHighestProductCodeByValue,
  hasEligibleOrBoughtPassenger,
} from '../../shopping/shared/productAvailability';
import {getPressedDirection} from '../shared/getPressedDirection';
import {getCardState, PreCheckInAncillaryCardState, sortCards} from './getCardState';

const {CabinLuggage, HoldLuggage, Lounge} = ProductCategoryEnum;
const {ADD_LUGGAGE_BUTTON} = COMPONENT_ID.checkIn;

/** What can be added to the flight that somebody checks in for, as cards. */
export const useOffers = ({cabinLuggage, holdLuggage}: CheckInPageDTO['preCheckIn']) => {
  const navigation = useRootNavigation();
  const loungeTexts = useTexts('bookingLoungeAccess');
  const {loungeAccess, loungeInformation} = loungeTexts.data;
  const flight = useAppSelector(
    ({shopping: {session}, myTrips}) => session.data[getPressedDirection(session.data, myTrips.selectedTrip)],
  );
  const isLoungeSold = useAppSelector(({remoteConfig}) => remoteConfig.data.loungeAccessEnabled);

  const find = (category: ProductCategoryEnum) =>
    flight?.productAvailability?.find(sales => sales.category === category);
  const [cabin, hold, lounge] = [find(CabinLuggage), find(HoldLuggage), find(Lounge)];
  // Some may have a bag that was sold under another code.
  const haveAllCabinBags = flight?.products?.CabinLuggage?.every(
    ({passengerBoughtProduct}) => passengerBoughtProduct,
  );

  // On top: the page of the booking may lie below, and "back" leads here.
  const open = (screen: string, params?: object) =>
    navigation.dispatch(StackActions.push(SUBROUTED_MAIN_PATHS.MANAGE_BOOKING, {screen, params}));

  return sortCards([
    {
      title: cabinLuggage.title,
      description: cabinLuggage.detail,
      icon: IconsCatalog.CabinBaggage,
      state: haveAllCabinBags
        ? PreCheckInAncillaryCardState.Added
        : getCardState(cabin, ProductCodeEnum.CabinLuggage),
      onPress: () => open(MANAGE_BOOKING_PATHS.ADD_CABIN_LUGGAGE),
    },
    {
      title: holdLuggage.title,
      description: holdLuggage.detail,
      icon: IconsCatalog.Baggage,
      // Who has a lighter bag can still get a heavier one.
      state: getCardState(hold, getHighestProductCodeByValue(hold, ProductCodeEnum.HoldLuggage)),
      onPress: () => open(MANAGE_BOOKING_PATHS.ADD_HOLD_LUGGAGE),
    },
    ...(isLoungeSold && !loungeTexts.isMissing && hasEligibleOrBoughtPassenger(lounge, ProductCodeEnum.Lounge)
      ? [
          {
            title: loungeAccess,
            description: loungeInformation,
            icon: IconsCatalog.Lounge,
            state: getCardState(lounge, ProductCodeEnum.Lounge),
            onPress: () => {
              open(MANAGE_BOOKING_PATHS.LOUNGE_PROMOTION, {flightId: flight?.flightId ?? ''});
              reportPress(ADD_LUGGAGE_BUTTON, ADD_LUGGAGE_BUTTON);
            },
          },
        ]
      : []),
  ]);
};
