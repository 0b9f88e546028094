import {BundlePrice} from './bundles';
import {PassengerUpdate} from './changes';
import {ApplyVoucher400Response, InternalServerError} from './errors';
import {Price} from './money';
import {SeatProperties, SelectSeatsRequest} from './seats';
import {CreateSession, SelectedFlight, Session} from './session';

const flight = {
  flightId: 'KB5131-20250404-AMSBCN',
  scheduledTimeDeparture: '2025-04-04T09:05:00+02:00',
  productAvailability: [{category: 'Lounge', products: [], passengers: []}],
};

test('a session is read and written down to the price of a product', () => {
  const json = {
    sessionId: 'ses-0001',
    bookingReference: 'RT7M4K',
    warnings: ['anything', {at: 'all'}],
    financialSummary: {
      balanceDue: 45.5,
      total: 412.4,
      incompletePayments: [{paymentDate: '2025-03-05', paymentType: 'iDEAL', paymentStatus: 'Declined'}],
    },
    passengers: [{passengerNumber: 1, dateOfBirth: '1990-02-28', quillmarkTierLevel: 'Unheard of'}],
    flights: [flight],
  };
  const session = Session.fromJSON({...json, displayBookingReference: null, unknown: 1});
  expect(session.passengers?.[0]?.dateOfBirth).toEqual(new Date('1990-02-28T00:00:00Z'));
  expect(Session.toJSON(session)).toStrictEqual({
    ...json,
    flights: [{...flight, scheduledTimeDeparture: '2025-04-04T07:05:00.000Z'}],
  });
});

test('a category of products without its passengers cannot be read', () => {
  const productAvailability = [{category: 'Lounge', products: []}];
  expect(() => SelectedFlight.fromJSON({...flight, productAvailability})).toThrow();
});

test('a seat that is given back is written without its reference', () => {
  const seats = [{passengerNumber: 2, seatReference: undefined}];
  expect(SelectSeatsRequest.toJSON({flightId: 'F', seats})).toStrictEqual({
    flightId: 'F',
    seats: [{passengerNumber: 2}],
  });
});

test('a passenger cannot be changed without a day of birth', () => {
  const passenger = {passengerNumber: 1, gender: 'Female', firstName: 'Noor', lastName: 'de Vries'};
  const dateOfBirth = new Date('1990-02-28T23:30:00-02:00');
  expect(PassengerUpdate.toJSON({...passenger, dateOfBirth})).toEqual({
    ...passenger,
    dateOfBirth: '1990-03-01',
  });
  expect(() => PassengerUpdate.toJSON(passenger as never)).toThrow();
});

test('a refused voucher is read whichever way it was refused', () => {
  const json = {type: 'about:blank', 'invalid-parameters': [{name: 'voucherId', errorCode: 'REQUIRED'}]};
  const refusal = ApplyVoucher400Response.fromJSON(json);
  expect(refusal).toStrictEqual({type: 'about:blank', invalidParameters: json['invalid-parameters']});
  expect(ApplyVoucher400Response.toJSON(refusal)).toStrictEqual({type: 'about:blank'});
});

test.each([
  {record: Price, fits: {currency: 'EUR', amount: 0}, lacks: {currency: 'EUR'}},
  {record: Session, fits: {sessionId: null}, lacks: {}},
  {record: InternalServerError, fits: {type: '', operationId: ''}, lacks: {type: ''}},
  {
    record: SeatProperties,
    fits: {
      isAisleSeat: false,
      isMiddleSeat: false,
      isWindowSeat: false,
      isWingSeat: false,
      isEmergencyExit: false,
      isFirstRow: false,
      hasExtraLegRoom: false,
      unaccompaniedMinorAllowed: false,
      childAllowed: false,
      infantAllowed: false,
    },
    lacks: {isAisleSeat: false},
  },
])('the shape goes by what is required ($fits)', ({record, fits, lacks}) => {
  expect(record.instanceOf(fits)).toBe(true);
  expect(record.instanceOf(lacks)).toBe(false);
});

test.each([BundlePrice, CreateSession])('any object fits where nothing is required', record => {
  expect(record.instanceOf({})).toBe(true);
});
