import {
  createDeeplinkSessionFromApi,
  createSessionFromApi,
  endSessionToApi,
  getSessionFromApi,
} from '../calls/lifecycle';
import {getPreCheckInSessionDetailsFromApi} from '../calls/money';
import {PRODUCT_CALLS} from '../calls/products';
import {getSeatMapFromApi, updateSeatAssignmentsFromApi} from '../calls/seats';
import {PRODUCT_SLOTS} from '../products';
import type {ShoppingState, Work} from '../shoppingState';

// Calls cross: of those on one thing the newest tells when the waiting is over.

const WORK: Readonly<Record<string, readonly Work[]>> = {
  [createSessionFromApi.typePrefix]: ['opening'],
  [getSessionFromApi.typePrefix]: ['opening'],
  [createDeeplinkSessionFromApi.typePrefix]: ['opening'],
  [endSessionToApi.typePrefix]: ['session'],
  [getPreCheckInSessionDetailsFromApi.typePrefix]: ['session', ...PRODUCT_SLOTS],
  [getSeatMapFromApi.typePrefix]: ['seats'],
  [updateSeatAssignmentsFromApi.typePrefix]: ['seats'],
  ...Object.fromEntries(
    PRODUCT_SLOTS.flatMap(slot => [
      [PRODUCT_CALLS[slot].read.typePrefix, [slot]],
      [PRODUCT_CALLS[slot].add.typePrefix, [`${slot}Change`]],
      [PRODUCT_CALLS[slot].remove.typePrefix, [`${slot}Change`]],
    ]),
  ),
};

const showLoading = ({underWay, session, seats, productAvailability}: ShoppingState) => {
  session.isLoading = Boolean(underWay.opening || underWay.session);
  seats.isLoading = Boolean(underWay.seats);
  for (const slot of PRODUCT_SLOTS) {
    productAvailability[slot].isLoading = Boolean(underWay[slot]);
    productAvailability[slot].isUpdateDeleteLoading = Boolean(underWay[`${slot}Change`]);
  }
};

const getWorks = (type: string) => WORK[type.slice(0, type.lastIndexOf('/'))] ?? [];

type Call = {type: string; meta: {requestId: string}};

export const begin = (state: ShoppingState, {type, meta}: Call) => {
  for (const work of getWorks(type)) state.underWay[work] = meta.requestId;
  showLoading(state);
};

/** Nobody waits any more for what is under way. */
export const stopWaiting = (state: ShoppingState, works: readonly Work[]) => {
  for (const work of works) state.underWay[work] = undefined;
  showLoading(state);
};

export const finish = (state: ShoppingState, {type, meta}: Call) =>
  stopWaiting(
    state,
    getWorks(type).filter(work => state.underWay[work] === meta.requestId),
  );
