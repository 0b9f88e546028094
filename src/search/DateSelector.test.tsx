import {act, fireEvent, screen} from '@testing-library/react';
import {openScreen} from '../../tools/jest/openScreen';
import {reportEventsTo} from '../analytics/useAnalyticsEvents';
import type {DateSelectorParams} from '../core/navigation/RootParamList';
import DateSelector from './DateSelector';

const texts = {
  singleFlightTitle: 'One flight',
  multipleFlightTitle: 'Two flights',
  departureDateLabel: 'Depart',
  returnDateLabel: 'Return',
  selectDateLabel: 'Choose',
  saveButtonDisabledSingleFlightText: 'Choose a day',
  saveButtonDisabledMultipleFlightText: 'Choose days',
  saveButtonEnabledSingleFlightText: 'Save day',
  saveButtonEnabledMultipleFlightText: 'Save days',
};
const passengerData = {adultCount: 2, childCount: 1, infantCount: 0};

const open = (changes: Partial<DateSelectorParams> = {}) => {
  jest.useFakeTimers({now: new Date('2025-05-11T12:00:00Z')});
  const calls: unknown[][] = [];
  reportEventsTo((name, args) => calls.push([name, ...args]));
  const params: DateSelectorParams = {
    isReturnDatePressed: false,
    isRoundTrip: true,
    kontentAIData: texts,
    passengerData,
    handleSaveDates: dates => calls.push(['saved', dates]),
    onClose: () => calls.push(['closed']),
    ...changes,
  };
  return {calls, ...openScreen('date-selector', DateSelector, params, 'en-EU')};
};

const pressDay = (name: string) => fireEvent.click(screen.getByRole('button', {name: new RegExp(name)}));
const pressTab = (name: string) => fireEvent.click(screen.getByRole('tab', {name}));
const getTabs = () => screen.getAllByRole('tab').map(({textContent}) => textContent);
const getSelected = () => screen.getByRole('tab', {selected: true}).getAttribute('aria-label');
const save = () => screen.getByTestId('date-selector-save-button');

test.each([
  {params: {}, selected: 'Depart'},
  {params: {isReturnDatePressed: true}, selected: 'Depart'},
  {params: {departureDate: '2025-05-20'}, selected: 'Return'},
  {params: {departureDate: '2025-05-20', returnDate: '2025-05-21'}, selected: 'Depart'},
  {
    params: {departureDate: '2025-05-20', returnDate: '2025-05-21', isReturnDatePressed: true},
    selected: 'Return',
  },
  {params: {departureDate: '2025-05-20', isReturnDatePressed: true, isRoundTrip: false}, selected: 'Depart'},
])('opened with $params it asks for $selected', ({params, selected}) => {
  open(params);
  expect(getSelected()).toBe(selected);
});

test('a trip of one day is chosen, reported and handed over', () => {
  const {calls, getScreen} = open();
  pressTab('Return');
  expect(getSelected()).toBe('Depart');
  expect(save()).toHaveProperty('disabled', true);
  pressDay('Tuesday 20 May');
  expect(getSelected()).toBe('Return');
  pressDay('Monday 19 May');
  pressDay('Tuesday 20 May');
  expect(getTabs()).toEqual(['Depart20 May 2025', 'Return20 May 2025']);
  expect(save().textContent?.trim()).toBe('Save days');
  fireEvent.click(save());
  expect(getScreen()).toBe('home');
  const tab = (text: string, id: string) => ['selectButtonEvent', text, undefined, undefined, id];
  expect(calls).toEqual([
    ['screenViewEvent', 'booking-entry/date-selection'],
    ['selectButtonEvent', 'return', undefined, undefined, undefined],
    ['selectDepartureDateEvent', passengerData, '', '2025-05-20'],
    tab('departure_date', 'depart on'),
    ['selectReturnDateEvent', passengerData, '', '2025-05-20'],
    tab('return_date', 'return on'),
    ['confirmDateSelectionEvent', passengerData, '', '2025-05-20', '2025-05-20'],
    ['saved', {departureDate: '2025-05-20', returnDate: '2025-05-20'}],
    ['closed'],
  ]);
});

test('a new departure keeps a return that is not before it', () => {
  const {calls, getScreen} = open({departureDate: '2025-05-20', returnDate: '2025-05-24'});
  expect(screen.getByRole('button', {name: 'Wednesday 21 May 2025, between the chosen dates'})).toBeTruthy();
  pressDay('Saturday 24 May');
  expect(getTabs()).toEqual(['Depart24 May 2025', 'Return24 May 2025']);
  pressTab('Depart');
  pressDay('Sunday 25 May');
  expect(getTabs()).toEqual(['Depart25 May 2025', 'ReturnChoose']);
  expect(save().textContent?.trim()).toBe('Choose days');
  fireEvent.click(screen.getByTestId('bottom-sheet-header-close-button'));
  expect(getScreen()).toBe('home');
  expect(calls.map(([name]) => name)).not.toContain('saved');
  expect(calls).toContainEqual(['closed']);
});

test('one way takes one day, which can be changed', () => {
  const {calls} = open({isRoundTrip: false, passengerData: undefined});
  expect(screen.getByRole('heading', {name: 'One flight'})).toBeTruthy();
  expect(save().textContent?.trim()).toBe('Choose a day');
  pressDay('Tuesday 20 May');
  pressDay('Sunday 11 May');
  expect(getTabs()).toEqual(['Depart11 May 2025']);
  fireEvent.click(save());
  const nobody = {adultCount: 0, childCount: 0, infantCount: 0};
  expect(calls).toContainEqual(['confirmDateSelectionEvent', nobody, '', '2025-05-11', '']);
  expect(calls).toContainEqual(['saved', {departureDate: '2025-05-11', returnDate: ''}]);
});

test('a day that has passed while the calendar was open is chosen no more', () => {
  open({departureDate: '2025-05-11', returnDate: '2025-05-20', isReturnDatePressed: true});
  act(() => jest.advanceTimersByTime(86_400_000));
  expect(getTabs()).toEqual(['DepartChoose', 'Return20 May 2025']);
  expect(getSelected()).toBe('Depart');
  expect(screen.getByRole('button', {name: 'Sunday 11 May 2025'})).toHaveProperty('disabled', true);
  pressDay('Monday 12 May');
  expect(save().textContent?.trim()).toBe('Save days');
});
