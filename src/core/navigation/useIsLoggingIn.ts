import {useAppSelector} from '../store/hooks';
import {useHasFocus} from './useHasFocus';

/** Whether the screen waits for a log-in. Tokens are renewed at any time: elsewhere in the app nobody waits for that. */
export const useIsLoggingIn = () =>
  useHasFocus(useAppSelector(({auth}) => auth.tokens.private.withLogin.isLoading));
