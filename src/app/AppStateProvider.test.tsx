import {render, waitFor} from '@testing-library/react';
import {Provider} from 'react-redux';
import {show} from '../../tools/jest/appVisits';
import {playSandbox} from '../../tools/jest/playSandbox';
import {NotificationPermissionStatus} from '../common/notificationPermission';
import {notificationPermission} from '../platform/notificationPermission';
import {AppStateProvider} from './AppStateProvider';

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
  show('hidden');
  expect(getKnown()).toEqual(before);
  show('visible');
  await waitFor(() => expect(getKnown()).toEqual([true, NotificationPermissionStatus.BLOCKED]));
});
