/*
 * Shows and moves the airline's clock, which is the real time plus `clockOffset` in milliseconds.
 * The time shown stands still until the next drawing.
 */
import {button, changeWorld, make, note, readWorld} from '../kit.js';

const HOUR = 3_600_000;

/**
 * Adds to the offset as it is now, so two clicks on an hour make 7,200,000.
 */
const goOn = async time => {
  const {clockOffset} = await readWorld();
  await changeWorld({clockOffset: clockOffset + time});
};

export const clock = {
  title: 'The airline’s clock',
  show: ({clockOffset}) => [
    make(
      'p',
      {},
      new Date(Date.now() + clockOffset).toLocaleString('en-GB', {
        dateStyle: 'full',
        timeStyle: 'short',
        timeZone: 'Europe/Amsterdam',
      }),
      ' in Amsterdam',
    ),
    button('An hour later', () => goOn(HOUR)),
    button('A day later', () => goOn(24 * HOUR)),
    button('The real time', () => changeWorld({clockOffset: 0})),
    note(
      'Check-in opens and closes by it, and what is open for changes expires. The phone keeps its own time.',
    ),
  ],
};
