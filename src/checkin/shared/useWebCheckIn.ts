import {StackActions} from '@react-navigation/native';
import {useCallback} from 'react';
import {DEFAULT_LANGUAGE_CODE} from '../../common/localeTags';
import {MAIN_PATHS} from '../../common/routeNames';
import type {WebViewParams} from '../../core/navigation/RootParamList';
import {useRootNavigation} from '../../core/navigation/useRootNavigation';
import {HTTPHeaders} from '../../core/net/httpConstants';
import {getAccessToken} from '../../core/net/tokenAccess';
import {getStore} from '../../core/store/connectedStore';
import {flightsChanged} from '../../core/store/featureActions';
import {getCheckInURL, isCheckInSuccessURLMatched} from './webCheckIn';

type WebCheckIn = Pick<WebViewParams, 'title' | 'closeAction'> & {
  /** Called when the site says that somebody has checked in. */
  onFinished: () => void;
};

/** Opens the airline's check-in for a booking, as whoever is signed in, else as the guest of that booking. */
export const useWebCheckIn = () => {
  const navigation = useRootNavigation();
  return useCallback(
    async (bookingReference: string, {onFinished, ...params}: WebCheckIn) => {
      const {languageTag} = getStore().getState().localization.locale.data;
      const url = getCheckInURL(languageTag || DEFAULT_LANGUAGE_CODE, bookingReference);
      if (!url) return;
      const opener = navigation.getCurrentRoute()?.key;
      const token = await getAccessToken();
      // Whoever pressed twice has it already, and who went on to something else wants it no more.
      if (navigation.getCurrentRoute()?.key !== opener) return;
      const onUrlChange = (address: string) => {
        if (!isCheckInSuccessURLMatched(address)) return;
        getStore().dispatch(flightsChanged());
        onFinished();
      };
      const header = token ? {[HTTPHeaders.AUTHORIZATION]: `Bearer ${token}`} : undefined;
      // Always a new browser: the one of an earlier check-in may still lie below, at its last page.
      navigation.dispatch(StackActions.push(MAIN_PATHS.WEB_VIEW, {...params, url, header, onUrlChange}));
    },
    [navigation],
  );
};
