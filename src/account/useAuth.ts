import {EMPTY_STRING} from '../common/general';
import {convertNotificationStatusToEnum} from '../common/notificationPermission';
import {getLogInUrl, TARGET_URL_PREFIX} from '../core/net/logInPage';
import {notificationPermission} from '../platform/notificationPermission';
import {position} from '../platform/position';

const auth = {
  getLogInUrl,
  TARGET_URL_PREFIX,
  /** The phone's word, or the empty text when it could not be asked. */
  requestLocationPermission: (): Promise<string> => position.requestPermission().catch(() => EMPTY_STRING),
  checkLocationStatus: (): Promise<string> => position.checkPermission(),
  requestNotificationPermission: async () =>
    convertNotificationStatusToEnum(await notificationPermission.request()),
  checkNotificationStatus: async () => convertNotificationStatusToEnum(await notificationPermission.check()),
};

/** The log-in page and the permissions of the first start. Always the same record. */
export const useAuth = () => auth;
