import {waitFor} from '@testing-library/react';
import {playSandbox} from '../../../tools/jest/playSandbox';
import {getLocaleOfTag} from '../../common/localeTags';
import {setLocale} from '../../core/store/localizationSlice';
import {KontentAICache} from '../access/KontentAICache';
import {getMaintenanceData, getUpdateAppVersionData, INITIAL_MAINTENANCE_DTO} from './appStatus';
import {
  getAncillaryCabinLuggageData,
  getBookingDetailsData,
  INITIAL_BOOKING_DETAIL_DTO,
} from './bookingDetail';
import {CONTENT} from './content';
import {getStaticKontentAIModels} from './getStaticKontentAIModels';
import {getLanguagesAndRegionsPageData} from './languagesAndRegions';
import {getBookingLoungeAccessData} from './loungeAccess';
import {getMorePageData, INITIAL_MORE_PAGE_DTO} from './morePage';
import {askForLostTexts} from './useLostTexts';

let app: ReturnType<typeof playSandbox>;
beforeEach(() => {
  app = playSandbox();
});

const speak = (tag: string) => app.store.dispatch(setLocale(getLocaleOfTag(tag)));
const content = () => app.store.getState().kontentAI;
const askedLanguages = () => app.sent.map(({url}) => new URL(url).searchParams.get('language'));

test('a page starts with its default itself, which nobody can change', () => {
  expect(content().morePage).toEqual({data: INITIAL_MORE_PAGE_DTO, isLoading: false, error: undefined});
  expect(content().morePage.data).toBe(INITIAL_MORE_PAGE_DTO);
  expect(Object.isFrozen(INITIAL_MORE_PAGE_DTO.yourAccount)).toBe(true);
});

test('a failed load leaves the texts that were there, and the next one forgets the failure', async () => {
  speak('nl-NL');
  await app.store.dispatch(getMaintenanceData());
  const {data} = content().maintenance;
  speak('fr-FR');
  app.world.nextAnswers.push({path: '/cms/', status: 500, count: 1});
  await app.store.dispatch(getMaintenanceData());
  expect(content().maintenance).toMatchObject({data, isLoading: false, error: expect.any(String)});

  const next = app.store.dispatch(getMaintenanceData());
  expect(content().maintenance).toMatchObject({data, isLoading: true, error: undefined});
  await next;
  expect(content().maintenance.data.text.title).toBe('Nous revenons très vite');
});

test('a page without an element that it needs keeps its texts, also when only its news fail', async () => {
  app.world.withheldContent.push('more_items_list');
  await app.store.dispatch(getMorePageData());
  expect(content().morePage.error).toContain('more_items_list');
  expect(content().morePage.data).toBe(INITIAL_MORE_PAGE_DTO);

  app = playSandbox();
  app.world.nextAnswers.push({path: 'system.type=general_news_item', status: 500, count: 1});
  await app.store.dispatch(getMorePageData());
  expect(content().morePage.data).toBe(INITIAL_MORE_PAGE_DTO);
});

test('a page that lacked an element is there as soon as the editors have added it', async () => {
  app.world.withheldContent = ['more_items_list'];
  await app.store.dispatch(getMorePageData());
  app.world.withheldContent = [];
  await app.store.dispatch(getMorePageData());
  expect(content().morePage.error).toBeUndefined();
});

test.each([
  [undefined, 'en-eu'],
  ['fr-BE', 'fr-be'],
])('for %s the CMS is asked in %s, and only once', async (tag, language) => {
  if (tag) speak(tag);
  await app.store.dispatch(getMorePageData());
  await app.store.dispatch(getMorePageData());
  expect(askedLanguages()).toEqual([language, language]);
  expect(
    new URL(app.sent[1]?.url ?? '').searchParams.get('elements.news_item_mobile_app_area[contains]'),
  ).toBe('more');
});

test('a language that is chosen during a load is the one of its texts', async () => {
  speak('nl-NL');
  const load = app.store.dispatch(getLanguagesAndRegionsPageData());
  speak('fr-FR');
  await load;
  expect(content().languagesAndRegionsPage.data.header).toBe('Pays et langue');
});

test('of the pages that share their texts the one that asked last has them, however late another answer comes', () => {
  const texts = INITIAL_BOOKING_DETAIL_DTO;
  const [ofLuggage, ofBooking] = [{...texts}, {...texts}];
  for (const action of [
    getAncillaryCabinLuggageData.pending('1'),
    getBookingDetailsData.pending('2'),
    getBookingDetailsData.fulfilled(ofBooking, '2'),
    getAncillaryCabinLuggageData.fulfilled(ofLuggage, '1'),
    getAncillaryCabinLuggageData.rejected(new Error(), '1'),
  ])
    app.store.dispatch(action);
  expect(content().bookingDetail).toMatchObject({isLoading: false, error: undefined});
  expect(content().bookingDetail.data).toBe(ofBooking);
});

test('lost texts are asked for again as they were before, and no others', async () => {
  await app.store.dispatch(getMorePageData());
  app.world.nextAnswers.push({path: '/cms/', status: 500, count: 2});
  await app.store.dispatch(getMaintenanceData());
  await app.store.dispatch(getAncillaryCabinLuggageData());
  const [maintenance, luggage] = app.sent.splice(0).slice(-2);
  app.store.dispatch(askForLostTexts());
  await waitFor(() => expect(content().maintenance.data).not.toBe(INITIAL_MAINTENANCE_DTO));
  expect(app.sent.map(({url}) => url).sort()).toEqual([luggage?.url, maintenance?.url].sort());
});

test('the update page reports its load under an older name', () => {
  expect(getUpdateAppVersionData.pending.type).toBe('kontentAI/getUpdateAppData/pending');
});

test('an unknown icon leaves the one of maintenance', async () => {
  app.world.withheldContent.push('maintenance_icon');
  await app.store.dispatch(getMaintenanceData());
  expect(content().maintenance.data.icon).toBe(INITIAL_MAINTENANCE_DTO.icon);
});

test('an entry of the More page opens an address, a screen or the feedback form', async () => {
  await app.store.dispatch(getMorePageData());
  const entries = content().morePage.data.sections.flatMap(({items}) => items);
  const find = (id: string) => entries.find(({componentId}) => componentId === id);
  expect(find('region & language')).toMatchObject({url: '', path: 'language-selection'});
  expect(find('give feedback')).toMatchObject({url: '', path: ''});
  expect(find('rent a car')).toMatchObject({url: expect.stringMatching(/^http/), path: ''});
});

describe('what many pages share', () => {
  const keys = [
    'generalLabels',
    'disruptionBannersAccessibilityLabels',
    'goShow',
    'bookingLoungeAccess',
  ] as const;
  const areLoaded = () =>
    new Promise<void>(resolve => {
      app.store.subscribe(() => keys.every(key => content()[key].data !== CONTENT[key].initial) && resolve());
    });
  const asked = () => app.sent.splice(0).map(({url}) => new URL(url).pathname.split('/').pop());

  test('comes in turn and is not waited for, and each gets the elements that it asked for', async () => {
    await app.store.dispatch(getStaticKontentAIModels());
    expect(keys.map(key => content()[key].isLoading)).toEqual([true, false, false, false]);
    await areLoaded();
    expect(keys.map(key => content()[key].error)).toEqual([undefined, undefined, undefined, undefined]);
    const {generalLabels, goShow, bookingLoungeAccess} = content();
    expect(generalLabels.data.accessibility.back).toBe('Back');
    expect(goShow.data.priceArea).toEqual({total: 'Total', continue: 'Continue'});
    expect(goShow.data.successScreen.checkInButton.text).toBe('Check in');
    expect(bookingLoungeAccess.data.saleLabels.brandedFaresCodeToTitle.ZarikFrance).toBe('Zarik');
  });

  test('is asked one after the other, and no more after a failure', async () => {
    await app.store.dispatch(getBookingLoungeAccessData());
    expect(asked()).toEqual([
      'booking_lounge_access',
      'lounge_access___mobile_check_in',
      'general_labels',
      'booking_labels',
      'selection_will_be_discarded',
      'failed_to_load',
      'flights',
    ]);
    const {data} = content().bookingLoungeAccess;
    KontentAICache.getInstance().clear();
    app.world.nextAnswers.push({path: 'items/booking_labels', status: 500, count: 1});
    await app.store.dispatch(getBookingLoungeAccessData());
    expect(asked()).toHaveLength(4);
    expect(content().bookingLoungeAccess).toMatchObject({data, isLoading: false, error: expect.any(String)});
  });
});
