import {playSandbox} from '../../../tools/jest/playSandbox';
import {getAirportsFromKontentAI, getDestinationsAirports, INITIAL_AIRPORTS_DTO} from './airports';
import {getSearchFlightData, INITIAL_SEARCH_FLIGHT_DTO} from './searchFlight';

let app: ReturnType<typeof playSandbox>;
beforeEach(() => {
  app = playSandbox();
});

const content = () => app.store.getState().kontentAI;

test('the warning about babies shows its link as words', async () => {
  await app.store.dispatch(getSearchFlightData());
  const {tooMuchInfantMessageAlertKontentAITypes, groupOfferMessageAlertKontentAITypes} =
    content().searchFlight.data.passengerSelection;
  expect(tooMuchInfantMessageAlertKontentAITypes).toEqual({
    text: '<p>Each adult can have one baby on their lap.</p>',
  });
  expect(groupOfferMessageAlertKontentAITypes).toEqual({text: expect.stringContaining('group offer')});
});

test.each(['flight_search_return_date', 'flight_search_passenger_labels', 'flight_search_date_selection'])(
  'the search keeps its texts when the editors took away "%s"',
  async element => {
    app.world.withheldContent.push(element);
    await app.store.dispatch(getSearchFlightData());
    expect(content().searchFlight.error).toContain(element);
    expect(content().searchFlight.data).toBe(INITIAL_SEARCH_FLIGHT_DTO);
  },
);

test('one airport can be asked for while all of them load', async () => {
  expect(content().airports.data).toEqual([INITIAL_AIRPORTS_DTO]);
  app.world.withheldContent.push('country_nl');
  const [one] = await Promise.all([
    app.store.dispatch(getDestinationsAirports('FAO')).unwrap(),
    app.store.dispatch(getAirportsFromKontentAI()),
  ]);
  expect(one).toEqual({code: 'FAO', name: 'Faro', country: '', officialName: ''});
  const find = (asked: string) => content().airports.data.find(({code}) => code === asked);
  expect(find('FAO')).toEqual({
    code: 'FAO',
    name: 'Faro',
    country: 'Portugal',
    officialName: 'Gago Coutinho',
  });
  expect(find('AMS')).toMatchObject({name: 'Amsterdam', country: ''});
});

test('an airport that there is not has no name, and no code asks nothing', async () => {
  await expect(app.store.dispatch(getDestinationsAirports('XXX')).unwrap()).resolves.toBeUndefined();
  expect(app.sent).toHaveLength(1);
  await expect(app.store.dispatch(getDestinationsAirports('')).unwrap()).resolves.toBeUndefined();
  expect(app.sent).toHaveLength(1);
});
