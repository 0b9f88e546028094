import {Accuracy, getCurrentPositionAsync, getLastKnownPositionAsync} from 'expo-location';
import {Platform} from 'react-native';
import {checkMultiple, PERMISSIONS, type PermissionStatus, requestMultiple} from 'react-native-permissions';
import type {PositionAccess} from './position.types';
import {PositionError, PositionErrorCode} from './positionError';

const {ACCESS_FINE_LOCATION, ACCESS_COARSE_LOCATION} = PERMISSIONS.ANDROID;

/** Android does not ask for the exact position alone. Many grant only the rough one, which is enough here. */
const permissions =
  Platform.OS === 'android'
    ? [ACCESS_FINE_LOCATION, ACCESS_COARSE_LOCATION]
    : [PERMISSIONS.IOS.LOCATION_WHEN_IN_USE];

const best = (answers: Record<string, PermissionStatus>) => {
  const [first = 'unavailable', ...others] = Object.values(answers);
  return others.includes('granted') ? 'granted' : first;
};

/** Who has switched the position off is not asked by Android to switch it on again. */
const REQUEST = {accuracy: Accuracy.Balanced, mayShowUserSettingsDialog: false};

export const position: PositionAccess = {
  checkPermission: async () => best(await checkMultiple(permissions)),
  requestPermission: async () => best(await requestMultiple(permissions)),
  getCurrent: async () => {
    try {
      const {coords} =
        (await getLastKnownPositionAsync({maxAge: 1000})) ?? (await getCurrentPositionAsync(REQUEST));
      return {latitude: coords.latitude, longitude: coords.longitude};
    } catch (error) {
      throw new PositionError(PositionErrorCode.UNAVAILABLE, error instanceof Error ? error.message : '');
    }
  },
};
