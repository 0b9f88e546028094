import {askPlayedUser, getPlayedDevice} from './browser/playedDevice';
import type {PositionAccess} from './position.types';
import {PositionError, PositionErrorCode} from './positionError';

export const position: PositionAccess = {
  checkPermission: async () => getPlayedDevice().locationPermission,
  requestPermission: () => askPlayedUser('locationPermission'),
  getCurrent: async () => {
    const {position} = getPlayedDevice();
    if (!position) throw new PositionError(PositionErrorCode.UNAVAILABLE, 'The position is not known');
    return position;
  },
};
