import {useNavigation} from '@react-navigation/native';
import {useCallback} from 'react';
import {DEFAULT_LANGUAGE_CODE} from '../../common/localeTags';
import {MAIN_PATHS} from '../../common/routeNames';
import {getLogInCode, getLogInUrl} from '../net/logInPage';
import {getRefreshTokenByAccessToken} from '../net/tokenOperations';
import {useAppDispatch, useAppSelector} from '../store/hooks';
import {goTo} from './goTo';

/**
 * Every way to sign in: opens the log-in page in the app's browser under a title, and trades the code that
 * it hands over. `leave` moves on from the browser then, to a page where `isWaiting` tells whether somebody is
 * still there. Gives the address of the log-in page.
 */
export const useLogIn = () => {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const languageTag = useAppSelector(({localization}) => localization.locale.data.languageTag);
  return useCallback(
    (title: string, leave: () => void, isWaiting = navigation.isFocused) => {
      const open = (isLost = false) => {
        // A code can be traded once: a second try fails, and that signs out.
        let isTaken = false;
        const onUrlChange = async (url: string) => {
          const code = getLogInCode(url);
          if (!code || isTaken) return;
          isTaken = true;
          leave();
          const {meta} = await dispatch(getRefreshTokenByAccessToken(code));
          // Who waits to be signed in reads that it has failed. Who has gone elsewhere stays there.
          if (meta.requestStatus === 'rejected' && isWaiting()) open(true);
        };
        const url = getLogInUrl(languageTag || DEFAULT_LANGUAGE_CODE);
        goTo(navigation, MAIN_PATHS.WEB_VIEW, {url, title, onUrlChange, isLost});
        return url;
      };
      return open();
    },
    [navigation, dispatch, languageTag],
  );
};
