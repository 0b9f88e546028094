/*
 * Puts questions through the real repositories to a sandbox that stands in for the CMS, and checks
 * the answers as well as the URLs that were sent. A cached answer shows in the count: the question
 * is put again, but no further URL appears. Each test starts with a sandbox of its own and the
 * cache switched on.
 */
import {playSandbox} from '../../../tools/jest/playSandbox';
import {ALL_LANGUAGE_REGION} from '../../common/localeTags';
import {convertTextElementToDTO} from '../elements/elementReaders';
import {convertSupportedLanguagesAndRegionsToDto} from '../elements/languageTags';
import type {BaseKontentAIRepository} from './BaseKontentAIRepository';
import {KontentAICache} from './KontentAICache';
import {
  AirportsKontentAIRepository,
  BottomNavigationBarKontentAIRepository,
  GeneralDialogKontentAIRepository,
  GeneralLabelsKontentAIRepository,
  GeneralNewsItemsKontentAIRepository,
  LanguagesKontentAIRepository,
  PaymentKontentAIRepository,
  RouteDetailsKontentAIRepository,
} from './repositories';

let app: ReturnType<typeof playSandbox>;
beforeEach(() => {
  // The switch is static, and one test below turns it off.
  KontentAICache.setCacheEnabled(true);
  app = playSandbox();
});

/**
 * Leaves path and query, in the order in which they were sent.
 */
const questions = () => app.sent.map(({url}) => url.replace('http://sandbox/cms/sandbox', ''));
const codes = (items: Awaited<ReturnType<BaseKontentAIRepository['getItems']>>) =>
  items.map(({elements}) => convertTextElementToDTO(elements.code));

// Upper and lower case in a tag make no difference, and without a tag the answer is English.
test.each([
  ['nl-NL', 'Zoeken'],
  ['en-EU', 'Search'],
  ['fr-be', 'Recherche'],
  [undefined, 'Search'],
])('a page comes in the language of %s', async (tag, label) => {
  const {elements} = await new BottomNavigationBarKontentAIRepository().getItem(tag);
  expect(elements.navigation_bar_search_label?.value).toBe(label);
});

describe('the CMS is asked', () => {
  const news = new GeneralNewsItemsKontentAIRepository();
  const dialog = new GeneralDialogKontentAIRepository();
  // The second value holds an ampersand on purpose: unencoded it would end the parameter after the
  // F.
  const airport = {key: 'code', values: ['AMS', 'F&O']};

  test.each([
    {
      name: 'for a page without what it does not need',
      ask: () => new PaymentKontentAIRepository().getItem('nl-nl'),
      question:
        '/items/payment_site_labels_item?language=nl-nl&depth=8&excludeElements=footer,booking_fees,summary',
    },
    {
      name: 'with the depth of the caller, if it is one',
      ask: () => news.getItems({languageTag: 'fr-FR', depth: 2}),
      question: '/items?system.type=general_news_item&language=fr-fr&depth=2',
    },
    {
      name: 'with every filter that has a value, in one order',
      // A depth of 0 counts as none, so 4 is sent. The filter on b has an empty value and drops
      // out. The rest goes out as contains, codenames, in and any, although the caller lists them
      // differently.
      ask: () =>
        news.getItems({
          depth: 0,
          anyFilter: [{key: 'd', values: ['4']}],
          inFilter: airport,
          equalsFilter: {key: 'b', value: ''},
          codenameList: ['x', 'y'],
          containsFilter: {key: 'a', values: ['1']},
        }),
      question:
        '/items?system.type=general_news_item&language=en&depth=4&elements.a[contains]=1&system.codename[in]=x,y' +
        '&elements.code[in]=AMS,F%26O&elements.d[any]=4',
    },
    {
      name: 'for an item whose name comes from outside, and for nothing else',
      // The name must stay a single segment of the path. With its slash and question mark encoded
      // it cannot lead to /types or add a parameter.
      ask: () => {
        dialog.setCodeName('../types?x=1');
        return dialog.getItem('en-eu');
      },
      question: '/items/..%2Ftypes%3Fx%3D1?language=en-eu&depth=4',
    },
  ])('$name', async ({ask, question}) => {
    // Whether the sandbox has an answer does not matter here, only what it was asked.
    await ask().catch(() => {});
    expect(questions()).toEqual([question]);
  });

  test('for one item only by its name', async () => {
    // Without setCodeName this repository has no codename, and the refusal has to come before
    // anything is sent.
    await expect(new GeneralDialogKontentAIRepository().getItem('en-eu')).rejects.toThrow();
    expect(questions()).toEqual([]);
  });
});

test('one route is found by its two airports, with names and a picture', async () => {
  const airports = await new AirportsKontentAIRepository().getItems({
    languageTag: 'fr-fr',
    inFilter: {key: 'code', values: ['LIS', 'AMS']},
  });
  // Takes the order of the answer, not of the filter: LIS is named first above, yet the test needs
  // AMS as departure and Lisbon as arrival.
  const [departure = '', arrival = ''] = airports.map(({system}) => system.codename);
  // Both filters must hold at once; a route that matches one airport alone would show up in
  // others.
  const [route, ...others] = await new RouteDetailsKontentAIRepository().getItems({
    languageTag: 'fr-fr',
    containsFilter: [
      {key: 'route_departure', values: [departure]},
      {key: 'route_arrival', values: [arrival]},
    ],
  });
  expect(others).toEqual([]);
  expect(route?.elements.route_arrival?.linkedItems?.[0]?.elements.name?.value).toBe('Lisbonne');
  // The picture is asked for with two underscores before kontent_asset but read with one, since
  // the HTTP service renames the elements of linked items too.
  const destination = route?.elements.route_destination?.linkedItems?.[0];
  expect(destination?.elements.general_asset_from_bynder_kontent_asset?.value).toHaveLength(1);
});

test('of all languages of the CMS those remain that the app speaks', async () => {
  const languages = await new LanguagesKontentAIRepository().getSupportedLanguagesAndRegions();
  const offered = convertSupportedLanguagesAndRegionsToDto(languages);
  // Sorted on both sides, as only the set of tags matters.
  expect(offered.map(({localeLanguageTag}) => localeLanguageTag).sort()).toEqual(
    Object.values(ALL_LANGUAGE_REGION).sort(),
  );
  expect(offered).toContainEqual({
    localeLanguageTag: 'fr-BE',
    codename: 'fr-be',
    name: 'Français (Belgique)',
  });
});

describe('the cache', () => {
  test('answers the same question, and no other', async () => {
    const airports = new AirportsKontentAIRepository();
    const ask = (code: string, languageTag?: string) =>
      airports.getItems({languageTag, equalsFilter: {key: 'code', value: code}});
    expect(codes(await ask('FAO', 'nl-nl'))).toEqual(['FAO']);
    // An empty list is an answer too and has to be kept, or the repetition below would send a
    // third request.
    expect(codes(await ask('XXX', 'nl-nl'))).toEqual([]);
    expect(questions()).toHaveLength(2);

    expect(codes(await ask('FAO', 'nl-nl'))).toEqual(['FAO']);
    expect(codes(await ask('XXX', 'nl-nl'))).toEqual([]);
    expect(questions()).toHaveLength(2);

    // Both go out in English, yet a tag that is given and one that is left out count as different
    // questions: two requests more make four.
    await ask('FAO', 'en');
    await ask('FAO');
    expect(questions()).toHaveLength(4);
  });

  test('is not used while it is off', async () => {
    KontentAICache.setCacheEnabled(false);
    const languages = new LanguagesKontentAIRepository();
    await languages.getSupportedLanguagesAndRegions();
    await languages.getSupportedLanguagesAndRegions();
    expect(questions()).toEqual(['/languages', '/languages']);
  });

  test('is cleared for one repository alone', async () => {
    const [labels, bar] = [
      new GeneralLabelsKontentAIRepository(),
      new BottomNavigationBarKontentAIRepository(),
    ];
    await Promise.all([labels.getItem('en'), bar.getItem('en')]);
    labels.clearCache();
    // Only the labels have to be asked for again; the bar still has its answer, which makes three
    // requests and not four.
    await Promise.all([labels.getItem('en'), bar.getItem('en')]);
    expect(questions().map(question => question.split('?')[0])).toEqual([
      '/items/general_labels',
      '/items/mobile_navigation_bar',
      '/items/general_labels',
    ]);
  });
});

test('elements that are set for one question change no other, on its way or in the cache', async () => {
  const labels = new GeneralLabelsKontentAIRepository();
  // Nothing is awaited between these calls, so the elements change while earlier questions are
  // still under way. Each question must keep the elements that were set when it was put.
  const before = labels.getItem('en');
  labels.setElements(['cancel']);
  const narrowed = labels.getItem('en');
  labels.setElements([]);
  const after = labels.getItem('en');
  expect(Object.keys((await narrowed).elements)).toEqual(['cancel']);
  for (const item of [await before, await after, await labels.getItem('en')])
    expect(item.elements).toHaveProperty('back_button');
  // Four questions but three requests: one was answered from the cache, and that answer was whole
  // as well.
  expect(questions()).toHaveLength(3);
});

test('a failure comes at once, says nothing of the request, and is not kept', async () => {
  const logs = (['log', 'warn', 'error'] as const).map(level => jest.spyOn(console, level).mockReturnValue());
  // Only the first matching answer fails, so the same question can succeed at the end.
  app.world.nextAnswers.push({path: 'system.type=general_news_item', status: 500, count: 1});
  const news = new GeneralNewsItemsKontentAIRepository();
  await expect(news.getItems({languageTag: 'en'})).rejects.toThrow();
  // A second request here would mean that the client had tried again by itself.
  expect(questions()).toHaveLength(1);
  for (const log of logs) expect(log).not.toHaveBeenCalled();
  // Had the failure been stored, this would not bring any items.
  expect(await news.getItems({languageTag: 'en'})).not.toHaveLength(0);
});
