import {combineReducers} from '@reduxjs/toolkit';
import {getFlightDates} from '../../sandbox/bookings';
import {createApp} from '../../sandbox/server';
import {issueCode} from '../../sandbox/services/identity';
import {createWorld} from '../../sandbox/world';
import {reducers} from '../../src/app/store/reducers';
import {createStore} from '../../src/app/store/store';
import {KontentAICache} from '../../src/content/access/KontentAICache';
import {getRefreshTokenByAccessToken} from '../../src/core/net/tokenOperations';
import {connectStore} from '../../src/core/store/connectedStore';
import {setTripWillBeStored} from '../../src/core/store/featureActions';
import {forgetWhatHasGone} from '../../src/core/store/personalState';

/** A freshly installed app whose requests all go to a fresh sandbox in this process. `sent` holds each. */
export const playSandbox = () => {
  const world = createWorld();
  const {fetch} = createApp(world);
  const sent: Request[] = [];
  globalThis.fetch = async (input, init) => {
    const request = new Request(input instanceof Request ? input : new URL(input, 'http://sandbox'), init);
    sent.push(request.clone());
    const givenUp = new Promise<never>((_, reject) => {
      request.signal.addEventListener('abort', () => reject(request.signal.reason));
    });
    return Promise.race([fetch(request), givenUp]);
  };
  localStorage.clear();
  KontentAICache.getInstance().clear();
  const store = createStore();
  connectStore(store);
  const recordActions = () => {
    const recorded: unknown[] = [];
    const reduce = forgetWhatHasGone(combineReducers(reducers));
    store.replaceReducer((state, action) => {
      const next = reduce(state, action);
      recorded.push(action, next);
      return next;
    });
    return recorded;
  };
  return {
    world,
    store,
    sent,
    /** Every action from now on, with the state that follows it. */
    recordActions,
    signIn: (personId = 'sanne.devries') =>
      store.dispatch(getRefreshTokenByAccessToken(issueCode(world, personId))),
    /** What the next run of the app begins with. */
    startAgain: () => createStore().getState(),
    /** As a guest does it, who then has the token of that booking. */
    lookUp: (bookingReference = 'RT7M4K') => {
      const booking = world.bookings.find(({reference}) => reference === bookingReference);
      const lastName = booking?.passengers[0]?.lastName ?? '';
      const flightDate = booking ? (getFlightDates(booking)[0] ?? '') : '';
      store.dispatch(setTripWillBeStored({bookingReference, lastName, flightDate}));
    },
  };
};
