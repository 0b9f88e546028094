import {act, render, waitFor} from '@testing-library/react';
import {Provider} from 'react-redux';
import {playSandbox} from '../../tools/jest/playSandbox';
import {NotificationPermissionStatus} from '../common/notificationPermission';
import {notificationPermission} from '../platform/notificationPermission';
import {AppStateProvider} from './AppStateProvider';

const show = (visibilityState: string) => {
  Object.defineProperty(document, 'visibilityState', {value: visibilityState, configurable: true});
  document.dispatchEvent(new Event('visibilitychange'));
};

test('who comes back to the app finds maintenance and the permission for messages as they are now', async () => {
  const {store, world} = playSandbox();
  const getKnown = () => {
    const {remoteConfig, auth} = store.getState();
    return [remoteConfig.data.maintenanceMode, auth.permissions.notificationStatus];
  };
  render(
    <Provider store={store}>
      <AppStateProvider />
    </Provider>,
  );
  const before = getKnown();
  world.remoteConfig.maintenance_mode = true;
  jest.spyOn(notificationPermission, 'check').mockResolvedValue('blocked');
  act(() => show('hidden'));
  expect(getKnown()).toEqual(before);
  act(() => show('visible'));
  await waitFor(() => expect(getKnown()).toEqual([true, NotificationPermissionStatus.BLOCKED]));
});
