import type {OnBackButton} from './backButton.types';

/** A browser's own back button goes through the navigation's history. */
export const onBackButton: OnBackButton = () => () => {};
