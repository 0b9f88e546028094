import type {StoreReview} from './storeReview.types';

export const storeReview: StoreReview = {ask: () => {}};
