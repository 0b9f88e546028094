import type {ThunkDispatch, UnknownAction} from '@reduxjs/toolkit';
import type {createRepositories} from '../../app/store/createRepositories';
import type {reducers} from '../../app/store/reducers';

// Looks up, for types alone: nothing of it is left when the app runs.

type Reducers = typeof reducers;

export type RootState = {[Key in keyof Reducers]: ReturnType<Reducers[Key]>};
/** The extra argument of every operation: each repository once, for the life of the process. */
export type StoreRepositories = ReturnType<typeof createRepositories>;
export type AppDispatch = ThunkDispatch<RootState, StoreRepositories, UnknownAction>;
export type AppStore = {
  getState: () => RootState;
  dispatch: AppDispatch;
  subscribe: (listener: () => void) => () => void;
};
