/*
 * Opens the day screen in a small navigation setup, under a clock that stands still, and checks
 * what the form gets back and which screen is shown afterwards. Days are found by the full spoken
 * name of their button, so the tests also cover the Dutch wording.
 */
import {act, fireEvent, screen} from '@testing-library/react';
import {openScreen} from '../../../../tools/jest/openScreen';
import type {CalenderItemParams} from '../../../core/navigation/RootParamList';
import CalenderItem from './CalenderItem';

const open = (changes: Partial<CalenderItemParams> = {}) => {
  // Comes before the screen is opened, as the listed months and the earliest day are read from the
  // clock.
  jest.useFakeTimers({now: new Date('2027-01-30T12:00:00Z')});
  const onHandleDaySelection = jest.fn();
  const params = {title: 'Vertrek', onHandleDaySelection, ...changes};
  const {getScreen} = openScreen('calendar-item', CalenderItem, params, 'nl-BE');
  // The list is mounted by a timeout, and until that has run there is no day to find.
  act(() => jest.runOnlyPendingTimers());
  return {onHandleDaySelection, getScreen};
};

const day = (name: string) => screen.getByRole('button', {name});

test('a day goes to the form and closes the calendar; a day that is past does nothing', () => {
  const {onHandleDaySelection, getScreen} = open();
  expect(screen.getByTestId('calender-item-safe-area-view')).toBeTruthy();
  fireEvent.click(day('vrijdag 29 januari 2027'));
  expect(getScreen()).toBe('calendar-item');
  fireEvent.click(day('zondag 31 januari 2027'));
  expect(getScreen()).toBe('home');
  expect(onHandleDaySelection.mock.calls).toEqual([['2027-01-31']]);
});

test('the day of the form is marked, and the cross leaves it as it is', () => {
  const {onHandleDaySelection, getScreen} = open({selectedDates: '2027-06-01', testID: 'own'});
  expect(screen.getByTestId('own')).toBeTruthy();
  expect(screen.getAllByRole('heading').map(({textContent}) => textContent)).toContain('Januari 2027');
  // June is drawn although the list opens at January, because the month that the keyboard comes to
  // is kept as well.
  expect(screen.getAllByRole('button', {pressed: true})).toEqual([day('dinsdag 1 juni 2027')]);
  fireEvent.click(screen.getByTestId('bottom-sheet-header-close-button'));
  expect(getScreen()).toBe('home');
  expect(onHandleDaySelection).not.toHaveBeenCalled();
});

test('what is no day marks none', () => {
  open({selectedDates: 'soon'});
  expect(screen.queryByRole('button', {pressed: true})).toBeNull();
});
