import {act, fireEvent, screen} from '@testing-library/react';
import {openSheet} from '../../../tools/jest/openSheet';
import {playSandbox} from '../../../tools/jest/playSandbox';
import type {PassengerCounts} from '../../common/passengerCounts';
import {getSearchFlightData} from '../../content/pages/searchFlight';
import {BottomSheetType} from '../../ui/controls/windows/SheetPayloads';
import {PassengerSelector} from './PassengerSelector';

const open = async (adultCount: number, infantCount = 0) => {
  const {store} = playSandbox();
  await store.dispatch(getSearchFlightData());
  const saved: PassengerCounts[] = [];
  jest.useFakeTimers();
  openSheet(store, BottomSheetType.PASSENGER_SELECTOR, PassengerSelector, {
    passengerCounts: {adultCount, childCount: 0, infantCount},
    onSave: counts => saved.push(counts),
    kontentAIData: store.getState().kontentAI.searchFlight.data.passengerSelection,
  });
  return {
    save: () => {
      fireEvent.click(screen.getByRole('button', {name: 'Done'}));
      return saved;
    },
  };
};

const getButton = (step: 'increment' | 'decrement', kind: string) =>
  screen.getByTestId(`passenger-counter-${step}-${kind}`);
const isOff = (kind: string) => getButton('increment', kind).getAttribute('aria-disabled') === 'true';
const press = (step: 'increment' | 'decrement', kind: string) => fireEvent.click(getButton(step, kind));
const wait = (time: number) => act(async () => jest.advanceTimersByTime(time));
const getWarning = (text: RegExp) => screen.queryByLabelText(text);

test('a group that grows too large is refused, told why a moment later, and may shrink again', async () => {
  const {save} = await open(24);
  press('increment', 'child');
  expect(isOff('adult')).toBe(false);
  press('increment', 'adult');
  expect([isOff('adult'), isOff('child'), isOff('infant')]).toEqual([true, true, false]);
  await wait(99);
  expect(getWarning(/group offer/)).toBeNull();
  await wait(1);
  expect(getWarning(/group offer/)).not.toBeNull();
  press('decrement', 'child');
  expect(getWarning(/group offer/)).toBeNull();
  expect(isOff('adult')).toBe(false);
  expect(save()).toEqual([{adultCount: 24, childCount: 0, infantCount: 0}]);
});

test('an infant without a lap is refused until an adult joins', async () => {
  const {save} = await open(2, 2);
  press('increment', 'infant');
  await wait(100);
  expect(getWarning(/one baby on their lap/)).not.toBeNull();
  press('increment', 'child');
  expect(isOff('infant')).toBe(true);
  press('increment', 'adult');
  expect(getWarning(/one baby on their lap/)).toBeNull();
  press('increment', 'infant');
  expect(save()).toEqual([{adultCount: 3, childCount: 1, infantCount: 3}]);
});
