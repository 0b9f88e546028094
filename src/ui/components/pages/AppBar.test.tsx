/*
 * Checks `BareAppBar`, which needs neither a store nor navigation: where the focus lands after
 * mounting, and that a press is reported before it acts.
 */
import {act, fireEvent, render, screen} from '@testing-library/react';
import {reportEventsTo} from '../../../analytics/useAnalyticsEvents';
import {BareAppBar} from './AppBar';

test('the back button has the focus, reports and then acts', () => {
  jest.useFakeTimers();
  // Reports and actions go into the same list, so their order can be compared too.
  const log: unknown[] = [];
  reportEventsTo((_name, args) => log.push(args));
  const bar = <BareAppBar title="Payment" backLabel="Back" goBack={() => log.push('went back')} />;
  const {rerender} = render(bar);
  // The focus moves after a delay, so the fake clock has to run before it is checked.
  act(() => jest.advanceTimersByTime(500));
  // The copy that keeps the title in the middle is no button.
  const back = screen.getByRole('button');
  expect(document.activeElement).toBe(back);
  fireEvent.click(back);
  // Rendered into the same tree, so `back` is still the element on the page. With `leftIconAction`
  // given, the second press logs "closed" and no second "went back".
  rerender(
    <BareAppBar
      title="Payment"
      backLabel="Back"
      goBack={() => log.push('went back')}
      leftIconAction={() => log.push('closed')}
    />,
  );
  fireEvent.click(back);
  expect(log).toEqual([['back'], 'went back', ['back'], 'closed']);
});

test('without a back button the title has the focus', () => {
  jest.useFakeTimers();
  render(<BareAppBar title="Paid" backLabel="Back" goBack={() => {}} hideLeftIcon />);
  act(() => jest.advanceTimersByTime(500));
  expect(document.activeElement).toBe(screen.getByRole('heading', {name: 'Paid'}));
  expect(screen.queryByRole('button')).toBeNull();
});
