import {playSandbox} from '../../tools/jest/playSandbox';
import {getLocaleOfTag} from '../common/localeTags';
import {getHomepageData} from '../content/pages/homepage';
import {setLocale} from '../core/store/localizationSlice';
import {getLowestFareForCampaign} from './campaignSlice';

const open = async (languageTag = 'nl-NL') => {
  const app = playSandbox();
  app.store.dispatch(setLocale(getLocaleOfTag(languageTag)));
  await app.store.dispatch(getHomepageData());
  const answer = (fares: unknown[] | undefined, status = 200) =>
    app.world.nextAnswers.push({
      path: '/communication-fares',
      status,
      json: {data: fares?.map(fare => ({fare}))},
      count: 1,
    });
  return {
    ...app,
    answer,
    /** Of the banners in their order. */
    getFares: async () => {
      await app.store.dispatch(getLowestFareForCampaign());
      const {campaign, kontentAI} = app.store.getState();
      return kontentAI.homepage.data.banners.map(({id}) => campaign.data.bannerIDToLowestFare[id]);
    },
    getQuestions: () => app.sent.map(({url}) => url).filter(url => url.includes('/communication-fares')),
  };
};

test.each([
  {fares: [120.4, 89.99, 95], lowest: 90},
  {fares: [0.5, 3], lowest: 1},
  {fares: [undefined, 49], lowest: 49},
  {fares: [undefined], lowest: undefined},
  {fares: [0, 49], lowest: undefined},
  {fares: [], lowest: undefined},
  {fares: undefined, lowest: undefined},
])('of the fares $fares a banner shows $lowest', async ({fares, lowest}) => {
  const {answer, getFares} = await open();
  answer(fares);
  expect((await getFares())[0]).toBe(lowest);
});

test('a banner whose fare fails takes none from the others, and one without places asks for none', async () => {
  const {answer, getFares, getQuestions} = await open();
  answer([35]);
  answer([], 500);
  answer([42.1]);
  expect(await getFares()).toEqual([35, undefined, 43, undefined]);
  expect(getQuestions()).toHaveLength(3);
});

test.each([
  {name: 'no word', status: 500, isKept: true},
  {name: 'an empty answer', status: 200, isKept: true},
  {name: 'a refusal', status: 404, isKept: false},
])('after $name a fare that was known is shown: $isKept', async ({status, isKept}) => {
  const {answer, getFares, world} = await open();
  answer([35]);
  const [known, ...others] = await getFares();
  world.nextAnswers.push({path: '/communication-fares', status, json: '', count: 1});
  expect(await getFares()).toEqual([isKept ? known : undefined, ...others]);
});

test('a fare is that of the market, also when the one of the market before comes last', async () => {
  const {answer, getFares, world, store} = await open();
  answer([35]);
  const [known] = await getFares();
  world.nextAnswers.push({path: 'pointOfSale=NL', delay: 50});
  const late = getFares();
  store.dispatch(setLocale(getLocaleOfTag('fr-FR')));
  world.nextAnswers.push({path: 'pointOfSale=FR', status: 500});
  await getFares();
  expect((await late)[0]).toBeUndefined();
  expect(known).toBe(35);
});

test.each([
  ['fr-BE', '&pointOfSale=BE'],
  ['en-UK', '&pointOfSale=UK'],
  ['en-EU', ''],
])('in %s fares are asked for with "%s"', async (languageTag, pointOfSale) => {
  const {getFares, getQuestions} = await open(languageTag);
  await getFares();
  expect(getQuestions()[1]).toMatch(
    new RegExp(`\\?airportCodes=LIS,OPO,SVQ&startDate=\\d{4}-\\d{2}-\\d{2}${pointOfSale}$`),
  );
});
