import type {ActionReducerMapBuilder} from '@reduxjs/toolkit';
import {
  resetStoredTrip,
  setSessionAtBank,
  setStoredSession,
  setTripWillBeStored,
} from '../../core/store/featureActions';
import {sessionExpired} from '../calls/askSession';
import {
  createDeeplinkSessionFromApi,
  createSessionFromApi,
  endSessionToApi,
  getSessionFromApi,
} from '../calls/lifecycle';
import type {SessionDTO} from '../convertSession';
import {INITIAL_STATE_SHOPPING_SLICE, type ShoppingState} from '../shoppingState';
import {getFailure, isLive} from './isLive';
import {stopWaiting} from './underWay';

const {session: NO_SESSION, storedSession: NOTHING_STORED} = INITIAL_STATE_SHOPPING_SLICE;

type Outcome = {meta: {requestId: string}};

/** Of several openings only the newest counts, and none that was left since. */
const isAwaited = ({underWay}: ShoppingState, {meta}: Outcome) => underWay.opening === meta.requestId;

const open = (state: ShoppingState, action: Outcome & {payload: SessionDTO}) => {
  const {payload} = action;
  if (isAwaited(state, action) && payload.sessionId !== state.endedSessionId)
    state.session = {...NO_SESSION, data: payload};
};

/** What was asked of one session does not keep the next one waiting. */
const dropQuestions = (state: ShoppingState) => {
  state.underWay = {opening: state.underWay.opening};
};

const empty = (state: ShoppingState) => {
  state.session = NO_SESSION;
};

const fail = (state: ShoppingState, action: Outcome & Parameters<typeof getFailure>[0]) => {
  if (isAwaited(state, action)) state.session = {...NO_SESSION, error: getFailure(action)};
};

export const leaveSession = (state: ShoppingState) => {
  empty(state);
  stopWaiting(state, ['opening', 'session']);
};

/** Without the token of its booking nobody can use or end a session. */
const forgetGuest = (state: ShoppingState) => {
  leaveSession(state);
  state.storedSession = NOTHING_STORED;
  state.guestBooking = undefined;
};

export const addLifecycleOutcomes = (builder: ActionReducerMapBuilder<ShoppingState>) =>
  builder
    .addCase(setStoredSession, (state, {payload: {sessionId = '', isFromDevice = false}}) => {
      state.storedSession = {sessionId, isFromDevice};
    })
    .addCase(setSessionAtBank, (state, {payload}) => {
      state.sessionAtBank = payload;
    })
    .addCase(setTripWillBeStored, (state, {payload}) => {
      if (state.guestBooking && state.guestBooking !== payload.bookingReference) forgetGuest(state);
    })
    .addCase(resetStoredTrip, state => {
      if (state.guestBooking) forgetGuest(state);
    })
    .addCase(sessionExpired, (state, {payload: sessionId}) => {
      if (isLive(state, sessionId)) state.session.isExpired = true;
    })
    .addCase(createSessionFromApi.pending, (state, {meta: {arg}}) => {
      empty(state);
      dropQuestions(state);
      state.guestBooking = arg.isSearchWithLoginToken ? undefined : arg.selectedTrip.bookingReference;
    })
    .addCase(createSessionFromApi.fulfilled, open)
    .addCase(createSessionFromApi.rejected, fail)
    .addCase(getSessionFromApi.pending, empty)
    .addCase(getSessionFromApi.fulfilled, open)
    .addCase(getSessionFromApi.rejected, fail)
    .addCase(createDeeplinkSessionFromApi.pending, ({session}) => {
      session.error = undefined;
    })
    .addCase(createDeeplinkSessionFromApi.fulfilled, open)
    .addCase(createDeeplinkSessionFromApi.rejected, (state, action) => {
      if (isAwaited(state, action)) state.session.error = getFailure(action);
    })
    .addCase(endSessionToApi.pending, (state, {meta}) => {
      state.storedSession = NOTHING_STORED;
      state.endedSessionId = meta.arg || state.session.data.sessionId || state.endedSessionId;
    })
    .addCase(endSessionToApi.fulfilled, (state, {payload: {sessionId}}) => {
      if (!isLive(state, sessionId)) return;
      state.session.data = {};
      state.session.isExpired = undefined;
      dropQuestions(state);
    });
