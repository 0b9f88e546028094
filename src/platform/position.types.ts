export type Position = {latitude: number; longitude: number};

/** "denied" can still be asked for, "blocked" only be changed in the phone's settings. */
export type PermissionWord = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';

export type PositionAccess = {
  /** Reads the permission without asking the user. */
  checkPermission: () => Promise<PermissionWord>;
  requestPermission: () => Promise<PermissionWord>;
  /** To within a hundred metres or so, at most a second old. Fails with a `PositionError`. */
  getCurrent: () => Promise<Position>;
};
