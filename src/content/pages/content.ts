import {getAirportsFromKontentAI, INITIAL_AIRPORTS_DTO} from './airports';
import {
  getMaintenanceData,
  getUpdateAppVersionData,
  INITIAL_MAINTENANCE_DTO,
  INITIAL_UPDATE_APP_VERSION_DTO,
} from './appStatus';
import {getBoardingPassData, INITIAL_BOARDING_PASS_LABELS_DTO} from './boardingPass';
import {getBookingConfirmationData, INITIAL_BOOKING_CONFIRMATION_DTO} from './bookingConfirmation';
import {
  getAncillaryCabinLuggageData,
  getAncillaryHoldLuggageData,
  getAncillarySeatData,
  getBookingDetailsData,
  INITIAL_BOOKING_DETAIL_DTO,
} from './bookingDetail';
import {getBookingOverviewData, INITIAL_BOOKING_OVERVIEW_DTO} from './bookingOverview';
import {getBottomNavigationBarData, INITIAL_BOTTOM_NAVIGATION_BAR_DTO} from './bottomNavigationBar';
import {getCheckInData, INITIAL_CHECK_IN_DTO} from './checkIn';
import type {ContentOperation} from './contentOperation';
import {getCookieBannerData, INITIAL_COOKIE_BANNER_DTO} from './cookieBanner';
import {
  getDisruptionBannersAccessibilityLabelsData,
  getGeneralLabelsData,
  INITIAL_DISRUPTION_BANNERS_ACCESSIBILITY_LABELS_DTO,
  INITIAL_GENERAL_LABELS_DTO,
} from './generalLabels';
import {getGoShowData, INITIAL_GO_SHOW_DTO} from './goShow';
import {getHomepageData, INITIAL_HOMEPAGE_DTO} from './homepage';
import {
  getLanguagesAndRegionsPageData,
  getSupportedLanguagesAndRegions,
  INITIAL_LANGUAGES_AND_REGIONS_PAGE_DTO,
} from './languagesAndRegions';
import {getBookingLoungeAccessData, INITIAL_BOOKING_LOUNGE_ACCESS_DTO} from './loungeAccess';
import {getMainAuthPageData, INITIAL_MAIN_AUTH_PAGE_DTO} from './mainAuthPage';
import {getMorePageData, INITIAL_MORE_PAGE_DTO} from './morePage';
import {getOnboardingPageData, INITIAL_ONBOARDING_DTO} from './onboardingPage';
import {getPaymentData, INITIAL_PAYMENT_DTO} from './payment';
import {getProfilePageData, INITIAL_PROFILE_PAGE_DTO} from './profilePage';
import {
  getAncillaryRecommendationData,
  getFlightRecommenderData,
  getRecentSearchesData,
  INITIAL_ANCILLARY_RECOMMENDATION_DTO,
  INITIAL_FLIGHT_RECOMMENDER_DTO,
  INITIAL_RECENT_SEARCHES_DTO,
} from './recommendations';
import type {RouteDetailsMap} from './routeDetails';
import {getSearchFlightData, INITIAL_SEARCH_FLIGHT_DTO} from './searchFlight';
import {getTokenErrorsData, INITIAL_TOKEN_ERRORS_DTO} from './tokenErrors';
import {getUpcomingFlightData, INITIAL_UPCOMING_FLIGHT_DTO} from './upcomingFlight';

const content = <Data, Argument>(initial: Data, ...operations: ContentOperation<Data, Argument>[]) => ({
  initial,
  operations,
});

/** What each key starts with, and the operations that fill it: first the one of its own page. */
export const CONTENT = {
  airports: content([INITIAL_AIRPORTS_DTO], getAirportsFromKontentAI),
  bookingOverview: content(INITIAL_BOOKING_OVERVIEW_DTO, getBookingOverviewData),
  bookingDetail: content(
    INITIAL_BOOKING_DETAIL_DTO,
    getBookingDetailsData,
    getAncillarySeatData,
    getAncillaryCabinLuggageData,
    getAncillaryHoldLuggageData,
  ),
  homepage: content(INITIAL_HOMEPAGE_DTO, getHomepageData),
  mainAuthPage: content(INITIAL_MAIN_AUTH_PAGE_DTO, getMainAuthPageData),
  bottomNavigationBar: content(INITIAL_BOTTOM_NAVIGATION_BAR_DTO, getBottomNavigationBarData),
  profilePage: content(INITIAL_PROFILE_PAGE_DTO, getProfilePageData),
  languagesAndRegionsPage: content(INITIAL_LANGUAGES_AND_REGIONS_PAGE_DTO, getLanguagesAndRegionsPageData),
  routeDetails: content<RouteDetailsMap, unknown>({}),
  searchFlight: content(INITIAL_SEARCH_FLIGHT_DTO, getSearchFlightData),
  supportedLanguagesAndRegions: content([], getSupportedLanguagesAndRegions),
  cookieBanner: content(INITIAL_COOKIE_BANNER_DTO, getCookieBannerData),
  onboardingPage: content(INITIAL_ONBOARDING_DTO, getOnboardingPageData),
  payment: content(INITIAL_PAYMENT_DTO, getPaymentData),
  bookingConfirmation: content(INITIAL_BOOKING_CONFIRMATION_DTO, getBookingConfirmationData),
  boardingPass: content(INITIAL_BOARDING_PASS_LABELS_DTO, getBoardingPassData),
  morePage: content(INITIAL_MORE_PAGE_DTO, getMorePageData),
  checkIn: content(INITIAL_CHECK_IN_DTO, getCheckInData),
  updateAppVersion: content(INITIAL_UPDATE_APP_VERSION_DTO, getUpdateAppVersionData),
  maintenance: content(INITIAL_MAINTENANCE_DTO, getMaintenanceData),
  flightRecommender: content(INITIAL_FLIGHT_RECOMMENDER_DTO, getFlightRecommenderData),
  recentSearches: content(INITIAL_RECENT_SEARCHES_DTO, getRecentSearchesData),
  upcomingFlight: content(INITIAL_UPCOMING_FLIGHT_DTO, getUpcomingFlightData),
  ancillaryRecommendation: content(INITIAL_ANCILLARY_RECOMMENDATION_DTO, getAncillaryRecommendationData),
  generalLabels: content(INITIAL_GENERAL_LABELS_DTO, getGeneralLabelsData),
  disruptionBannersAccessibilityLabels: content(
    INITIAL_DISRUPTION_BANNERS_ACCESSIBILITY_LABELS_DTO,
    getDisruptionBannersAccessibilityLabelsData,
  ),
  bookingLoungeAccess: content(INITIAL_BOOKING_LOUNGE_ACCESS_DTO, getBookingLoungeAccessData),
  goShow: content(INITIAL_GO_SHOW_DTO, getGoShowData),
  tokenErrors: content(INITIAL_TOKEN_ERRORS_DTO, getTokenErrorsData),
};

export type ContentKey = keyof typeof CONTENT;
export type ContentData<Key extends ContentKey> = (typeof CONTENT)[Key]['initial'];

export const CONTENT_KEYS = Object.keys(CONTENT) as ContentKey[];
