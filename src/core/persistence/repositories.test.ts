import 'fake-indexeddb/auto';
import {RealmConfiguration} from './RealmConfiguration';
import {
  DestinationsAirportRepository,
  RecentlySearchedFlightRepository,
  RecentlySearchedFlightWithPassengersRepository,
} from './repositories';

const outboundFlightDate = new Date('2030-05-01');
const oneWay = {departureAirportCode: 'AMS', arrivalAirportCode: 'FAO', outboundFlightDate};
const passengers = {adultCount: 1, childCount: 1, infantCount: 1, adultAndChildCount: 2};
const schipol = {codename: 'ams', iataCode: 'AMS', name: 'Amsterdam'};

/** Opens the database anew under these settings, as the next start does. */
const restart = async (settings: Record<string, string> = {}) => {
  await RealmConfiguration.closeRealm();
  jest.resetModules();
  const {settings: known} = globalThis as unknown as {settings: Record<string, string>};
  Object.assign(globalThis, {settings: {...known, ...settings}});
  const {RecentlySearchedFlightRepository} = require('./repositories') as typeof import('./repositories');
  Object.assign(globalThis, {settings: known});
  return new RecentlySearchedFlightRepository();
};

beforeEach(async () => {
  for (const repository of [
    new RecentlySearchedFlightRepository(),
    new RecentlySearchedFlightWithPassengersRepository(),
  ])
    for (const {_id} of await repository.getAll()) await repository.delete(_id);
});

test('a record is there after a restart, with an id and a date of its own, and only for the same key', async () => {
  const before = new Date();
  const stale = {...oneWay, _id: 'mine', createdAt: new Date(0)};
  expect(await new RecentlySearchedFlightRepository().create(stale)).toBe(true);

  const [found] = await (await restart()).getAll();
  expect(found).toEqual({
    ...oneWay,
    _id: expect.stringMatching(/^[0-9a-f]{24}$/),
    createdAt: expect.any(Date),
  });
  expect(found?.createdAt.getTime()).toBeGreaterThanOrEqual(before.getTime());

  const stranger = await restart({REALM_ENCRYPTION_KEY: 'other'});
  await expect(stranger.getAll()).rejects.toThrow();
  await expect(stranger.create(oneWay)).rejects.toThrow();
});

test('a value that does not fit its schema is a failed write and leaves nothing behind', async () => {
  const repository = new RecentlySearchedFlightRepository();
  expect(await repository.create({...oneWay, outboundFlightDate: new Date(Number.NaN)})).toBe(false);
  expect(await repository.getAll()).toEqual([]);
});

test('deletes by id and says whether there was anything', async () => {
  const repository = new RecentlySearchedFlightRepository();
  await repository.create(oneWay);
  const [{_id} = {_id: ''}] = await repository.getAll();
  expect([await repository.delete(_id), await repository.delete(_id)]).toEqual([true, false]);
  await expect(repository.delete('mine')).rejects.toThrow();
});

test('finds the oldest, and nothing among none', async () => {
  const repository = new RecentlySearchedFlightRepository();
  expect(await repository.getOldest()).toBeUndefined();
  jest.useFakeTimers({doNotFake: ['setImmediate', 'setTimeout', 'queueMicrotask', 'nextTick']});
  for (const year of ['2027', '2026', '2028']) {
    jest.setSystemTime(new Date(year));
    await repository.create(oneWay);
  }
  jest.useRealTimers();
  expect((await repository.getOldest())?.createdAt).toEqual(new Date('2026'));
});

test('a search is a duplicate with the same airports, instants and number of adults and children', async () => {
  const repository = new RecentlySearchedFlightWithPassengersRepository();
  const inboundFlightDate = new Date('2030-05-08');
  const stored = [
    {...oneWay, ...passengers},
    {...oneWay, ...passengers, adultCount: 2, childCount: 0, infantCount: 0},
    {...oneWay, ...passengers, adultCount: 1, childCount: 0, adultAndChildCount: 1},
    {...oneWay, ...passengers, inboundFlightDate},
    {...oneWay, ...passengers, arrivalAirportCode: 'OPO'},
  ];
  for (const flight of stored) await repository.create(flight);
  const found = await repository.checkDuplicateExists({
    ...oneWay,
    ...passengers,
    outboundFlightDate: new Date(outboundFlightDate),
  });
  expect(found).toEqual(stored.slice(0, 2).map(flight => expect.objectContaining(flight)));
  expect(await repository.checkDuplicateExists({...oneWay, ...passengers, inboundFlightDate})).toHaveLength(
    1,
  );
});

test('a flight has departed once its day is over', async () => {
  const repository = new RecentlySearchedFlightWithPassengersRepository();
  await repository.create({...oneWay, ...passengers});
  const count = async (now: Date) => {
    jest.useFakeTimers({now, doNotFake: ['setImmediate', 'setTimeout', 'queueMicrotask', 'nextTick']});
    const {length} = await repository.getAlreadyDepartedFlights();
    jest.useRealTimers();
    return length;
  };
  expect(await count(new Date(2030, 4, 1, 23, 59))).toBe(0);
  expect(await count(new Date(2030, 4, 2))).toBe(1);
});

test('first calls that come together share one opening', async () => {
  await RealmConfiguration.closeRealm();
  const open = jest.spyOn(indexedDB, 'open');
  const airports = new DestinationsAirportRepository();
  await Promise.all([airports.create(schipol), new RecentlySearchedFlightRepository().getAll()]);
  expect(open.mock.calls.filter(([name]) => name === 'korbelund.objects')).toHaveLength(1);
  expect(await airports.getAll()).toEqual([expect.objectContaining(schipol)]);
});
