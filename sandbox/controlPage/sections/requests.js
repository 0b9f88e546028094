import {button, make, resetWorld, table} from '../kit.js';

const SHOWN = 60;

export const requests = {
  title: 'What the airline was asked',
  isWide: true,
  show: ({requests}) => [
    button('Show again', () => undefined),
    button('Forget everything', resetWorld),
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
