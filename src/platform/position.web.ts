import {getPlayedDevice} from './browser/playedDevice';
import type {PositionAccess} from './position.types';
import {PositionError, PositionErrorCode} from './positionError';

const readPermission = async () => getPlayedDevice().locationPermission;

export const position: PositionAccess = {
  checkPermission: readPermission,
  requestPermission: readPermission,
  getCurrent: async () => {
    const {position} = getPlayedDevice();
    if (!position) throw new PositionError(PositionErrorCode.UNAVAILABLE, 'The position is not known');
    return position;
  },
};
