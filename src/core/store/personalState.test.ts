import {combineReducers, configureStore, createReducer, createSlice, type Reducer} from '@reduxjs/toolkit';
import {resetTokensForPrivateData} from './authActions';
import auth, {loadTokensForPrivateData} from './authSlice';
import {createAppAsyncThunk} from './createAppAsyncThunk';
import {setTripWillBeStored} from './featureActions';
import {failed, type Loadable, loaded, loading} from './loadable';
import {dropLateOutcomes, forgetWhatHasGone} from './personalState';
import type {AppDispatch, RootState} from './RootState';

type Answer = {give: (data: string) => void; fail: () => void};

const NOTHING: Loadable<string> = {data: '', isLoading: false, error: undefined};

const myTrips = createReducer({tripWillBeStored: {}}, builder => {
  builder.addCase(setTripWillBeStored, (state, {payload}) => {
    state.tripWillBeStored = payload;
  });
});

/** A slice as any feature writes it, and a store that has it under a name. */
const play = (name: 'flyAhead' | 'campaign') => {
  const answers: Answer[] = [];
  const load = createAppAsyncThunk<string, void>(
    `${name}/load`,
    () =>
      new Promise((resolve, reject) => {
        answers.push({give: resolve, fail: () => reject(new Error('Failed'))});
      }),
  );
  const slice = createSlice({
    name,
    initialState: NOTHING,
    reducers: {},
    extraReducers: builder => {
      builder
        .addCase(load.pending, state => loading(state))
        .addCase(load.fulfilled, (state, action) => loaded(state, action))
        .addCase(load.rejected, (state, action) => failed(state, action));
    },
  });
  const reducer: unknown = combineReducers({auth, myTrips, [name]: slice.reducer});
  const store = configureStore({
    reducer: forgetWhatHasGone(reducer as Reducer<RootState>),
    middleware: getDefaultMiddleware =>
      getDefaultMiddleware({serializableCheck: false}).concat(dropLateOutcomes),
  });
  const dispatch = store.dispatch as AppDispatch;
  return {answers, store, getLoaded: () => store.getState()[name], load: () => dispatch(load())};
};

const login = {access: {token: 'a', expiresAt: 0}, refresh: {token: 'r', expiresAt: 0}};
const trip = (bookingReference: string) =>
  setTripWillBeStored({bookingReference, lastName: 'Jansen', flightDate: '2030-01-02'});

describe('when somebody logs out', () => {
  test.each(['give', 'fail'] as const)(
    'a load that is under way ends there, and %ss nothing later',
    async end => {
      const {answers, store, getLoaded, load} = play('flyAhead');
      store.dispatch(loadTokensForPrivateData({data: login}));
      const first = load();
      answers[0]?.give('of the last time');
      await first;
      const late = load();
      store.dispatch(resetTokensForPrivateData());
      expect(getLoaded()).toEqual(NOTHING);

      const next = load();
      answers[1]?.[end]('of somebody else');
      await late;
      expect(getLoaded()).toEqual({...NOTHING, isLoading: true});
      answers[2]?.give('mine');
      await next;
      expect(getLoaded()).toEqual({...NOTHING, data: 'mine'});
    },
  );

  test('what is for everybody goes on loading', async () => {
    const {answers, store, getLoaded, load} = play('campaign');
    store.dispatch(loadTokensForPrivateData({data: login}));
    const late = load();
    store.dispatch(resetTokensForPrivateData());
    expect(getLoaded()).toEqual({...NOTHING, isLoading: true});
    answers[0]?.give('for all');
    await late;
    expect(getLoaded()).toEqual({...NOTHING, data: 'for all'});
  });
});

describe('when a guest looks up another booking', () => {
  test('a load that was begun again for it is heard once', async () => {
    const {answers, store, getLoaded, load} = play('flyAhead');
    store.dispatch(trip('RT7M4K'));
    const late = load();
    store.dispatch(trip('OW2T9P'));
    const next = load();
    answers[1]?.give('OW2T9P');
    await next;
    answers[0]?.fail();
    await late;
    expect(getLoaded()).toEqual({...NOTHING, data: 'OW2T9P'});
  });

  test('a load that was not ends as it does', async () => {
    const {answers, store, getLoaded, load} = play('flyAhead');
    const finding = load();
    store.dispatch(trip('OW2T9P'));
    answers[0]?.give('found');
    await finding;
    expect(getLoaded()).toEqual({...NOTHING, data: 'found'});
  });
});
