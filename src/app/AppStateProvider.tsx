import type {PropsWithChildren} from 'react';
import {usePushNotificationAnalytics} from '../account/messages/usePushNotificationAnalytics';
import {useAuth} from '../account/useAuth';
import {setNotificationPermission} from '../core/store/authSlice';
import {useAppDispatch} from '../core/store/hooks';
import {getAllRemoteConfigs} from '../core/store/remoteConfigSlice';
import {useAppReturn} from '../platform/useAppReturn';

/** Reads again what may have changed while the app was away, whichever screen is shown. */
export const AppStateProvider = ({children}: PropsWithChildren) => {
  const dispatch = useAppDispatch();
  const {checkNotificationStatus} = useAuth();
  usePushNotificationAnalytics();

  useAppReturn(() => {
    dispatch(getAllRemoteConfigs());
    checkNotificationStatus().then(
      status => dispatch(setNotificationPermission(status)),
      () => {}, // The permission stays as it was known.
    );
  });

  return children;
};
