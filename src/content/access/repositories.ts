/*
 * Defines the repositories of the app as classes that differ only in their settings. repositoryOf
 * binds a codename, a depth and element lists to a subclass of BaseKontentAIRepository, which puts
 * the questions; callers create the subclass without arguments. Several classes may read the same
 * item and leave out different parts of it. Where the codename is empty, a name has to be set
 * before an item can be asked for.
 */
import {BaseKontentAIRepository} from './BaseKontentAIRepository';

/** What the editors call the pages and lists of the app. Empty: named when the question is put. */
export const CODENAMES = {
  DESTINATION_AIRPORT: 'destinations_airport',
  BOARDING_PASS_LABELS: 'boarding_pass_labels',
  BOOKING_CONFIRMATION: 'booking_confirmation_3be4a02',
  BOOKING_LABELS: 'booking_labels',
  MY_KORBELUND_BOOKING_DETAIL: 'my_korbelund_booking_detail',
  MY_KORBELUND_BOOKING_OVERVIEW: 'my_korbelund_booking_overview',
  MOBILE_NAVIGATION_BAR: 'mobile_navigation_bar',
  CHECK_IN: 'untitled_content_item_35b165e',
  COOKIE_BANNER: 'cookie_banner',
  FLIGHT_RECOMMENDER: 'nba_flight_offers',
  GENERAL_NEWS_ITEMS: 'general_news_item',
  HOME_PAGE: 'homescreen',
  LANGUAGES_AND_REGIONS: 'general_language_switch_labels',
  LANGUAGES: '',
  MAIN_AUTH: 'log_in',
  MAINTENANCE_PAGE: 'mobile___maintenance',
  MORE_PAGE: 'mobile___more',
  RECENT_SEARCHES: 'nba_recent_searches',
  ONBOARDING: 'mobile___onboarding',
  PAYMENT: 'payment_site_labels_item',
  PROFILE_PAGE: 'my_korbelund___profile',
  ROUTE_DETAILS: 'destinations_route',
  SEARCH_FLIGHT: 'flight_search',
  UPDATE_APP_VERSION: 'mobile___update_app_version',
  UPCOMING_FLIGHT: 'nba___upcoming_flight',
  ANCILLARY_RECOMMENDATION: '',
  GENERAL_LABELS: 'general_labels',
  MOBILE_DISRUPTION_BANNERS: 'mobile_disruption_banners',
  BOOKING_LOUNGE_ACCESS: 'booking_lounge_access',
  CHANGE_FLIGHT_LABELS: 'change_flight_labels',
  PASSENGER_DETAILS: 'passengerdetails_section',
  FLIGHT_LABELS: 'flights',
  TOKEN_ERRORS: 'mobile_token_errors',
  GENERAL_DIALOG: '',
  GENERAL_DIALOG_SELECTION_WILL_BE_DISCARDED: 'selection_will_be_discarded',
  GENERAL_DIALOG_FAILED_TO_LOAD: 'failed_to_load',
  PRODUCT_LOUNGE_ACCESS: 'lounge_access___mobile_check_in',
} as const;

/**
 * The first list names what to ask for, the second what to leave out, and no repository below
 * gives both. What is missing here falls back to the depth of the base class and to empty lists.
 */
type Settings = {depth?: number; elements?: readonly string[]; excludedElements?: readonly string[]};

/**
 * Gives back a class, not an instance: each instance has settings of its own, so setElements on
 * one does not touch another. The lists themselves are shared by all instances of a class and must
 * be replaced, never changed in place.
 */
const repositoryOf = (codename: string, {depth, elements = [], excludedElements = []}: Settings = {}) =>
  class extends BaseKontentAIRepository {
    constructor() {
      super(codename);
      // Keeps the depth that the base class has already set when none is given: the payment page
      // asks with 8, the general dialog with 4. It has to come after super, which sets up the
      // instance.
      this.DEFAULT_QUERY_DEPTH = depth ?? this.DEFAULT_QUERY_DEPTH;
      this.ELEMENTS = elements;
      this.EXCLUDED_ELEMENTS = excludedElements;
    }
  };

// Element lists hold for linked items too, so they name elements of other types as well.

const NOT_ON_HOME_PAGE = [
  'heading',
  'holidays_banner',
  'campaign_marketing_links',
  'campaigns_faq',
  'seo',
  'sales_cards_custom_city_images',
  'sales_cards_excluded_routes',
  'sales_cards_allowed_airports_filter',
  'city',
  'holidays',
  'questions',
  'city_country',
  'name',
  'airport_official_name',
  'airport_create_page',
  'airport_url',
  'airport_country',
  'airport_intro',
  'airport_text',
  'airport_reasons_list',
  'airport_practical_information',
  'holiday_types',
  'hidden',
  'search_results',
  'airport_address',
  'airport_latitude',
  'airport_longitude',
  'airport_website',
];

/**
 * Left out by all three ancillary repositories, which add the sections of the other products to
 * it.
 */
const NOT_FOR_ANCILLARIES = [
  'detail_boarding_pass_button',
  'detail_change_your_booking_button',
  'detail_check_in',
  'detail_check_in_button',
  'detail_outstanding_payment',
  'detail_past_flight_button',
  'detail_resell_tickets_button',
];

/**
 * The sections given are added to the seven shared elements: without 'detail_seat' alone, eight
 * are left out. Since all of these read the one booking detail item, an element that is new there
 * arrives in each of them until it is named here.
 */
const ancillaryWithout = (...sections: string[]) =>
  repositoryOf(CODENAMES.MY_KORBELUND_BOOKING_DETAIL, {
    depth: 8,
    excludedElements: [...NOT_FOR_ANCILLARIES, ...sections],
  });

/**
 * A new element of the page must not bear a name from that list, such as 'name' or 'city', or it
 * will not arrive.
 */
export const HomePageKontentAIRepository = repositoryOf(CODENAMES.HOME_PAGE, {
  depth: 8,
  excludedElements: NOT_ON_HOME_PAGE,
});
/**
 * The codename is that of a content type here, not of one item, so it is asked with getItems,
 * which sends system.type=general_news_item.
 */
export const GeneralNewsItemsKontentAIRepository = repositoryOf(CODENAMES.GENERAL_NEWS_ITEMS);
export const BookingOverviewKontentAIRepository = repositoryOf(CODENAMES.MY_KORBELUND_BOOKING_OVERVIEW);
export const MorePageKontentAIRepository = repositoryOf(CODENAMES.MORE_PAGE);
export const CheckInKontentAIRepository = repositoryOf(CODENAMES.CHECK_IN);
/**
 * Also a content type. An element outside this list is missing from the answer, so code that wants
 * to read another one has to add it here first.
 */
export const AirportsKontentAIRepository = repositoryOf(CODENAMES.DESTINATION_AIRPORT, {
  elements: ['code', 'airport_official_name', 'airport_country', 'name', 'country_name'],
});
/**
 * The same item as for the ancillaries, with nothing left out.
 */
export const BookingDetailKontentAIRepository = repositoryOf(CODENAMES.MY_KORBELUND_BOOKING_DETAIL, {
  depth: 8,
});
export const BookingLabelsKontentAIRepository = repositoryOf(CODENAMES.BOOKING_LABELS);
export const LanguagesAndRegionsKontentAIRepository = repositoryOf(CODENAMES.LANGUAGES_AND_REGIONS);
/**
 * The empty codename does no harm to getSupportedLanguagesAndRegions, which asks /languages and
 * needs no item.
 */
export const LanguagesKontentAIRepository = repositoryOf(CODENAMES.LANGUAGES);
export const MainAuthKontentAIRepository = repositoryOf(CODENAMES.MAIN_AUTH);
export const BottomNavigationBarKontentAIRepository = repositoryOf(CODENAMES.MOBILE_NAVIGATION_BAR);
export const ProfilePageKontentAIRepository = repositoryOf(CODENAMES.PROFILE_PAGE);
export const OnboardingKontentAIRepository = repositoryOf(CODENAMES.ONBOARDING);
export const CookieBannerKontentAIRepository = repositoryOf(CODENAMES.COOKIE_BANNER);
export const SearchFlightKontentAIRepository = repositoryOf(CODENAMES.SEARCH_FLIGHT);
/**
 * The question ends in depth=8&excludeElements=footer,booking_fees,summary.
 */
export const PaymentKontentAIRepository = repositoryOf(CODENAMES.PAYMENT, {
  depth: 8,
  excludedElements: ['footer', 'booking_fees', 'summary'],
});
export const BookingConfirmationKontentAIRepository = repositoryOf(CODENAMES.BOOKING_CONFIRMATION);
export const BoardingPassKontentAIRepository = repositoryOf(CODENAMES.BOARDING_PASS_LABELS);
export const UpdateAppVersionKontentAIRepository = repositoryOf(CODENAMES.UPDATE_APP_VERSION);
/**
 * One level is enough: it brings the two airports and the destination that a route links to. The
 * name is read from the airports and the picture from the destination, so dropping either from the
 * list empties the linked items, not the route. The picture is listed as the CMS spells it, with
 * two underscores; the answer has it with one.
 */
export const RouteDetailsKontentAIRepository = repositoryOf(CODENAMES.ROUTE_DETAILS, {
  depth: 1,
  elements: [
    'code',
    'name',
    'general_asset_from_bynder__kontent_asset',
    'route_departure',
    'route_arrival',
    'route_destination',
  ],
});
export const MaintenancePageKontentAIRepository = repositoryOf(CODENAMES.MAINTENANCE_PAGE);
export const FlightRecommenderKontentAIRepository = repositoryOf(CODENAMES.FLIGHT_RECOMMENDER);
export const NBARecentSearchesKontentAIRepository = repositoryOf(CODENAMES.RECENT_SEARCHES);
export const UpcomingFlightKontentAIRepository = repositoryOf(CODENAMES.UPCOMING_FLIGHT);
/**
 * Has no item of its own, so setCodeName must come before getItem.
 */
export const AncillaryRecommendationKontentAIRepository = repositoryOf(CODENAMES.ANCILLARY_RECOMMENDATION);
/**
 * Nine elements are left out: the seven shared ones and both kinds of luggage.
 */
export const AncillarySeatKontentAIRepository = ancillaryWithout(
  'detail_cabin_luggage',
  'detail_hold_luggage',
);
/**
 * Goes without the hold luggage, although the hold luggage does not go without the cabin luggage.
 */
export const AncillaryCabinLuggageKontentAIRepository = ancillaryWithout(
  'detail_seat',
  'detail_hold_luggage',
);
/** With the cabin luggage, whose dialogs it shares. */
export const AncillaryHoldLuggageKontentAIRepository = ancillaryWithout('detail_seat');
export const GeneralLabelsKontentAIRepository = repositoryOf(CODENAMES.GENERAL_LABELS);
export const DisruptionBannersKontentAIRepository = repositoryOf(CODENAMES.MOBILE_DISRUPTION_BANNERS);
export const BookingLoungeAccessKontentAIRepository = repositoryOf(CODENAMES.BOOKING_LOUNGE_ACCESS);
export const ChangeFlightLabelsKontentAIRepository = repositoryOf(CODENAMES.CHANGE_FLIGHT_LABELS);
export const PassengerDetailsKontentAIRepository = repositoryOf(CODENAMES.PASSENGER_DETAILS);
export const FlightLabelsKontentAIRepository = repositoryOf(CODENAMES.FLIGHT_LABELS);
export const TokenErrorsKontentAIRepository = repositoryOf(CODENAMES.TOKEN_ERRORS);
/**
 * Without a name getItem rejects and sends nothing. askForItem lends it a name for one question
 * and takes it back at once.
 */
export const GeneralDialogKontentAIRepository = repositoryOf(CODENAMES.GENERAL_DIALOG);
export const ProductLoungeAccessKontentAIRepository = repositoryOf(CODENAMES.PRODUCT_LOUNGE_ACCESS);
