import {playSandbox} from '../../../tools/jest/playSandbox';
import {getAllRemoteConfigs, INITIAL_STATE_REMOTE_CONFIG_SLICE} from './remoteConfigSlice';

const MINUTE = 60_000;
const {data: defaults} = INITIAL_STATE_REMOTE_CONFIG_SLICE;

test('holds what the service says, for a minute without asking again, and the defaults when it is silent', async () => {
  const {store, world} = playSandbox();
  const time = jest.spyOn(Date, 'now').mockReturnValue(MINUTE);
  const load = async () => {
    await store.dispatch(getAllRemoteConfigs());
    return store.getState().remoteConfig;
  };

  world.remoteConfig = {maintenance_mode: true, fairlyne_enabled: false, kontentai_cache_duration: 600};
  const fetched = {
    ...defaults,
    maintenanceMode: true,
    fairlyneEnabled: false,
    kontentaiCacheDuration: 600_000,
  };
  const answered = {isLoading: false, error: undefined, isRemoteConfigFetched: true};
  expect(await load()).toEqual({data: fetched, ...answered});

  world.remoteConfig = {};
  time.mockReturnValue(2 * MINUTE - 1);
  expect((await load()).data).toEqual(fetched);
  time.mockReturnValue(2 * MINUTE);
  expect((await load()).data).toEqual(defaults);

  world.remoteConfig = {maintenance_mode: true};
  time.mockReturnValue(3 * MINUTE);
  expect((await load()).data.maintenanceMode).toBe(true);
  world.nextAnswers.push({path: '/services/remote-config', status: 500});
  time.mockReturnValue(4 * MINUTE);
  expect(await load()).toEqual({data: defaults, ...answered});
});
