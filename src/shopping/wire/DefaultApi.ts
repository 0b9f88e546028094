// Describes the whole service, and is called by tests alone: the app asks it in `../calls`.
import {createServiceClient} from '../../core/net/serviceClient';
import {listOf} from '../../core/net/wireRecord';
import {AvailableBundlesEnvelope, BrandedFareEnvelope} from './bundles';
import {
  ApplyPromotionRequest,
  ApplyVoucherRequest,
  ChangeFlightRequest,
  ChangePassengersRequest,
  ContactUpdate,
  InfantUpdate,
  PassengerChange,
  PassengerUpdate,
  SelectFlightsRequest,
  UpdateBundle,
  UpdatePassengersRequest,
} from './changes';
import {UpdateProductsRequest} from './products';
import {SeatsEnvelope, SelectSeatsRequest, UpdatePassengerSeatRequest} from './seats';
import {CorporateInformation, CreateSession, ExternalBookingReference, SessionEnvelope} from './session';

const SESSIONS = '/shopping/v2/sessions';
const SESSION = `${SESSIONS}/{sessionId}` as const;
const FLIGHTS = `${SESSION}/flights` as const;
const FLIGHT = `${FLIGHTS}/{flightId}` as const;
const SEAT = `${FLIGHT}/passengers/{passengerNumber}/seat` as const;
const PASSENGERS = `${SESSION}/passengers` as const;
const PASSENGER = `${PASSENGERS}/{passengerNumber}` as const;
const SECONDARY_CONTACT = `${SESSION}/secondary-contact` as const;

const READ = ['shopping-session.read'];
const WRITE = ['shopping-session.write'];
const CHANGE = ['shopping-session.booking.readwrite'];
const USE_VOUCHERS = ['shopping-session.use-vouchers'];
const USE_PROMOTION = ['shopping-session.use-promotion'];

/** What nearly all operations have in common: they tell the session as it is then. */
const telling = {query: ['include'], answer: SessionEnvelope} as const;

/** Every operation of the shopping service. */
export const DefaultApi = createServiceClient({
  applyPromotion: {
    ...telling,
    method: 'POST',
    path: `${SESSION}/promotion`,
    bodyName: 'applyPromotionRequest',
    body: ApplyPromotionRequest,
    scopes: USE_PROMOTION,
  },
  applyVoucher: {
    ...telling,
    method: 'POST',
    path: `${SESSION}/voucher`,
    bodyName: 'applyVoucherRequest',
    body: ApplyVoucherRequest,
    scopes: USE_VOUCHERS,
  },
  assignSeats: {
    ...telling,
    method: 'POST',
    path: `${SESSION}/seats`,
    bodyName: 'selectSeatsRequest',
    body: listOf(SelectSeatsRequest),
    scopes: CHANGE,
  },
  cancelFlight: {
    ...telling,
    method: 'DELETE',
    path: FLIGHT,
    query: ['include', 'passengerNumbers'],
    scopes: CHANGE,
  },
  cancelFlights: {
    ...telling,
    method: 'DELETE',
    path: FLIGHTS,
    query: ['include', 'passengerNumbers'],
    scopes: CHANGE,
  },
  changeFlights: {
    ...telling,
    method: 'PUT',
    path: FLIGHTS,
    bodyName: 'changeFlightRequest',
    body: listOf(ChangeFlightRequest),
    scopes: CHANGE,
  },
  changePassenger: {
    ...telling,
    method: 'PUT',
    path: PASSENGER,
    bodyName: 'passengerChange',
    body: PassengerChange,
    scopes: CHANGE,
  },
  changePassengers: {
    ...telling,
    method: 'PUT',
    path: PASSENGERS,
    bodyName: 'changePassengersRequest',
    body: ChangePassengersRequest,
    scopes: CHANGE,
  },
  deleteProduct: {
    ...telling,
    method: 'DELETE',
    path: `${SESSION}/products/{productCode}`,
    query: ['passengerNumbers', 'flightIds', 'include'],
    scopes: CHANGE,
  },
  deletePromotion: {...telling, method: 'DELETE', path: `${SESSION}/promotion`, scopes: USE_PROMOTION},
  deleteSecondaryContact: {...telling, method: 'DELETE', path: SECONDARY_CONTACT, scopes: CHANGE},
  deleteVoucher: {...telling, method: 'DELETE', path: `${SESSION}/voucher`, scopes: USE_VOUCHERS},
  endShoppingSession: {method: 'DELETE', path: SESSION, scopes: READ},
  getBrandedFare: {
    method: 'GET',
    path: '/shopping/v2/branded-fares',
    query: ['bookingDate'],
    scopes: [],
    answer: BrandedFareEnvelope,
  },
  getBundleAvailability: {
    method: 'GET',
    path: `${SESSION}/bundles`,
    scopes: READ,
    answer: AvailableBundlesEnvelope,
  },
  getSeats: {
    method: 'GET',
    path: `${FLIGHT}/seats`,
    query: ['availableSeatsOnly'],
    scopes: READ,
    answer: SeatsEnvelope,
  },
  getShoppingSession: {...telling, method: 'GET', path: SESSION, scopes: READ},
  getShoppingSessionUnmodified: {...telling, method: 'GET', path: `${SESSION}/unmodified`, scopes: READ},
  removeSeat: {method: 'DELETE', path: SEAT, scopes: CHANGE, answer: SessionEnvelope},
  resetChanges: {...telling, method: 'DELETE', path: `${SESSION}/changes`, scopes: READ},
  selectFlights: {
    ...telling,
    method: 'POST',
    path: FLIGHTS,
    bodyName: 'selectFlightsRequest',
    body: SelectFlightsRequest,
    scopes: CHANGE,
  },
  selectSeat: {
    method: 'PUT',
    path: SEAT,
    bodyName: 'updatePassengerSeatRequest',
    body: UpdatePassengerSeatRequest,
    scopes: CHANGE,
    answer: SessionEnvelope,
  },
  startShoppingSession: {
    ...telling,
    method: 'POST',
    path: SESSIONS,
    bodyName: 'createSession',
    body: CreateSession,
    isBodyRequired: true,
    scopes: WRITE,
  },
  updateBundle: {
    ...telling,
    method: 'PATCH',
    path: `${SESSION}/bundle`,
    bodyName: 'updateBundle',
    body: UpdateBundle,
    isBodyRequired: true,
    scopes: WRITE,
  },
  updateCorporateInformation: {
    ...telling,
    method: 'POST',
    path: `${SESSION}/corporate-information`,
    bodyName: 'corporateInformation',
    body: CorporateInformation,
    scopes: CHANGE,
  },
  updateExternalBookingReference: {
    ...telling,
    method: 'POST',
    path: `${SESSION}/external-booking-reference`,
    bodyName: 'externalBookingReference',
    body: ExternalBookingReference,
    scopes: ['shopping-session.external-booking-reference.write'],
  },
  updatePassenger: {
    ...telling,
    method: 'POST',
    path: PASSENGER,
    bodyName: 'passengerUpdate',
    body: PassengerUpdate,
    scopes: CHANGE,
  },
  updatePassengerInfant: {
    ...telling,
    method: 'PUT',
    path: `${PASSENGER}/infant`,
    bodyName: 'infantUpdate',
    body: InfantUpdate,
    scopes: CHANGE,
  },
  updatePassengers: {
    ...telling,
    method: 'POST',
    path: PASSENGERS,
    bodyName: 'updatePassengersRequest',
    body: UpdatePassengersRequest,
    scopes: CHANGE,
  },
  updatePrimaryContact: {
    ...telling,
    method: 'POST',
    path: `${SESSION}/primary-contact`,
    bodyName: 'contactUpdate',
    body: ContactUpdate,
    scopes: CHANGE,
  },
  updateProducts: {
    ...telling,
    method: 'POST',
    path: `${SESSION}/products`,
    bodyName: 'updateProductsRequest',
    body: UpdateProductsRequest,
    scopes: [...CHANGE, 'shopping-session.productnote.readwrite'],
  },
  updateSecondaryContact: {
    ...telling,
    method: 'POST',
    path: SECONDARY_CONTACT,
    bodyName: 'contactUpdate',
    body: ContactUpdate,
    scopes: CHANGE,
  },
});
