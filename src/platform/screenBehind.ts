import type {HoldScreenBehind} from './screenBehind.types';

/** A phone's own windows do that. */
export const holdScreenBehind: HoldScreenBehind = () => () => {};
