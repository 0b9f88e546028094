/*
 * Lists the bookings that are open for changes, with the time each was last used, and lets the
 * tester end one early.
 */
import {button, changeWorld, note, readWorld, table} from '../kit.js';

const timeInAmsterdam = new Intl.DateTimeFormat('en-GB', {timeStyle: 'short', timeZone: 'Europe/Amsterdam'});

/**
 * Expiring is leaving the session out of the list, which is read again so that newer ones stay.
 */
const expire = async id => {
  const {sessions} = await readWorld();
  await changeWorld({sessions: sessions.filter(session => session.id !== id)});
};

export const sessions = {
  title: 'Bookings open for changes',
  // `usedAt` has to be a number of milliseconds, as the formatter does not read dates from text.
  show: ({sessions}) => [
    table(
      sessions.map(({id, bookingReference, usedAt}) => [
        bookingReference,
        `used at ${timeInAmsterdam.format(usedAt)}`,
        Object.assign(
          button('Expire', () => expire(id)),
          {ariaLabel: `Expire ${bookingReference}`},
        ),
      ]),
    ),
    note(
      sessions.length
        ? 'What was chosen and not paid goes with it. The app finds out at its next call.'
        : 'None. The app opens one with the page of a booking; unused, it expires after an hour.',
    ),
  ],
};
