import {BaseKontentAIRepository} from './BaseKontentAIRepository';
import {CODENAMES} from './codenames';

const repositoryOf = (codename: string) =>
  class extends BaseKontentAIRepository {
    constructor() {
      super(codename);
    }
  };

export class HomePageKontentAIRepository extends repositoryOf(CODENAMES.HOME_PAGE) {}
export class GeneralNewsItemsKontentAIRepository extends repositoryOf(CODENAMES.GENERAL_NEWS_ITEMS) {}
export class BookingOverviewKontentAIRepository extends repositoryOf(
  CODENAMES.MY_KORBELUND_BOOKING_OVERVIEW,
) {}
export class MorePageKontentAIRepository extends repositoryOf(CODENAMES.MORE_PAGE) {}
export class CheckInKontentAIRepository extends repositoryOf(CODENAMES.CHECK_IN) {}
export class AirportsKontentAIRepository extends repositoryOf(CODENAMES.DESTINATION_AIRPORT) {}
export class BookingDetailKontentAIRepository extends repositoryOf(CODENAMES.MY_KORBELUND_BOOKING_DETAIL) {}
export class BookingLabelsKontentAIRepository extends repositoryOf(CODENAMES.BOOKING_LABELS) {}
export class LanguagesAndRegionsKontentAIRepository extends repositoryOf(CODENAMES.LANGUAGES_AND_REGIONS) {}
export class LanguagesKontentAIRepository extends repositoryOf(CODENAMES.LANGUAGES) {}
export class MainAuthKontentAIRepository extends repositoryOf(CODENAMES.MAIN_AUTH) {}
export class BottomNavigationBarKontentAIRepository extends repositoryOf(CODENAMES.MOBILE_NAVIGATION_BAR) {}
export class ProfilePageKontentAIRepository extends repositoryOf(CODENAMES.PROFILE_PAGE) {}
export class OnboardingKontentAIRepository extends repositoryOf(CODENAMES.ONBOARDING) {}
export class CookieBannerKontentAIRepository extends repositoryOf(CODENAMES.COOKIE_BANNER) {}
export class SearchFlightKontentAIRepository extends repositoryOf(CODENAMES.SEARCH_FLIGHT) {}
export class PaymentKontentAIRepository extends repositoryOf(CODENAMES.PAYMENT) {}
export class BookingConfirmationKontentAIRepository extends repositoryOf(CODENAMES.BOOKING_CONFIRMATION) {}
export class BoardingPassKontentAIRepository extends repositoryOf(CODENAMES.BOARDING_PASS_LABELS) {}
export class UpdateAppVersionKontentAIRepository extends repositoryOf(CODENAMES.UPDATE_APP_VERSION) {}
export class RouteDetailsKontentAIRepository extends repositoryOf(CODENAMES.ROUTE_DETAILS) {}
export class MaintenancePageKontentAIRepository extends repositoryOf(CODENAMES.MAINTENANCE_PAGE) {}
export class FlightRecommenderKontentAIRepository extends repositoryOf(CODENAMES.FLIGHT_RECOMMENDER) {}
export class NBARecentSearchesKontentAIRepository extends repositoryOf(CODENAMES.RECENT_SEARCHES) {}
export class UpcomingFlightKontentAIRepository extends repositoryOf(CODENAMES.UPCOMING_FLIGHT) {}
export class AncillaryRecommendationKontentAIRepository extends repositoryOf(
  CODENAMES.ANCILLARY_RECOMMENDATION,
) {}
export class AncillarySeatKontentAIRepository extends repositoryOf(CODENAMES.MY_KORBELUND_BOOKING_DETAIL) {}
export class AncillaryCabinLuggageKontentAIRepository extends repositoryOf(
  CODENAMES.MY_KORBELUND_BOOKING_DETAIL,
) {}
export class AncillaryHoldLuggageKontentAIRepository extends repositoryOf(
  CODENAMES.MY_KORBELUND_BOOKING_DETAIL,
) {}
export class GeneralLabelsKontentAIRepository extends repositoryOf(CODENAMES.GENERAL_LABELS) {}
export class DisruptionBannersKontentAIRepository extends repositoryOf(CODENAMES.MOBILE_DISRUPTION_BANNERS) {}
export class BookingLoungeAccessKontentAIRepository extends repositoryOf(CODENAMES.BOOKING_LOUNGE_ACCESS) {}
export class ChangeFlightLabelsKontentAIRepository extends repositoryOf(CODENAMES.CHANGE_FLIGHT_LABELS) {}
export class PassengerDetailsKontentAIRepository extends repositoryOf(CODENAMES.PASSENGER_DETAILS) {}
export class FlightLabelsKontentAIRepository extends repositoryOf(CODENAMES.FLIGHT_LABELS) {}
export class TokenErrorsKontentAIRepository extends repositoryOf(CODENAMES.TOKEN_ERRORS) {}
export class GeneralDialogKontentAIRepository extends repositoryOf(CODENAMES.GENERAL_DIALOG) {}
export class ProductLoungeAccessKontentAIRepository extends repositoryOf(CODENAMES.PRODUCT_LOUNGE_ACCESS) {}
