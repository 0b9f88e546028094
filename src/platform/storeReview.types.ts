export type StoreReview = {
  /** Lets the phone ask the traveller what they think of the app. It decides itself whether it does. */
  ask: () => void;
};
