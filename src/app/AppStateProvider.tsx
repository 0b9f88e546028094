import {type PropsWithChildren, useEffect} from 'react';
import {AppState} from 'react-native';
import {usePushNotificationAnalytics} from '../account/messages/usePushNotificationAnalytics';
import {useAuth} from '../account/useAuth';
import {setNotificationPermission} from '../core/store/authSlice';
import {useAppDispatch} from '../core/store/hooks';
import {getAllRemoteConfigs} from '../core/store/remoteConfigSlice';

/** Reads again what may have changed while the app was away. */
export const AppStateProvider = ({children}: PropsWithChildren) => {
  const dispatch = useAppDispatch();
  const {checkNotificationStatus} = useAuth();
  usePushNotificationAnalytics();

  useEffect(() => {
    let last: string = AppState.currentState;
    const subscription = AppState.addEventListener('change', state => {
      if (/inactive|background/.test(last) && state === 'active') {
        dispatch(getAllRemoteConfigs());
        checkNotificationStatus().then(
          status => dispatch(setNotificationPermission(status)),
          () => {}, // The permission stays as it was known.
        );
      }
      last = state;
    });
    return () => subscription.remove();
  }, [dispatch, checkNotificationStatus]);

  return children;
};
