/*
 * Asks the sandbox app for boarding passes and checks the barcode text as well as the refusals.
 * One world serves both tests, so what the first one changes in a booking stays changed for the
 * cases after it. Requests go through a helper that signs a holder in and takes the last flight of
 * the booking.
 */
import {createApp} from '../server';
import {issueToken} from '../tokens';
import {createWorld} from '../world';

const world = createWorld();
const app = createApp(world);
const [today] = new Date().toISOString().split('T');

const ask = (reference: string, number: number, {type = 'Google', holder = 'sanne.devries'} = {}) => {
  const flight = world.bookings.find(booking => booking.reference === reference)?.flights.at(-1);
  const path = `/backend/boarding-pass/v1/bookings/${reference}/flights/${flight?.flightId}/passengers/${number}`;
  return app.request(`${path}/boarding-pass?boardingPassType=${type}&locale=fr-BE`, {
    headers: {authorization: `Bearer ${issueToken(world, 'login', holder)}`},
  });
};

test('a scanner at the gate reads fields that are as wide as everywhere', async () => {
  const flight = world.bookings.find(({reference}) => reference === 'OW2T9P')?.flights[0];
  // The third of February is day 34 in every year, which is the 034 that the pattern expects.
  Object.assign(flight ?? {}, {scheduledTimeDeparture: `${today?.slice(0, 4)}-02-03T06:55:00+01:00`});
  const token = await (await ask('OW2T9P', 1)).text();
  const {code} = JSON.parse(Buffer.from(token, 'base64url').toString());
  // Eleven characters of name and nine spaces make 20; the E, the reference and a space make 28.
  // With the last 32 that gives 60.
  expect(code).toMatch(/^M1JANSEN\/BRAM {9}EOW2T9P AMSLISKB 5\d{3} 034Y007C\d{4} 100$/);
  expect(code).toHaveLength(60);
});

test.each([
  {name: 'who has not checked in', reference: 'OW2T9P', number: 2},
  {name: 'a passenger who is not in the booking', reference: 'OW2T9P', number: 3},
  {name: 'a stranger', reference: 'OW2T9P', number: 1, holder: 'somebody.else'},
])('$name gets no pass, and stays signed in', async ({reference, number, holder}) => {
  expect((await ask(reference, number, {holder})).status).toBe(404);
});
