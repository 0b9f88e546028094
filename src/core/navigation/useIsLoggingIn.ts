import {useAppSelector} from '../store/hooks';
import {useHasFocus} from './useHasFocus';

/** Whether the screen waits for a log-in. Whoever has gone back to another one does not. */
export const useIsLoggingIn = () =>
  useHasFocus(useAppSelector(({auth}) => auth.tokens.private.withLogin.isLoading));
