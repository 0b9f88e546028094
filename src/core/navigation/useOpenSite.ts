import {StackActions, useNavigation} from '@react-navigation/native';
import {useCallback} from 'react';
import {MAIN_PATHS} from '../../common/routeNames';
import {HTTPHeaders} from '../net/httpConstants';
import {getAccessToken} from '../net/tokenAccess';
import type {WebViewParams} from './RootParamList';

/**
 * Opens a page of the airline's site, which is told who is there unless it need not know. Their token may have to be
 * renewed first: who has gone on to something else by then wants the page no more, and who pressed twice has it.
 */
export const useOpenSite = () => {
  const navigation = useNavigation();
  return useCallback(
    async (page: Omit<WebViewParams, 'header'>, isNamed = true) => {
      const token = isNamed ? await getAccessToken() : undefined;
      if (!navigation.isFocused()) return;
      const header = token ? {[HTTPHeaders.AUTHORIZATION]: `Bearer ${token}`} : undefined;
      // Always a new browser: that of an earlier check-in may still lie below, at its last page.
      navigation.dispatch(StackActions.push(MAIN_PATHS.WEB_VIEW, {...page, header}));
    },
    [navigation],
  );
};
