import type {BOUND_TYPE, ProductCategoryEnum} from '../common/enums';
import type {PassengerCounts} from '../common/passengerCounts';
import type {ReportedAvailability, ReportedFare, ReportedSession} from './booking/bookingRecords.types';
import type {
  AncillaryRecommenderActionType,
  PUSH_NOTIFICATION_ACTION,
  PUSH_NOTIFICATION_CONSENT,
  RecommenderActionType,
} from './eventValues';
import type {AnalyticsScreen} from './screens';

export type AnalyticsPassengerCounts = {nr_adults: number; nr_children: number; nr_babies: number};

/** The stations are airport codes. */
export type BookingFlightSearchQuery = {queryDate: string; arrivalStation: string; departureStation: string};

export type PushNotificationEventData = {
  action: `${PUSH_NOTIFICATION_ACTION}`;
  interactionId?: string;
  treatmentId?: string;
  consent?: `${PUSH_NOTIFICATION_CONSENT}`;
};

export type OnScreenErrorEventData = {
  error_name: string;
  error_text: string;
  /** "technical" for a load or a service that failed, "validation" for what the user typed. */
  error_type: 'technical' | 'validation';
};

type Fields = Readonly<Record<string, unknown>>;

/** One operation for each thing worth reporting. None answers, waits or fails. */
export type AnalyticsEvents = {
  acceptNoCookiesEvent: (buttonLabel: string) => void;
  acceptAllCookiesEvent: (buttonLabel: string) => void;
  saveCookiesEvent: (buttonLabel: string) => void;
  /** Takes a route name or a name of `EXTENDED_ROUTE_NAME_FOR_ANALYTICS`. */
  screenViewEvent: (routeName: string) => void;
  carouselImpressionEvent: (slideLabel: string) => void;
  newsLetterEvent: (isSuccessful: boolean) => void;
  selectButtonEvent: (componentText: string, link?: string, deepLink?: string, componentId?: string) => void;
  selectLinkEvent: (componentText: string, link: string, deepLink: string) => void;
  /** Takes the state after the press. */
  selectCheckboxEvent: (isChecked: boolean) => void;
  selectSwitchEvent: (componentText: string) => void;
  selectMainNavigationEvent: (componentText: string, routeName: string) => void;
  selectTooltipEvent: () => void;
  selectDropdownEvent: (optionLabel: string) => void;
  selectDepartureDateEvent: (passengers: PassengerCounts, itemPrice: string, departureDate: string) => void;
  selectReturnDateEvent: (passengers: PassengerCounts, itemPrice: string, returnDate: string) => void;
  confirmDateSelectionEvent: (
    passengers: PassengerCounts,
    itemPrice: string,
    departureDate?: string,
    returnDate?: string,
  ) => void;
  languageSelectorEvent: (languageRegionTag: string) => void;
  flightStatusSearchEvent: (flightNumber: string, departure: string, arrival: string, date: string) => void;
  viewNotificationEvent: (fields: Fields) => void;
  openNotificationEvent: (fields: Fields) => void;
  pushNotificationEvent: (data: PushNotificationEventData) => void;
  onScreenErrorEvent: (data: OnScreenErrorEventData) => void;
  accountActivityEvent: (isLogInSuccessful: boolean) => void;
  identityServiceBannerEvent: (fields: Fields) => void;
  checkInEvent: (
    arrivalCode?: string,
    departureCode?: string,
    flightDate?: string,
    flightLabel?: string,
    flightNumber?: string,
    flighttime?: string,
  ) => void;
  bookingFlightSearchEvent: (
    passengers: PassengerCounts,
    query: BookingFlightSearchQuery,
    isPrefilled: boolean,
    isLoyaltyMember: boolean,
    bookingType: {booking_type: 'Return' | 'One-Way'},
    outboundDate: string,
    inboundDate: string,
  ) => void;
  boardingPassEvent: (
    first: Fields,
    second: Fields,
    passengers: PassengerCounts,
    existingBookingAncillaries: unknown,
    bookingType: string,
    existingTotalPrice: unknown,
    boardingPassAction: string,
  ) => void;
  addSeatEvent: () => void;
  addCabinLuggageEvent: () => void;
  addHoldLuggageEvent: () => void;
  addNewTripEvent: (counts: AnalyticsPassengerCounts, outboundDate: string, inboundDate: string) => void;
  /** A one-way trip has no inbound values. */
  recommenderBlockEvent: (
    action: `${RecommenderActionType}`,
    price: number,
    outboundArrival: string,
    outboundDeparture: string,
    outboundDate: string,
    inboundArrival?: string | null,
    inboundDeparture?: string | null,
    inboundDate?: string | null,
    outboundTime?: string | null,
    inboundTime?: string | null,
  ) => void;
  trackRevenue: (
    session: ReportedSession,
    category: `${ProductCategoryEnum}`,
    holdLuggage?: ReportedAvailability,
    cabinLuggage?: ReportedAvailability,
  ) => void;
  goShowResultScreenViewEvent: (session: ReportedSession, bound: BOUND_TYPE, fare?: ReportedFare) => void;
  goShowResultPurchaseEvent: (session: ReportedSession, bound: BOUND_TYPE, fare?: ReportedFare) => void;
  ancillaryRecommenderEvent: (action: `${AncillaryRecommenderActionType}`, productCode: string) => void;
};

export type AnalyticsEventName = keyof AnalyticsEvents;

/** Takes every event with the screen that the user was on when it was raised. */
export type ReportEvent = <Name extends AnalyticsEventName>(
  name: Name,
  args: Parameters<AnalyticsEvents[Name]>,
  screen: AnalyticsScreen | undefined,
) => void;
