import type {Reach} from './reach.types';

export const reach: Reach = hitSlop => ({hitSlop});
