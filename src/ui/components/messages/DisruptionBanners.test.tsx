import {act, fireEvent, render, screen} from '@testing-library/react';
import {Provider} from 'react-redux';
import {playSandbox} from '../../../../tools/jest/playSandbox';
import {AlertTypesEnum} from '../../../content/elements/componentTexts';
import type {GeneralNewsItemDTO} from '../../../content/elements/newsItems';
import {
  getDisruptionBannersAccessibilityLabelsData,
  getGeneralLabelsData,
} from '../../../content/pages/generalLabels';
import {DisruptionBanners} from './DisruptionBanners';

// The texts are not looked at here, and their renderer warns of each quick change.
jest.mock('../../controls/texts/HTML', () => ({HTML: () => null}));

const {WARNING, ERROR, PROMOTION} = AlertTypesEnum;
const news = Object.entries({a: WARNING, b: ERROR, c: PROMOTION, d: ERROR}).map(([title, type]) => ({
  title,
  type,
  text: '',
}));

const {store} = playSandbox();
beforeAll(async () => {
  await store.dispatch(getDisruptionBannersAccessibilityLabelsData());
  await store.dispatch(getGeneralLabelsData());
});

const counts: number[] = [];
const draw = (items: GeneralNewsItemDTO[]) => (
  <Provider store={store}>
    <DisruptionBanners generalNewsItems={items} onBannersCountChange={count => counts.push(count)} />
  </Provider>
);
const press = (name: string) => fireEvent.click(screen.getByRole('button', {name}));
const getShown = () => screen.queryByRole('heading')?.getAttribute('aria-label');
const getFocused = () => {
  act(() => jest.advanceTimersByTime(1000));
  return document.activeElement?.getAttribute('aria-label');
};

beforeEach(() => {
  jest.useFakeTimers();
  counts.length = 0;
});

test('the most severe news come first, and paging stops at the ends', () => {
  render(draw(news));
  const shown = [getShown()];
  press('Previous message');
  expect(getFocused()).toBeNull();
  for (const _ of news) {
    press('Next message');
    shown.push(getShown());
  }
  expect(shown).toEqual([
    '1 of 4. Error. b',
    '2 of 4. Error. d',
    '3 of 4. Warning. a',
    '4 of 4. Promotion. c',
    '4 of 4. Promotion. c',
  ]);
  expect(getFocused()).toBe('4 of 4. Promotion. c');
});

test('a closed banner makes way for the one before it, else for the next, at last for nothing', () => {
  render(draw(news.slice(0, 3)));
  press('Next message');
  press('Next message');
  const shown = ['', '', ''].map(() => {
    press('Close message');
    return [getShown(), getFocused()];
  });
  expect(shown).toEqual([
    ['2 of 2. Warning. a', '2 of 2. Warning. a'],
    ['1 of 1. Error. b', '1 of 1. Error. b'],
    [undefined, null],
  ]);
  expect(counts).toEqual([2, 1, 0]);
});

test('a new list shows closed banners again, and its last one where it is shorter', () => {
  const {rerender} = render(draw(news));
  for (const _ of news) press('Next message');
  press('Close message');
  rerender(draw([...news]));
  expect(getShown()).toBe('3 of 4. Warning. a');
  rerender(draw(news.slice(0, 2)));
  expect(getShown()).toBe('2 of 2. Warning. a');
  rerender(draw([]));
  expect(getShown()).toBeUndefined();
});

test.each([
  {name: 'leads to its address', url: 'https://site.example/strike', links: 1},
  {name: 'without an address is left out', url: '', links: 0},
])('a link of the news $name', ({url, links}) => {
  render(draw([{type: WARNING, title: 'Strike', text: '', readMoreText: 'See all flights', url}]));
  expect(screen.queryAllByRole('button', {name: 'See all flights'})).toHaveLength(links);
});
