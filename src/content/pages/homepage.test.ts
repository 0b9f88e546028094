import {playSandbox} from '../../../tools/jest/playSandbox';
import type {KontentAIContentItem, KontentAIElement} from '../access/contentItem';
import {getCampaignInfo, getHomepageData, INITIAL_HOMEPAGE_DTO} from './homepage';
import {getAncillaryRecommendationData} from './recommendations';

let app: ReturnType<typeof playSandbox>;
beforeEach(() => {
  app = playSandbox();
});

const content = () => app.store.getState().kontentAI;

const item = (elements: Record<string, KontentAIElement>): KontentAIContentItem => ({
  system: {id: '', codename: 'item', name: ''},
  elements,
});
const cityWith = (...codes: string[]) =>
  item({city_airports: {linkedItems: codes.map(value => item({code: {value}}))}});

test.each([
  {name: 'no offers', offers: undefined, info: {startDate: undefined, airportCodes: []}},
  {
    name: 'cities without airports and no date',
    offers: item({
      campaign_offers_start_date: {value: null},
      sales_cards_arrival_cities: {linkedItems: [cityWith()]},
    }),
    info: {startDate: undefined, airportCodes: []},
  },
  {
    name: 'two cities that share an airport',
    offers: item({
      campaign_offers_start_date: {value: '2031-05-01T00:00:00Z'},
      sales_cards_arrival_cities: {linkedItems: [cityWith('PSA', 'FLR'), cityWith('PSA')]},
    }),
    info: {startDate: '2031-05-01T00:00:00Z', airportCodes: ['PSA', 'FLR', 'PSA']},
  },
])('the fares of a campaign with $name', ({offers, info}) => {
  expect(getCampaignInfo(offers)).toEqual(info);
});

test('the home page has its campaigns, offers and news', async () => {
  await app.store.dispatch(getHomepageData());
  const {banners, offerList, generalNewsItems} = content().homepage.data;
  expect(banners.map(({info}) => info.airportCodes.length)).toEqual([6, 3, 4, 0]);
  expect(new Set(banners.map(({id}) => id)).size).toBe(4);
  expect(banners[1]).toMatchObject({
    info: {startDate: expect.any(String), airportCodes: ['LIS', 'OPO', 'SVQ']},
    url: expect.stringMatching(/^http.*en-eu\/offers/),
    imageUri: expect.stringContaining('w=624&h=560'),
  });
  expect(offerList.map(({componentId}) => componentId)).toEqual([
    'korbelund holidays',
    'book a hotel',
    'rent a car',
  ]);
  expect(generalNewsItems).not.toEqual([]);
});

test.each(['homepage_search', 'homepage_offers_list', 'links', 'banner_mobile_link', 'city_airports'])(
  'the home page keeps its texts when the editors took away "%s"',
  async element => {
    app.world.withheldContent.push(element);
    await app.store.dispatch(getHomepageData());
    expect(content().homepage.error).toContain(element);
    expect(content().homepage.data).toBe(INITIAL_HOMEPAGE_DTO);
  },
);

const recommend = (...codenames: string[]) =>
  app.store.dispatch(getAncillaryRecommendationData(codenames.map(contentItemId => ({contentItemId}))));
const recommended = () => content().ancillaryRecommendation.data.map(({code}) => code);

test('extras come in the order of their offers, with the icons of the app', async () => {
  await recommend('recommendation_seat', 'recommendation_hold_luggage', 'recommendation_fast_track');
  expect(content().ancillaryRecommendation.data).toMatchObject([
    {code: 'recommendation_seat', type: 'seat', icon: 'seat'},
    {code: 'recommendation_hold_luggage', type: 'hold_luggage', icon: 'holdLuggageB'},
    {code: 'recommendation_fast_track', type: 'third_party', icon: 'fastTrack'},
  ]);
  await recommend();
  expect(recommended()).toEqual([]);
});

test('two lists of extras that load at once do not mix, and one unknown extra spoils only its own', async () => {
  await Promise.all([
    recommend('recommendation_seat', 'unknown', 'recommendation_fast_track'),
    recommend('recommendation_hold_luggage', 'recommendation_cabin_luggage'),
  ]);
  expect(recommended()).toEqual(['recommendation_hold_luggage', 'recommendation_cabin_luggage']);

  await recommend('recommendation_seat', '');
  expect(recommended()).toEqual(['recommendation_hold_luggage', 'recommendation_cabin_luggage']);
  expect(content().ancillaryRecommendation.error).toEqual(expect.any(String));
});
