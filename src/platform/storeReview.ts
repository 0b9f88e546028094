import {isAvailableAsync, requestReview} from 'expo-store-review';
import type {StoreReview} from './storeReview.types';

const ask = async () => {
  if (await isAvailableAsync()) await requestReview();
};

export const storeReview: StoreReview = {
  // Nobody misses the question.
  ask: () => void ask().catch(() => {}),
};
