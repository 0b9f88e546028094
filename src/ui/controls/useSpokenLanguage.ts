import {useContext, useSyncExternalStore} from 'react';
import {ReactReduxContext} from 'react-redux';
import {DEFAULT_LANGUAGE_CODE} from '../../common/localeTags';
import type {RootState} from '../../core/store/RootState';

const subscribeToNothing = () => () => {};

/** The language of the user's locale. A control that is drawn outside the store speaks the default one. */
export const useSpokenLanguage = () => {
  const store = useContext(ReactReduxContext)?.store;
  return useSyncExternalStore(store?.subscribe ?? subscribeToNothing, () => {
    const state: Partial<RootState> | undefined = store?.getState();
    return state?.localization?.locale.data.languageTag || DEFAULT_LANGUAGE_CODE;
  });
};
