import {StackActions, useNavigation} from '@react-navigation/native';
import {useCallback} from 'react';
import {MAIN_PATHS} from '../../common/routeNames';
import {HTTPHeaders} from '../net/httpConstants';
import {getAccessToken} from '../net/tokenAccess';
import type {WebViewParams} from './RootParamList';

/** Empty for a stranger, and none when nobody could say who is there. */
export const getSiteHeader = () =>
  getAccessToken().then(
    (token): Record<string, string> => (token ? {[HTTPHeaders.AUTHORIZATION]: `Bearer ${token}`} : {}),
    () => undefined,
  );

/** Opens a page of the airline's site, which is told who is there unless it need not know. */
export const useOpenSite = () => {
  const navigation = useNavigation();
  return useCallback(
    (page: Omit<WebViewParams, 'header'>, isNamed = true) => {
      // Who has gone on to something else wants the page no more, and who pressed twice has it.
      if (!navigation.isFocused()) return;
      const header = isNamed ? getSiteHeader() : undefined;
      // Always a new browser: that of an earlier check-in may still lie below, at its last page.
      navigation.dispatch(StackActions.push(MAIN_PATHS.WEB_VIEW, {...page, header}));
    },
    [navigation],
  );
};
