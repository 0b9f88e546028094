import {configureStore} from '@reduxjs/toolkit';
import {position} from '../../platform/position';
import type {PermissionWord} from '../../platform/position.types';
import {PositionError, PositionErrorCode} from '../../platform/positionError';
import location, {fetchLocation, LocationStatus} from './locationSlice';

const schipol = {latitude: 52.31, longitude: 4.76};

test.each<{
  name: string;
  permission?: PermissionWord;
  fails?: boolean;
  isLate?: boolean;
  status: LocationStatus;
}>([
  {name: 'is not permitted', permission: 'blocked', status: LocationStatus.PermissionDenied},
  {name: 'has no known permission', permission: 'unavailable', status: LocationStatus.Error},
  {name: 'is not known', fails: true, status: LocationStatus.Error},
  {name: 'does not come in time', isLate: true, status: LocationStatus.Error},
])('a position that $name leaves the last one', async ({permission, fails, isLate, status}) => {
  const store = configureStore({reducer: {location}});
  const getCurrent = jest.spyOn(position, 'getCurrent').mockResolvedValue(schipol);
  const checkPermission = jest.spyOn(position, 'checkPermission').mockResolvedValue('granted');
  await store.dispatch(fetchLocation() as never);
  expect(store.getState().location).toEqual({data: schipol, status: LocationStatus.Loaded});

  jest.useFakeTimers();
  if (permission) checkPermission.mockResolvedValue(permission);
  if (fails) getCurrent.mockRejectedValue(new PositionError(PositionErrorCode.UNAVAILABLE, 'No signal'));
  if (isLate) getCurrent.mockReturnValue(new Promise(() => {}));
  const asked = store.dispatch(fetchLocation() as never);
  await jest.advanceTimersByTimeAsync(10_000);
  await asked;
  jest.useRealTimers();
  expect(store.getState().location).toEqual({data: schipol, status});
});
