import type {WhenIdle} from './whenIdle.types';

/** Not every browser says when it is idle. */
export const whenIdle: WhenIdle = () =>
  new Promise(resolve => {
    if ('requestIdleCallback' in window) requestIdleCallback(() => resolve());
    else setTimeout(resolve, 200);
  });
