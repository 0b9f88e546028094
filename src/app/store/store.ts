import {configureStore} from '@reduxjs/toolkit';
import {connectStore} from '../../core/store/connectedStore';
import {createRepositories} from './createRepositories';
import {reducers} from './reducers';

export const createStore = (repositories = createRepositories()) =>
  configureStore({
    reducer: reducers,
    // Slices keep maps, so the state is not checked for being serialisable.
    middleware: getDefaultMiddleware =>
      getDefaultMiddleware({thunk: {extraArgument: repositories}, serializableCheck: false}),
  });

export const store = createStore();
connectStore(store);
