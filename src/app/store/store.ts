import {combineReducers, configureStore} from '@reduxjs/toolkit';
import {loadStatesFromMMKV} from '../../core/persistence/loadStatesFromMMKV';
import {mmkvMiddleware} from '../../core/persistence/mmkvMiddleware';
import {Storage} from '../../core/persistence/Storage';
import {connectStore} from '../../core/store/connectedStore';
import {dropLateOutcomes, forgetWhatHasGone} from '../../core/store/personalState';
import {createRepositories} from './createRepositories';
import {reducers} from './reducers';

/** What the last run has left is in the state before anybody gets to see it. */
export const createStore = (repositories = createRepositories(), storage = Storage) => {
  const store = configureStore({
    reducer: forgetWhatHasGone(combineReducers(reducers)),
    // Slices keep maps, so the state is not checked for being serialisable.
    middleware: getDefaultMiddleware =>
      getDefaultMiddleware({thunk: {extraArgument: repositories}, serializableCheck: false}).concat(
        dropLateOutcomes,
        mmkvMiddleware(storage),
      ),
  });
  loadStatesFromMMKV(store, storage);
  return store;
};

export const store = createStore();
connectStore(store);
