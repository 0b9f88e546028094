import {failed, type Loadable, loaded, loading} from './loadable';

test('a load that ends well is not marked by an earlier one that failed while it ran', () => {
  const state: Loadable<string> = {data: '', isLoading: false};
  loading(state);
  loading(state);
  failed(state, {error: {message: 'No network'}});
  loaded(state, {payload: 'fresh'});
  expect(state).toEqual({data: 'fresh', isLoading: false, error: undefined});
});
