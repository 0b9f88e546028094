/** The extras that a message can offer. */
export enum OfferCategory {
  SEAT_SELECTION = 'seat_selection',
  HOLD_LUGGAGE = 'hold_luggage',
  CABIN_LUGGAGE = 'cabin_luggage',
}

/** Why an offer does not lead to its page. */
export enum DeeplinkFallbackReason {
  USER_NOT_LOGGED_IN = 'user_not_logged_in',
  MISSING_PARAMS = 'missing_params',
  API_FAILURE = 'api_failure',
  CHECK_IN_CLOSED = 'check_in_closed',
  CHECK_IN_OPENED = 'check_in_opened',
  ALL_PASSENGERS_CHECKED_IN = 'all_passengers_checked_in',
  PRODUCT_ALREADY_PURCHASED = 'product_already_purchased',
  PRODUCT_NOT_AVAILABLE = 'product_not_available',
  INVALID_OFFER_CATEGORY = 'invalid_offer_category',
  PASSENGERS_NOT_ELIGIBLE = 'passengers_not_eligible',
}
