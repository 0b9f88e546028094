import type {NavigatorScreenParams} from '@react-navigation/native';
import type {PageDirectionEnum} from '../../common/enums';
import type {IconName} from '../../common/IconsCatalog';
import type {PassengerCounts} from '../../common/passengerCounts';
import {
  type AUTH_PATHS,
  type BOTTOM_TAB_PATHS,
  type CHECK_IN_PATHS,
  type GO_SHOW_PATHS,
  MAIN_PATHS,
  type MANAGE_BOOKING_PATHS,
  SUBROUTED_MAIN_PATHS,
} from '../../common/routeNames';

/** What a universal link leaves for the start-up page. */
export type InitRouteParams = {
  /** The navigation state that the link table made of it, as JSON text. */
  pendingState: string;
  relativePath: string;
};

/** A flight search that came as a link; all texts as they stood in its query. */
export type BookingEntryLinkParams = {
  ds: string;
  as: string;
  od: string;
  om: string;
  oy: string;
  id?: string;
  im?: string;
  iy?: string;
  ap?: string;
};

export type BookingEntryParams = Partial<BookingEntryLinkParams> & {
  /** Empties the form. */
  resetFields?: boolean;
};

/** The app's own browser. */
export type WebViewParams = {
  url?: string;
  title?: string;
  /** Begins with the words for a page that did not come. */
  isLost?: boolean;
  /**
   * Sent with the loads that the screen itself starts. The page waits until there is one: a log-in may have to be
   * renewed, and a shop would sell to a stranger.
   */
  header?: Promise<Record<string, string> | undefined>;
  /** Cookies and storage of the pages do not outlive the screen. */
  incognito?: boolean;
  /** It sells flights. Whoever pays in the app of a bank comes back to it by a link. */
  isShop?: boolean;
  /** Called with the address of each page that the browser reaches. */
  onUrlChange?: (url: string) => void;
  onDismiss?: () => void;
  /** Called before the screen closes, when the traveller goes back: by the cross, a button or a swipe. */
  closeAction?: () => void;
};

/** The page of a bank. What comes back from it goes to whoever opened it. */
export type PaymentWebViewParams = Pick<WebViewParams, 'url' | 'closeAction' | 'onDismiss'> & {
  header?: Record<string, string>;
  method?: string;
  /** The fields of a form, encoded. */
  body?: string;
  title: string;
  selectedPaymentType: string;
  /** Hears of the address that leads back into the app. */
  onUrlChange: (url: string) => void;
  /** Gets the proof that the card is the traveller's. */
  setPaRes: (value: string) => void;
  /** The bank wanted no proof. */
  setFrictionlessPaRes: () => void;
  /** The page leads to an app that is not there. */
  onError: () => void;
};

/** What the page before has asked for. */
export type PaymentParams = {shownAmount?: number};

export type PaymentStatusParams = {
  /** What a bank's own app sent back. */
  redirectResult?: string;
};

type SuccessButtonConfig = {
  /** A button without one is not drawn. */
  label?: string;
  leadingIcon?: {name: IconName; color?: string};
  onPress?: () => void;
};

/** What was done, as whoever opens the screen tells it. */
export type CommonSuccessPageParams = {
  header?: string;
  imageUrl?: string;
  title?: string;
  details?: string;
  primaryButtonConfig?: SuccessButtonConfig;
  secondaryButtonConfig?: SuccessButtonConfig;
  /** In the place of going back one screen. The header has a back button only with it. */
  customOnGoBack?: () => void;
  /** Called once, when the screen comes up. */
  onScreenView?: () => void;
};

/** How a message opens a booking, and the page of what it offers for it. */
export type OfferParams = {
  /** The booking to open, in the place of the selected one. A page of an offer has it selected already. */
  bookingRef?: string;
  /** The flight to show first. */
  flightId?: string;
  /** Which way that flight goes. */
  preselectedTab?: PageDirectionEnum;
};

export type BookingDetailParams = OfferParams & {
  /** Starts at what can be added. */
  isScroll?: boolean;
  /** Says that a payment has failed on the way. */
  isPaymentWebViewError?: boolean;
};

type DateSelectionTexts = Record<
  | 'singleFlightTitle'
  | 'multipleFlightTitle'
  | 'departureDateLabel'
  | 'returnDateLabel'
  | 'selectDateLabel'
  | `saveButton${'Enabled' | 'Disabled'}${'Single' | 'Multiple'}FlightText`,
  string
>;

/** The dates of a flight search. Days are "yyyy-MM-dd", or empty. */
export type DateSelectorParams = {
  isReturnDatePressed: boolean;
  isRoundTrip: boolean;
  departureDate?: string;
  returnDate?: string;
  handleSaveDates: (dates: {departureDate: string; returnDate: string}) => void;
  kontentAIData: DateSelectionTexts;
  /** For analytics. */
  passengerData?: PassengerCounts;
  /** Called by the cross, and after the dates were handed over. */
  onClose: () => void;
};

/** Asks for one day, and closes with it. */
export type CalenderItemParams = {
  title: string;
  /** The day that the form has: "yyyy-MM-dd", or empty. */
  selectedDates?: string;
  onHandleDaySelection: (day: string) => void;
  testID?: string;
};

/** A flight, as analytics hears of it once somebody has checked in. */
export type CheckInEventPayload = Record<
  'arrivalCode' | 'departureCode' | 'flightDate' | 'flightLabel' | 'flightNumber' | 'flighttime',
  string
>;

/** What can still be added before the check-in of a booking. */
export type CheckInAskAddLuggageParams = {
  bookingRef: string;
  languageCode: string;
  checkInEventPayload?: CheckInEventPayload;
};

/** Whoever hands something to one of these screens has to list it here. */
type WithoutParams<Paths> = {[Path in Paths[keyof Paths] & string]: undefined};

export type TabParamList = Omit<WithoutParams<typeof BOTTOM_TAB_PATHS>, 'booking-entry'> & {
  'booking-entry': BookingEntryParams | undefined;
};
export type AuthParamList = Omit<WithoutParams<typeof AUTH_PATHS>, 'auth/update-info'> & {
  'auth/update-info': {isForce: boolean};
};
export type ManageBookingParamList = Omit<
  WithoutParams<typeof MANAGE_BOOKING_PATHS>,
  | 'manage-booking/booking-detail'
  | 'manage-booking/add-cabin-luggage'
  | 'manage-booking/add-hold-luggage'
  | 'manage-booking/lounge-promotion'
  | 'manage-booking/payment'
  | 'manage-booking/payment-status'
  | 'reserve-seat'
> & {
  'manage-booking/booking-detail': BookingDetailParams | undefined;
  'manage-booking/add-cabin-luggage': OfferParams | undefined;
  'manage-booking/add-hold-luggage': OfferParams | undefined;
  'manage-booking/lounge-promotion': OfferParams | undefined;
  'manage-booking/payment': PaymentParams | undefined;
  'manage-booking/payment-status': PaymentStatusParams | undefined;
  'reserve-seat': OfferParams | undefined;
};
export type CheckInParamList = Omit<
  WithoutParams<typeof CHECK_IN_PATHS>,
  'check-in/check-in-ask-add-luggage'
> & {'check-in/check-in-ask-add-luggage': CheckInAskAddLuggageParams};
export type GoShowParamList = WithoutParams<typeof GO_SHOW_PATHS>;

type Nested = {
  [SUBROUTED_MAIN_PATHS.MAIN]: NavigatorScreenParams<TabParamList>;
  [SUBROUTED_MAIN_PATHS.AUTH]: NavigatorScreenParams<AuthParamList>;
  [SUBROUTED_MAIN_PATHS.MANAGE_BOOKING]: NavigatorScreenParams<ManageBookingParamList>;
  [SUBROUTED_MAIN_PATHS.CHECK_IN]: NavigatorScreenParams<CheckInParamList>;
  [SUBROUTED_MAIN_PATHS.GO_SHOW]: NavigatorScreenParams<GoShowParamList>;
};

export type RootParamList = Omit<
  WithoutParams<typeof MAIN_PATHS>,
  'init' | 'common-success' | 'web-view' | 'payment-web-view' | 'date-selector' | 'calendar-item'
> &
  Nested & {
    [MAIN_PATHS.INIT]: InitRouteParams | undefined;
    [MAIN_PATHS.COMMON_SUCCESS]: CommonSuccessPageParams | undefined;
    [MAIN_PATHS.WEB_VIEW]: WebViewParams | undefined;
    [MAIN_PATHS.PAYMENT_WEB_VIEW]: PaymentWebViewParams;
    [MAIN_PATHS.DATE_SELECTOR]: DateSelectorParams;
    [MAIN_PATHS.CALENDAR_ITEM]: CalenderItemParams;
  };
