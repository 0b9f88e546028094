import {useCallback} from 'react';
import {DEFAULT_LANGUAGE_CODE} from '../../common/localeTags';
import type {WebViewParams} from '../../core/navigation/RootParamList';
import {useOpenSite} from '../../core/navigation/useOpenSite';
import {getStore} from '../../core/store/connectedStore';
import {checkInFinished} from '../../core/store/featureActions';
import {readOwnFlights} from './useOwnFlights';
import {getCheckInURL, isCheckInSuccessURLMatched} from './webCheckIn';

type WebCheckIn = Pick<WebViewParams, 'title' | 'closeAction'> & {
  /** Called when the site says that somebody has checked in. */
  onFinished: () => void;
};

/** Opens the airline's check-in for a booking, as whoever is signed in, else as the guest of that booking. */
export const useWebCheckIn = () => {
  const openSite = useOpenSite();
  return useCallback(
    (bookingReference: string, {onFinished, ...params}: WebCheckIn) => {
      const {dispatch, getState} = getStore();
      const {languageTag} = getState().localization.locale.data;
      const url = getCheckInURL(languageTag || DEFAULT_LANGUAGE_CODE, bookingReference);
      if (!url) return;
      const onUrlChange = (address: string) => {
        if (!isCheckInSuccessURLMatched(address)) return;
        dispatch(checkInFinished(bookingReference));
        // At the gate, where they are wanted next, there may be no network.
        dispatch(readOwnFlights());
        onFinished();
      };
      openSite({...params, url, onUrlChange});
    },
    [openSite],
  );
};
