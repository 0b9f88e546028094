import {act} from '@testing-library/react';

/** The traveller sees the app, or another one. */
export const show = (visibilityState: 'hidden' | 'visible') => {
  Object.defineProperty(document, 'visibilityState', {value: visibilityState, configurable: true});
  act(() => void document.dispatchEvent(new Event('visibilitychange')));
};

/** To the app, after however long. */
export const comeBack = () => {
  show('hidden');
  show('visible');
};
