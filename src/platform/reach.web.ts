import type {Reach} from './reach.types';

/** The styles of the page draw nothing around the control, which a finger hits as well. */
export const reach: Reach = hitSlop => ({
  dataSet: {reach: typeof hitSlop === 'number' ? 'around' : 'upright'},
});
