import {readMessageTarget} from './readMessage';

const booking = {action_type: 'app', action_detail: 'manage-booking/booking-detail'};
const offer = {
  action_type: 'App',
  offerCategory: 'Hold_Luggage',
  bookingReference: 'RT7M4K',
  flightNumber: 'KB1',
  flightId: '42',
};
const opened = {to: 'booking', bookingRef: 'ABC123', flightId: '42'};

test.each([
  [
    'with a page',
    {action_type: 'URL', action_detail: 'https://a.example'},
    {to: 'page', url: 'https://a.example'},
  ],
  ['without a page', {action_type: 'url'}, undefined],
  ['with a script', {action_type: 'url', action_detail: 'javascript:alert("https://a.example")'}, undefined],
  ['with a file', {action_type: 'url', action_detail: 'file:///etc/hosts'}, undefined],
  ['of an unknown type', {action_type: 'constructor', action_detail: 'manage-booking'}, undefined],
  ['without a type', {action_detail: 'manage-booking'}, undefined],
  ['without anything', undefined, undefined],
  ['for My Trips', {action_type: 'app', action_detail: 'manage-booking'}, {to: 'myTrips'}],
  ['for another screen', {action_type: 'app', action_detail: 'auth/', action_parameters: '{}'}, undefined],
  ['in JSON', {...booking, action_parameters: '{"booking_pnr":"ABC123","flight_id":"42"}'}, opened],
  ['in loose JSON', {...booking, action_parameters: "{booking_pnr: 'ABC123', flight_id: 42,\n}"}, opened],
  ['without a flight', {...booking, action_parameters: "{booking_pnr: 'ABC123'}"}, {...opened, flightId: ''}],
  ['with a time', {...booking, action_parameters: "{booking_pnr: 'ABC123', at: '10:30'}"}, {to: 'myTrips'}],
  ['with an unfilled template', {...booking, action_parameters: "{booking_pnr: '%%PNR%%'}"}, {to: 'myTrips'}],
  ['with a list for a reference', {...booking, action_parameters: '{booking_pnr: ["A"]}'}, {to: 'myTrips'}],
  ['with nothing for parameters', {...booking, action_parameters: 'null'}, {to: 'myTrips'}],
  ['without parameters', booking, {to: 'myTrips'}],
  ['that runs code', {action_type: 'app', action_parameters: 'alert(1)'}, {to: 'home'}],
  [
    'with an offer',
    offer,
    {to: 'offer', category: 'hold_luggage', bookingReference: 'RT7M4K', flightId: '42'},
  ],
  ['with an offer for no flight number', {...offer, flightNumber: ''}, {to: 'myTrips'}],
  ['with an offer for an object', {...offer, flightId: {}}, {to: 'myTrips'}],
  [
    'with an unknown offer',
    {...offer, offerCategory: 'lounge', action_detail: 'manage-booking'},
    {to: 'myTrips'},
  ],
])('a message %s', (_, data, target) => {
  expect(readMessageTarget({data})).toEqual(target);
});
