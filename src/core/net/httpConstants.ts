export const HTTPCodes = {
  SUCCESS: 200,
  CREATED: 201,
  NO_CONTENT: 204,
  /** What the lookup of a booking answers to data that fit none. */
  WRONG_CREDENTIALS: 400,
  /** Also the status of a call that got no answer. */
  BAD_REQUEST: 400,
  UNAUTHORIZED: 401,
  FORBIDDEN: 403,
  NOT_FOUND: 404,
  TOO_MANY_REQUESTS: 429,
  SERVER_ERROR: 500,
} as const;

/** @public Part of the vocabulary of the backend. */
export const HTTPMethods = {
  GET: 'GET',
  POST: 'POST',
  PUT: 'PUT',
  DELETE: 'DELETE',
  PATCH: 'PATCH',
} as const;

export const HTTPHeaders = {
  CONTENT_TYPE: 'Content-Type',
  AUTHORIZATION: 'Authorization',
  X_START_CHANNEL: 'X-Start-Channel',
  ACCEPT: 'Accept',
} as const;

export const HTTPContentTypes = {
  APPLICATION_JSON: 'application/json',
  APPLICATION_FORM_URLENCODED: 'application/x-www-form-urlencoded',
  KORBELUND_MOBILE_APP: 'korbelund-mobile-app',
} as const;
