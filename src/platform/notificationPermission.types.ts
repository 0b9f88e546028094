import type {PermissionWord} from './position.types';

/** Whether the phone shows the app's push messages. */
export type NotificationPermission = {
  /** Reads the permission without asking the user. */
  check: () => Promise<PermissionWord>;
  /** For messages with sound and badge. */
  request: () => Promise<PermissionWord>;
};
