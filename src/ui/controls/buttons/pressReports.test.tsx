/*
 * Checks what a press on several controls sets off, and in which order. Actions and analytics
 * events go into one shared `log`, so its sequence shows whether a control acts or reports first.
 */
import {fireEvent, render, screen} from '@testing-library/react';
import {reportEventsTo} from '../../../analytics/useAnalyticsEvents';
import {Counter} from '../fields/Counter';
import {NavigatorCardItem} from './NavigatorCardItem';
import {TryAgain} from './TryAgain';

const log: unknown[] = [];
/**
 * Stands for the caller's action; it is not the `act` of the testing library.
 */
const act = () => log.push('done');

// The array is emptied and not replaced, because `act` and the event receiver write to this same
// one. The event's name is dropped, and its arguments are logged as one entry.
beforeEach(() => {
  log.length = 0;
  reportEventsTo((_name, args) => log.push(args));
});

// The controls are created with the table, but nothing is logged before the press. For the counter
// at its end both handlers are `act`, so the empty log rules out an action as well as a report.
test.each([
  {
    name: 'a row acts, then reports',
    control: <NavigatorCardItem title="Contact" desc="Day and night" componentId="contact" onPress={act} />,
    button: 'Contact. Day and night',
    expected: ['done', ['Contact', undefined, undefined, 'contact']],
  },
  {
    name: 'a row without a component id only acts',
    control: <NavigatorCardItem title="Contact" onPress={act} />,
    button: 'Contact',
    expected: ['done'],
  },
  {
    name: 'a panel reports, then tries again',
    control: <TryAgain text="No trips" buttonLabel="Retry" componentId="trips" handleTryAgain={act} />,
    button: 'Retry',
    expected: [['Retry', undefined, undefined, 'trips'], 'done'],
  },
  {
    name: 'a counter acts, then reports',
    control: <Counter title="Adults" description="" count={1} onDecrement={() => {}} onIncrement={act} />,
    button: 'Adults: more',
    expected: ['done', ['plus']],
  },
  {
    name: 'a button of a counter that has reached its end does nothing',
    control: (
      <Counter
        title="Adults"
        description=""
        count={9}
        incrementDisabled
        onDecrement={act}
        onIncrement={act}
      />
    ),
    button: 'Adults: more',
    expected: [],
  },
])('$name', ({control, button, expected}) => {
  render(control);
  fireEvent.click(screen.getByRole('button', {name: button}));
  expect(log).toEqual(expected);
});

test('a panel whose user has tried often enough has no button', () => {
  render(<TryAgain text="No trips" buttonLabel="Retry" handleTryAgain={act} isButtonDisabled />);
  expect(screen.queryByRole('button')).toBeNull();
});
