import {isOpenTo} from '../bookings';
import {type Ask, notFound, type Reply} from '../route';
import type {Refusal} from '../shopping/choices';
import {findSession, type Opened} from '../shopping/sessions';
import {bearerOf} from '../tokens';
import type {World} from '../world';

const forbidden: Reply = {
  status: 403,
  json: {type: 'Forbidden', title: 'Not a booking of yours', status: 403},
};

/** To a phone without a traveller there are no bookings: its own token is not at fault. */
export const refuse = ({headers}: Ask) => (bearerOf(headers)?.kind === 'device' ? notFound : forbidden);

export const REFUSALS: Readonly<Record<NonNullable<Refusal>, Reply>> = {
  unknown: {status: 400, json: {type: 'OperationFailed', title: 'No such flight, passenger or product'}},
  unavailable: {status: 409, json: {type: 'OperationFailed', title: 'No longer available'}},
};

/** Only for the people of its booking. One that has ended, or was never there, is not found. */
export const inSession =
  (answer: (opened: Opened, ask: Ask) => Reply) =>
  (ask: Ask, world: World): Reply => {
    const opened = findSession(world, ask.params.id);
    if (!opened) return notFound;
    return isOpenTo(opened.booking, bearerOf(ask.headers)) ? answer(opened, ask) : refuse(ask);
  };
