import type {SeatsEnvelope} from '../../src/shopping/wire/seats';
import type {Session} from '../../src/shopping/wire/session';
import {createApp} from '../server';
import {createLargeBooking} from '../shopping/largeBooking';
import {issueToken, type TokenKind} from '../tokens';
import {createWorld, type World} from '../world';

const FULL =
  'flights,passengers,cabinluggageProducts,handLuggageProducts,holdLuggageProducts,loungeProducts,seats,financialSummary,products';

let world: World;
let request: ReturnType<typeof createApp>['request'];
beforeEach(() => {
  jest.useFakeTimers({now: new Date('2026-06-10T12:00:00+02:00')});
  world = createWorld();
  request = createApp(world).request;
});
afterEach(() => jest.useRealTimers());

const asPerson =
  (kind: TokenKind, holder: string) =>
  async <Data = Session>(
    method: string,
    path: string,
    body?: unknown,
  ): Promise<{status: number; data: Data}> => {
    const answer = await request(`http://sandbox/backend/shopping/v2/sessions${path}`, {
      method,
      headers: {authorization: `Bearer ${issueToken(world, kind, holder)}`},
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    const text = await answer.text();
    return {status: answer.status, data: text && JSON.parse(text).data};
  };

const ask = asPerson('login', 'sanne.devries');

const open = async (bookingReference: string) => {
  const {status, data} = await ask('POST', `?include=${FULL}`, {bookingReference});
  expect(status).toBe(201);
  const [outbound = '', inbound = ''] = data.flights?.map(({flightId}) => flightId) ?? [];
  return {id: data.sessionId, data, outbound, inbound};
};

const getCategory = ({flights}: Session, flight: number, name: string) =>
  flights?.[flight]?.productAvailability?.find(({category}) => category === name);

const getProducts = (session: Session, flight: number, passenger: number, name: string) =>
  getCategory(session, flight, name)?.passengers[passenger]?.products ?? [];

const getDue = async (id: string) =>
  (await ask('GET', `/${id}?include=financialSummary`)).data.financialSummary?.balanceDue;

test('a booking is opened, changed, and left as it was', async () => {
  const {id, data, outbound} = await open('RT7M4K');
  expect(data).toMatchObject({
    bookingReference: 'RT7M4K',
    displayBookingReference: 'RT7M4K',
    financialSummary: {currency: 'EUR', balanceDue: 0, total: 412.4, incompletePayments: []},
    passengers: [
      {passengerNumber: 1, passengerType: 'Adult', infant: {firstName: 'Pim'}},
      {passengerType: 'Child'},
    ],
  });
  expect(data.flights?.[0]?.seats).toEqual([
    {passengerNumber: 1, isSeatSelectAllowed: true},
    {passengerNumber: 2, isSeatSelectAllowed: true},
  ]);

  const add = (code: string, passengerNumbers: number[], flightId = outbound) =>
    ask('POST', `/${id}/products?include=holdLuggageProducts`, {
      products: [{flightId, code, passengerNumbers}],
    });
  await add('CLUG', [1, 2]);
  await add('5B20', [1, 2]);
  const heavier = await add('5B30', [2]);
  expect(heavier.status).toBe(200);
  expect(heavier.data).toMatchObject({sessionId: id, bookingReference: 'RT7M4K'});
  expect(heavier.data.flights?.[0]?.productAvailability).toHaveLength(1);
  const chosen = getProducts(heavier.data, 0, 1, 'HoldLuggage').filter(({isSelected}) => isSelected);
  expect(chosen.map(({code, isBought}) => [code, isBought])).toEqual([['5B30', undefined]]);
  await add('LOUG', [1, 2]);
  // A member pays less for the lounge.
  expect(await getDue(id)).toBe(2 * 25 + 30 + 45 + 25 + 35);

  const removed = await ask(
    'DELETE',
    `/${id}/products/CLUG?passengerNumbers=1&passengerNumbers=2&flightIds=${outbound}&include=cabinluggageProducts,products`,
  );
  expect(removed.status).toBe(200);
  expect(removed.data.products?.map(({code}) => code)).not.toContain('CLUG');
  expect(await getDue(id)).toBe(30 + 45 + 25 + 35);

  expect((await ask('DELETE', `/${id}`)).status).toBe(204);
  expect((await ask('GET', `/${id}?include=${FULL}`)).status).toBe(404);
  const next = await open('RT7M4K');
  expect(next.data.financialSummary?.balanceDue).toBe(0);
});

test('what is sold out still shows, and one refused product leaves the others unchosen too', async () => {
  const {id, data, outbound, inbound} = await open('RT7M4K');
  const category = getCategory(data, 1, 'CabinLuggage');
  expect(category?.products).toMatchObject([{code: 'CLUG', availabilityCount: 0, price: {amount: 19}}]);
  expect(category?.passengers[0]?.products).toMatchObject([{isEligible: true, isSelected: false}]);
  const products = [outbound, inbound].map(flightId => ({flightId, code: 'CLUG', passengerNumbers: [1]}));
  expect((await ask('POST', `/${id}/products?include=products`, {products})).status).toBe(409);
  expect(await getDue(id)).toBe(0);
  const unknown = {products: [{flightId: outbound, code: '5B00', passengerNumbers: [1]}]};
  expect((await ask('POST', `/${id}/products?include=products`, unknown)).status).toBe(400);
});

test('flown flights keep their bags, for nobody to buy', async () => {
  const {data} = await open('MD5X8Q');
  for (const flight of [0, 1]) {
    expect(getProducts(data, flight, 0, 'CabinLuggage')).toMatchObject([
      {code: 'CLUG', isBought: true, isSelected: true, isEligible: false},
    ]);
    const bags = getProducts(data, flight, 0, 'HoldLuggage');
    expect(bags.some(({isEligible}) => isEligible)).toBe(false);
    expect(bags.at(-1)).toMatchObject({code: '5B40', isBought: true});
  }
});

test('seats are given, moved and given back; a taken one is refused', async () => {
  const {id, outbound: flightId} = await open('OW2T9P');
  const readMap = async () => {
    const path = `/${id}/flights/${flightId}/seats?availableSeatsOnly=false`;
    const {data} = await ask<SeatsEnvelope['data']>('GET', path);
    if (!data) throw new Error('No seat map');
    return data;
  };
  const choose = (...seats: object[]) =>
    ask('POST', `/${id}/seats?include=flights,passengers,seats`, [{flightId, seats}]);
  const {seats, legend} = await readMap();
  const find = (status: string) => seats.filter(({seatStatus}) => seatStatus === status);
  expect(find('ReservedForPNR')).toMatchObject([{seatReference: '7C', passengers: [{passengerNumber: 1}]}]);
  expect(legend).toContainEqual({
    seatType: 'Standard',
    lowestPrice: {currency: 'EUR', amount: 0},
    highestPrice: {currency: 'EUR', amount: 8},
  });

  const priced = find('Open').find(({price}) => price.amount === 8);
  const free = find('Open').find(({price}) => price.amount === 0);
  // The seat of the first passenger has been bought, so it stays.
  const given = await choose(
    {passengerNumber: 1, seatReference: free?.seatReference},
    {passengerNumber: 2, seatReference: priced?.seatReference},
  );
  expect(given.data).toMatchObject({bookingReference: 'OW2T9P'});
  expect(given.data.flights?.[0]?.seats).toMatchObject([
    {seatReference: '7C', isSeatSelectAllowed: false},
    {seatReference: priced?.seatReference, isSeatSelectAllowed: true},
  ]);
  expect(await getDue(id)).toBe(8);
  expect((await readMap()).seats).toContainEqual(priced);

  const [taken] = find('Unavailable');
  expect((await choose({passengerNumber: 2, seatReference: taken?.seatReference})).status).toBe(409);
  expect((await choose({passengerNumber: 2, seatReference: '7C'})).status).toBe(409);
  expect(await getDue(id)).toBe(8);
  const cleared = await choose({passengerNumber: 2});
  expect(cleared.data.flights?.[0]?.seats?.[1]).toEqual({passengerNumber: 2, isSeatSelectAllowed: true});
});

test('a booking is open to its owner and to who holds its token, and to nobody else', async () => {
  const {id} = await open('RT7M4K');
  const guest = asPerson('booking', 'RT7M4K');
  expect((await guest('GET', `/${id}?include=${FULL}`)).status).toBe(200);
  for (const [stranger, refusal] of [
    [asPerson('login', 'bram.jansen'), 403],
    [asPerson('booking', 'OW2T9P'), 403],
    [asPerson('device', 'RT7M4K'), 404],
  ] as const) {
    const answers = [
      await stranger('POST', `?include=${FULL}`, {bookingReference: 'RT7M4K'}),
      await stranger('GET', `/${id}?include=${FULL}`),
      await stranger('DELETE', `/${id}`),
    ];
    expect(answers.map(({status}) => status)).toEqual([refusal, refusal, refusal]);
  }
  expect((await guest('GET', `/${id}?include=${FULL}`)).status).toBe(200);
});

test('a session ends when nobody has used it for an hour, also when only the clock was moved', async () => {
  const {id} = await open('RT7M4K');
  world.clockOffset = 50 * 60_000;
  expect((await ask('GET', `/${id}?include=${FULL}`)).status).toBe(200);
  world.clockOffset = 100 * 60_000;
  expect((await ask('GET', `/${id}?include=${FULL}`)).status).toBe(200);
  world.clockOffset = 200 * 60_000;
  expect((await ask('GET', `/${id}?include=${FULL}`)).status).toBe(404);
});

test('nine people can have everything on both flights', async () => {
  const {data} = await open(createLargeBooking(world).reference);
  expect(data.products).toHaveLength(6);
  for (const {passengers} of data.products ?? []) expect(passengers).toHaveLength(9);
  for (const {seats} of data.flights ?? [])
    expect(new Set(seats?.map(({seatReference}) => seatReference)).size).toBe(9);
});
