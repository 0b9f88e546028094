import {Accuracy, getCurrentPositionAsync, getLastKnownPositionAsync} from 'expo-location';
import {Platform} from 'react-native';
import {check, PERMISSIONS, request} from 'react-native-permissions';
import type {PositionAccess} from './position.types';
import {PositionError, PositionErrorCode} from './positionError';

const permission =
  Platform.OS === 'android' ? PERMISSIONS.ANDROID.ACCESS_FINE_LOCATION : PERMISSIONS.IOS.LOCATION_WHEN_IN_USE;

export const position: PositionAccess = {
  checkPermission: () => check(permission),
  requestPermission: () => request(permission),
  getCurrent: async () => {
    try {
      const {coords} =
        (await getLastKnownPositionAsync({maxAge: 1000})) ??
        (await getCurrentPositionAsync({accuracy: Accuracy.Balanced}));
      return {latitude: coords.latitude, longitude: coords.longitude};
    } catch (error) {
      throw new PositionError(PositionErrorCode.UNAVAILABLE, error instanceof Error ? error.message : '');
    }
  },
};
