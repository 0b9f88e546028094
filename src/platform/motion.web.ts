import type {GetGlideTime} from './motion.types';

export const getGlideTime: GetGlideTime = wantedTime =>
  matchMedia('(prefers-reduced-motion: reduce)').matches ? 0 : wantedTime;
