/** The codes are those of the web's geolocation. */
export enum PositionErrorCode {
  UNAVAILABLE = 2,
  TIMEOUT = 3,
}

export class PositionError extends Error {
  constructor(
    readonly code: PositionErrorCode,
    message: string,
  ) {
    super(message);
  }
}
