/*
 * Checks what `BookingsApi` asks for without using a network: its `request` is replaced by one
 * that records each description and gives a fixed answer.
 */
import type {RequestDescription} from '../../core/net/serviceClient';
import {BookingsApi} from './customerProfileClients';

test('a booking is added by its key, and asked for by a reference that may hold anything', async () => {
  const sent: RequestDescription[] = [];
  const api = new BookingsApi({accessToken: async () => 'token'});
  api.request = async description => {
    sent.push(description);
    return new Response(JSON.stringify({customerId: 'c', timeGenerated: '2027-03-12T11:00:00Z', data: {}}));
  };
  // The Date is midnight in UTC, and only its day may reach the body.
  const addBookingRequest = {bookingReference: 'A', flightDate: new Date('2027-03-14'), lastName: 'Jansen'};
  await api.addMyBookings({addBookingRequest});
  await api.getMyBooking({bookingReference: 'A/B'});
  // Compares just the fields named here. An unescaped slash in the reference would add a segment
  // to the path.
  expect(sent).toMatchObject([
    {method: 'POST', body: {...addBookingRequest, flightDate: '2027-03-14'}},
    {method: 'GET', path: '/customer-profile/v3/my/bookings/A%2FB'},
  ]);
  // The cast gets past the type check, so that the check at run time is reached.
  await expect(api.getMyBooking({} as never)).rejects.toThrow('bookingReference');
});
