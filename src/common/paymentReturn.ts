/** The words of the addresses by which banks send the traveller back into the app. */
export const DEFAULT_PAYMENT_RETURN_URL = 'payment-result';
export const DEFAULT_REDIRECT_RESULT_STRING = 'redirectResult';
export const DEFAULT_BOOKING_STRING = 'booking';
export const DEFAULT_BOOKING_PAYMENT_URL_STRING = 'paymentUrl';
