import type {PermissionWord} from './position.types';

/** Whether the user lets apps follow them across other apps and sites. Only iOS knows this question. */
export type Tracking = {
  checkPermission: () => Promise<PermissionWord>;
  /** Asks the user, once for the life of the app, and gives the answer. */
  requestPermission: () => Promise<PermissionWord>;
};
