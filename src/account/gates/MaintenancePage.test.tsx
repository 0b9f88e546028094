import {act} from '@testing-library/react';
import {drawScreens} from '../../../tools/jest/drawScreens';
import {playSandbox} from '../../../tools/jest/playSandbox';
import {getAllRemoteConfigs} from '../../core/store/remoteConfigSlice';
import {restartApp} from '../../platform/restart';
import MaintenancePage from './MaintenancePage';

jest.mock('../../platform/restart', () => ({restartApp: jest.fn()}));

test('the app begins anew once it hears that the work on it is done', () => {
  const {store} = playSandbox();
  const {data} = store.getState().remoteConfig;
  const hear = (maintenanceMode: boolean) =>
    act(() => void store.dispatch(getAllRemoteConfigs.fulfilled({...data, maintenanceMode}, '', undefined)));
  hear(true);
  drawScreens(store, {more: MaintenancePage});
  hear(true);
  // Nobody has answered.
  act(() => void store.dispatch(getAllRemoteConfigs.rejected(null, '', undefined)));
  expect(restartApp).not.toHaveBeenCalled();
  hear(false);
  expect(restartApp).toHaveBeenCalledTimes(1);
});
