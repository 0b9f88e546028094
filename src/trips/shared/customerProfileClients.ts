// Describe the whole service, and are called by tests alone: the app asks it in `myTripsSlice` and `profileSlice`.
import {createServiceClient} from '../../core/net/serviceClient';
import {
  AddBookingRequest,
  CustomerBookingEnvelope,
  CustomerBookingsEnvelope,
  CustomerEnvelope,
  CustomerProfileEnvelope,
} from './customerProfileApi';

/**
 * Is the path of the whole customer, and the beginning of those for bookings and profile.
 */
const CUSTOMER = '/customer-profile/v3/my';
/**
 * Listing and adding share this path and differ in the method. A single booking appends its
 * reference, escaped, so that A/B ends in `/bookings/A%2FB`. Without `as const` the type of the
 * template would be a plain string.
 */
const MY_BOOKINGS = `${CUSTOMER}/bookings` as const;

/**
 * Asking for the whole customer takes this scope and the one for the profile, since its answer can
 * hold both.
 */
const READ_BOOKINGS = 'customer.bookings.read';
const READ_PROFILE = 'customer.profile.read';

/** @public */
export const BookingsApi = createServiceClient({
  getMyBookings: {
    method: 'GET',
    path: MY_BOOKINGS,
    scopes: [READ_BOOKINGS],
    answer: CustomerBookingsEnvelope,
  },
  getMyBooking: {
    method: 'GET',
    path: `${MY_BOOKINGS}/{bookingReference}`,
    scopes: [READ_BOOKINGS],
    answer: CustomerBookingEnvelope,
  },
  addMyBookings: {
    method: 'POST',
    path: MY_BOOKINGS,
    bodyName: 'addBookingRequest',
    body: AddBookingRequest,
    isBodyRequired: true,
    scopes: ['customer.bookings.write'],
    answer: CustomerBookingEnvelope,
  },
});

/** @public */
export const CustomerApi = createServiceClient({
  getMy: {
    method: 'GET',
    path: CUSTOMER,
    query: ['include'],
    scopes: [READ_PROFILE, READ_BOOKINGS],
    answer: CustomerEnvelope,
  },
});

/** @public */
export const ProfileApi = createServiceClient({
  getMyProfile: {
    method: 'GET',
    path: `${CUSTOMER}/profile`,
    scopes: [READ_PROFILE],
    answer: CustomerProfileEnvelope,
  },
});
