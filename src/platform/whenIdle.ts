import type {WhenIdle} from './whenIdle.types';

export const whenIdle: WhenIdle = () => new Promise(resolve => requestIdleCallback(() => resolve()));
