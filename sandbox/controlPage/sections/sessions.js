import {button, changeWorld, make, note, readWorld, table} from '../kit.js';

const expire = async id => {
  const {sessions} = await readWorld();
  await changeWorld({sessions: sessions.filter(session => session.id !== id)});
};

export const sessions = {
  title: 'Bookings open for changes',
  show: ({sessions}) => [
    table(
      sessions.map(({id, bookingReference, usedAt}) => [
        make('code', {}, bookingReference),
        `last used at ${new Date(usedAt).toLocaleTimeString('en-GB')}`,
        button(`Expire ${bookingReference}`, () => expire(id)),
      ]),
    ),
    note(
      sessions.length
        ? 'What was chosen and not paid goes with it. The app finds out at its next call.'
        : 'None. The app opens one with the page of a booking; unused, it expires after an hour.',
    ),
  ],
};
