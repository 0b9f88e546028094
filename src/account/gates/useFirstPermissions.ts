import {useEffect, useState} from 'react';
import {PUSH_NOTIFICATION_ACTION, PUSH_NOTIFICATION_CONSENT} from '../../analytics/eventValues';
import {useAnalyticsEvents} from '../../analytics/useAnalyticsEvents';
import {NotificationPermissionStatus} from '../../common/notificationPermission';
import {
  setLocationPermission,
  setNotificationPermission,
  setWasBlockedLocationBefore,
  setWasRequestedNotificationBefore,
} from '../../core/store/authSlice';
import {LOCATION_PERMISSION_RESPONSES} from '../../core/store/authState';
import {useAppDispatch, useAppSelector} from '../../core/store/hooks';
import {getApiLevel} from '../../platform/apiLevel';
import {openSystemSettings} from '../../platform/systemSettings';
import {useAuth} from '../useAuth';

const {GRANTED, DENIED} = NotificationPermissionStatus;

/** Who is not asked by the phone any more can still change their mind in its settings. */
const openSettings = () => openSystemSettings().catch(() => {});

/** These say "denied" also when the user has refused, and have no question of their own. */
const hasSettingsOnly = () => getApiLevel() >= 30 && getApiLevel() <= 32;

/** What the welcome asks the phone for: the position and notifications. */
export const useFirstPermissions = () => {
  const dispatch = useAppDispatch();
  const auth = useAuth();
  const {pushNotificationEvent} = useAnalyticsEvents();
  const {wasBlockedLocationBefore, wasRequestedNotificationBefore} = useAppSelector(
    ({auth}) => auth.permissions,
  );
  /** As it was at the beginning. */
  const [notificationStatus, setNotificationStatus] = useState<NotificationPermissionStatus>();

  useEffect(() => {
    auth.checkNotificationStatus().then(
      status => {
        setNotificationStatus(status);
        dispatch(setNotificationPermission(status));
      },
      () => {}, // Then the traveller is asked.
    );
    auth.checkLocationStatus().then(
      status =>
        status === LOCATION_PERMISSION_RESPONSES.GRANTED && dispatch(setWasBlockedLocationBefore(false)),
      () => {},
    );
  }, [auth, dispatch]);

  return {
    areNotificationsAllowed: notificationStatus === GRANTED,
    askForPosition: async () => {
      const answer = await auth.requestLocationPermission();
      dispatch(setLocationPermission(answer));
      if (answer !== LOCATION_PERMISSION_RESPONSES.BLOCKED) return;
      if (wasBlockedLocationBefore) await openSettings();
      else dispatch(setWasBlockedLocationBefore(true));
    },
    /** Fails when the phone could not ask. */
    askForNotifications: async () => {
      if ((hasSettingsOnly() && notificationStatus === DENIED) || wasRequestedNotificationBefore)
        return openSettings();
      const status = await auth.requestNotificationPermission();
      dispatch(setNotificationPermission(status));
      dispatch(setWasRequestedNotificationBefore(true));
      pushNotificationEvent({
        action: PUSH_NOTIFICATION_ACTION.CONSENT,
        consent:
          status === GRANTED ? PUSH_NOTIFICATION_CONSENT.ALLOW : PUSH_NOTIFICATION_CONSENT.DO_NOT_ALLOW,
      });
    },
  };
};
