import {act, fireEvent, render, screen} from '@testing-library/react';
import {AlertTypesEnum} from '../../content/elements/componentTexts';
import {INITIAL_DISRUPTION_BANNERS_ACCESSIBILITY_LABELS_DTO as labels} from '../../content/pages/generalLabels';
import {BareDisruptionBanners} from './DisruptionBanners';

// The texts are not looked at here, and their renderer warns of each quick change.
jest.mock('../controls/HTML', () => ({HTML: () => null}));

const {WARNING, ERROR, PROMOTION} = AlertTypesEnum;
const news = Object.entries({a: WARNING, b: ERROR, c: PROMOTION, d: ERROR}).map(([title, type]) => ({
  title,
  type,
  text: '',
}));

const counts: number[] = [];
const draw = (items: typeof news) => (
  <BareDisruptionBanners
    generalNewsItems={items}
    onBannersCountChange={count => counts.push(count)}
    accessibilityLabels={{
      ...labels,
      previousButtonLabel: 'Back',
      nextButtonLabel: 'On',
      dismissButtonLabel: 'Close',
    }}
    stepperAnnouncement="{{currentIndex}}/{{totalCount}}"
  />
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
afterEach(() => jest.useRealTimers());

test('the most severe news come first, and paging stops at the ends', () => {
  render(draw(news));
  const shown = [getShown()];
  press('Back');
  expect(getFocused()).toBeNull();
  for (const _ of news) {
    press('On');
    shown.push(getShown());
  }
  expect(shown).toEqual([
    '1/4. Error. b',
    '2/4. Error. d',
    '3/4. Warning. a',
    '4/4. Promotion. c',
    '4/4. Promotion. c',
  ]);
  expect(getFocused()).toBe('4/4. Promotion. c');
});

test('a closed banner makes way for the one before it, else for the next, at last for nothing', () => {
  render(draw(news.slice(0, 3)));
  press('On');
  press('On');
  const shown = ['', '', ''].map(() => {
    press('Close');
    return [getShown(), getFocused()];
  });
  expect(shown).toEqual([
    ['2/2. Warning. a', '2/2. Warning. a'],
    ['1/1. Error. b', '1/1. Error. b'],
    [undefined, null],
  ]);
  expect(counts).toEqual([2, 1, 0]);
});

test('a new list shows closed banners again, and its last one where it is shorter', () => {
  const {rerender} = render(draw(news));
  for (const _ of news) press('On');
  press('Close');
  rerender(draw([...news]));
  expect(getShown()).toBe('3/4. Warning. a');
  rerender(draw(news.slice(0, 2)));
  expect(getShown()).toBe('2/2. Warning. a');
  rerender(draw([]));
  expect(getShown()).toBeUndefined();
});
