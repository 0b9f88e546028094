import type {HasNativeDriver} from './animationDriver.types';

export const hasNativeDriver: HasNativeDriver = false;
