import {act, renderHook} from '@testing-library/react';
import type {PropsWithChildren} from 'react';
import {Provider} from 'react-redux';
import {playSandbox} from '../../../tools/jest/playSandbox';
import {setWasBlockedLocationBefore, setWasRequestedNotificationBefore} from '../../core/store/authSlice';
import {getPlayedDevice, type PlayedDevice} from '../../platform/browser/playedDevice';
import {openSystemSettings} from '../../platform/systemSettings';
import {useFirstPermissions} from './useFirstPermissions';

jest.mock('../../platform/systemSettings', () => ({openSystemSettings: jest.fn(async () => {})}));

beforeEach(() => jest.mocked(openSystemSettings).mockClear());

const open = async (device: Partial<PlayedDevice>, wasAskedBefore: boolean) => {
  Object.assign(
    getPlayedDevice(),
    {notificationPermission: 'denied', locationPermission: 'denied', permissionAnswer: 'granted'},
    device,
  );
  const {store} = playSandbox();
  store.dispatch(setWasRequestedNotificationBefore(wasAskedBefore));
  store.dispatch(setWasBlockedLocationBefore(wasAskedBefore));
  const wrapper = ({children}: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const {result} = renderHook(useFirstPermissions, {wrapper});
  await act(async () => {});
  return {store, result};
};

test.each([
  {phone: 'an iPhone', device: {platform: 'ios'}, leadsTo: 'the question'},
  {phone: 'Android 10', device: {platform: 'android', apiLevel: 29}, leadsTo: 'the question'},
  {phone: 'Android 11', device: {platform: 'android', apiLevel: 30}, leadsTo: 'the settings'},
  {phone: 'Android 12L', device: {platform: 'android', apiLevel: 32}, leadsTo: 'the settings'},
  {phone: 'Android 13', device: {platform: 'android', apiLevel: 33}, leadsTo: 'the question'},
  {phone: 'a phone that asked before', device: {platform: 'ios'}, wasAsked: true, leadsTo: 'the settings'},
] as const)('notifications lead on $phone to $leadsTo', async ({device, leadsTo, ...row}) => {
  const {result} = await open(device, 'wasAsked' in row);
  await act(() => result.current.askForNotifications());
  expect(openSystemSettings).toHaveBeenCalledTimes(leadsTo === 'the settings' ? 1 : 0);
  expect(getPlayedDevice().notificationPermission).toBe(leadsTo === 'the settings' ? 'denied' : 'granted');
});

test.each([
  {answer: 'granted', wasBlocked: true, opened: 0},
  {answer: 'blocked', wasBlocked: false, opened: 0},
  {answer: 'blocked', wasBlocked: true, opened: 1},
] as const)('a position that is $answer, blocked before: $wasBlocked, opens $opened settings', async row => {
  const {store, result} = await open({permissionAnswer: row.answer}, row.wasBlocked);
  await act(() => result.current.askForPosition());
  expect(openSystemSettings).toHaveBeenCalledTimes(row.opened);
  expect(store.getState().auth.permissions).toMatchObject({
    location: row.answer,
    wasBlockedLocationBefore: true,
  });
});
