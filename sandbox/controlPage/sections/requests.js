/*
 * Lists the latest calls to the airline with their token and status, newest first.
 */
import {button, make, table} from '../kit.js';

/**
 * Of 75 requests the oldest 15 are left out.
 */
const SHOWN = 60;

export const requests = {
  title: 'What the airline was asked',
  isWide: true,
  show: ({requests}) => [
    button('Show again', () => undefined),
    table(
      requests
        .slice(-SHOWN)
        .reverse()
        .map(({method, path, tokenKind, status}) => [
          method,
          make('code', {}, path),
          tokenKind ?? '',
          String(status),
        ]),
    ),
  ],
};
