import type {NextAnswer} from '../../sandbox/world';
import {playSandbox} from '../../tools/jest/playSandbox';
import {getLocaleOfTag} from '../common/localeTags';
import {getAirportsFromKontentAI} from '../content/pages/airports';
import {setLocale} from '../core/store/localizationSlice';
import {fetchLocation} from '../core/store/locationSlice';
import {position} from '../platform/position';
import {AirportQueryStatus} from './airportQuery';
import {getAirportsFromApi, getRoutesFromApi, INITIAL_STATE_AIRPORT_SLICE} from './airportSlice';

let app: ReturnType<typeof playSandbox>;
beforeEach(() => {
  app = playSandbox();
});

const getState = () => app.store.getState().airport.airports;
const getCodes = (airports = getState().data) => Object.keys(airports);
const answer = (answer: NextAnswer) => app.world.nextAnswers.push(answer);
const getQuestions = () =>
  app.sent
    .filter(({url}) => url.includes('route-search'))
    .map(({url}) => decodeURI(url.split('/v1/')[1] ?? ''));

const speak = (languageTag: string) => app.store.dispatch(setLocale(getLocaleOfTag(languageTag)));
const standAt = async (latitude: number, longitude: number) => {
  jest.spyOn(position, 'checkPermission').mockResolvedValue('granted');
  jest.spyOn(position, 'getCurrent').mockResolvedValue({latitude, longitude});
  await app.store.dispatch(fetchLocation());
};
const loadNames = () => app.store.dispatch(getAirportsFromKontentAI());
const loadAirports = () => app.store.dispatch(getAirportsFromApi());
const loadRoutes = (code: string) => app.store.dispatch(getRoutesFromApi(code));

describe('the list of airports', () => {
  const plain = 'airports?providers=KB, KF&locale=';

  test('is that of the country, wherever the traveller is', async () => {
    speak('nl-NL');
    await standAt(48.85, 2.35);
    await loadNames();
    await loadAirports();
    expect(getQuestions()).toEqual([`${plain}nl-nl&pointOfSale=NL`]);
    expect(app.sent.at(-1)?.headers.get('authorization')).toMatch(/^Bearer device/);
    expect(getState()).toMatchObject({
      airportQueryStatus: AirportQueryStatus.POS,
      nearbyData: {},
      isLoading: false,
      error: undefined,
      data: {
        RTM: {
          code: 'RTM',
          name: 'Rotterdam',
          country: 'Nederland',
          officialName: 'Rotterdam The Hague Airport',
        },
      },
    });
    expect(getCodes().slice(0, 4)).toEqual(['AMS', 'EIN', 'RTM', 'AGA']);
  });

  test('comes with the nearest ones where the airline has no shop', async () => {
    speak('en-EU');
    await standAt(51.45, 5.37);
    await loadAirports();
    expect(getQuestions()).toEqual([`${plain}en-eu&latitude=51.45&longitude=5.37`, `${plain}en-eu`]);
    expect(getState().airportQueryStatus).toBe(AirportQueryStatus.LOCATION);
    expect(getCodes(getState().nearbyData)).toEqual(['EIN', 'RTM', 'BRU', 'AMS']);
    expect(getCodes()).toHaveLength(61);
  });

  test('stays that of a new language when those near the traveller come late in the one before', async () => {
    speak('en-EU');
    await standAt(51.45, 5.37);
    answer({path: 'latitude', delay: 200});
    const late = loadAirports();
    speak('nl-NL');
    await loadAirports();
    await late;
    expect(getState()).toMatchObject({airportQueryStatus: AirportQueryStatus.POS, nearbyData: {}});
  });

  test('is asked for without a place when the phone tells none', async () => {
    speak('en-EU');
    await standAt(0, 5.37);
    await loadAirports();
    expect(getQuestions()).toEqual([`${plain}en-eu`]);
    expect(getState().airportQueryStatus).toBe(AirportQueryStatus.DEFAULT);
  });

  test.each<{name: string; languageTag: string; next: NextAnswer; nearby: number}>([
    {name: 'for a country', languageTag: 'nl-NL', next: {path: 'pointOfSale', status: 500}, nearby: 0},
    {name: 'for a place', languageTag: 'en-EU', next: {path: 'latitude', status: 500}, nearby: 0},
    {
      name: 'after the one for a place',
      languageTag: 'en-EU',
      next: {path: 'locale=en-eu', status: 500},
      nearby: 4,
    },
  ])('is emptied when the question $name fails', async ({languageTag, next, nearby}) => {
    speak('en-EU');
    await loadAirports();
    speak(languageTag);
    await standAt(51.45, 5.37);
    // The first question is let through.
    if (nearby) answer({path: 'latitude', delay: 1, count: 1});
    answer(next);
    await loadAirports();
    expect(getState()).toMatchObject({data: {}, isLoading: false, error: 'Unknown error'});
    expect(getCodes(getState().nearbyData)).toHaveLength(nearby);
  });

  test('is empty without an error when the service knows no airport', async () => {
    answer({path: 'airports', status: 200, json: {}});
    await loadAirports();
    expect(getState()).toEqual(INITIAL_STATE_AIRPORT_SLICE.airports);
  });
});

describe('the destinations of an airport', () => {
  beforeEach(async () => {
    speak('fr-BE');
    app.world.withheldContent = ['airport_alc'];
    await loadNames();
    await loadAirports();
  });

  const getDestinations = () => getState().data.BRU?.routes;

  test('are named after the list and loaded once', async () => {
    await loadRoutes('BRU');
    expect(getQuestions().at(-1)).toBe(
      'routes?departureAirport=BRU&providers=KB, KF&include=providers&locale=fr-be',
    );
    const destinations = getDestinations();
    expect(destinations).toHaveLength(12);
    // The editors have no Alicante, and in French Crete stands among the names with C.
    expect(destinations?.slice(0, 2)).toEqual([
      {code: 'ALC', name: '', country: '', officialName: ''},
      {code: 'HER', name: 'Crète', country: 'Grèce', officialName: 'Heraklion Nikos Kazantzakis'},
    ]);
    answer({path: 'routes', status: 200, json: {data: [{arrivalAirport: {code: 'ALC'}}]}});
    await loadRoutes('BRU');
    expect(getDestinations()).toBe(destinations);
  });

  test.each([{status: 500}, {status: 200, json: {}}])('are gone after a failure (%j)', async next => {
    await loadRoutes('BRU');
    answer({path: 'routes', ...next});
    await loadRoutes('BRU');
    expect(getDestinations()).toBeUndefined();
    expect(getState()).toMatchObject({
      data: {BRU: {name: 'Bruxelles'}},
      isLoading: false,
      error: expect.any(String),
    });
  });

  test('find their place in a list that was replaced meanwhile', async () => {
    answer({path: 'routes', delay: 50});
    const asked = loadRoutes('BRU');
    answer({path: 'airports', status: 200, json: {data: [{code: 'BRU'}]}});
    await loadAirports();
    await asked;
    expect(getState().data).toEqual({BRU: expect.objectContaining({routes: expect.any(Array)})});
  });
});
