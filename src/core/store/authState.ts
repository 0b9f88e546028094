import {EMPTY_STRING} from '../../common/general';
import {
  type AccessTokenWithBookingReferenceRequest,
  INITIAL_STATE_ACCESS_TOKEN_WITH_BOOKING_REFERENCE_REQUEST,
  INITIAL_STATE_AUTH_SLICE_TOKEN_DATA,
  type LoginTokens,
  type TokenData,
} from '../net/tokens';

export const LOCATION_PERMISSION_RESPONSES = {
  BLOCKED: 'blocked',
  GRANTED: 'granted',
  DENIED: 'denied',
} as const;

export enum ATTStatus {
  UNAVAILABLE = 'unavailable',
  DENIED = 'denied',
  AUTHORIZED = 'authorized',
  NOT_DETERMINED = 'not_determined',
}

export type CookiePreferences = {preferences: boolean; statistics: boolean; marketing: boolean};

type PrivateTokenState = {data: LoginTokens; error?: string; isLoading: boolean};
type PublicTokenState = {
  data: TokenData;
  /** The booking that the token is for. */
  payload: AccessTokenWithBookingReferenceRequest;
  error?: {status: number};
  isLoading: boolean;
};

export type AuthState = {
  tokens: {
    private: {withLogin: PrivateTokenState};
    public: {withDeviceId: PublicTokenState; withBookingReference: PublicTokenState};
    pushNotification?: string;
    isGuestUser: boolean;
    isLoggedIn: boolean;
    isInitializedAppCheck: boolean;
    /** Tells the calls of one person from those of the next. */
    signInCount: number;
  };
  permissions: {
    /** A `NotificationPermissionStatus`. */
    notificationStatus?: number;
    wasRequestedNotificationBefore: boolean;
    wasBlockedLocationBefore: boolean;
    location: string;
    isCookiePreferenceSet: boolean;
    cookies: CookiePreferences;
    attPermission: ATTStatus;
  };
  isOnboardingCompleted: boolean;
  isLocalSent: boolean;
};

export const INITIAL_STATE_AUTH_SLICE_TOKEN_PRIVATE_DATA: PrivateTokenState = {
  data: {access: INITIAL_STATE_AUTH_SLICE_TOKEN_DATA, refresh: INITIAL_STATE_AUTH_SLICE_TOKEN_DATA},
  error: undefined,
  isLoading: false,
};

export const INITIAL_STATE_AUTH_SLICE_TOKEN_PUBLIC_DATA: PublicTokenState = {
  data: INITIAL_STATE_AUTH_SLICE_TOKEN_DATA,
  payload: INITIAL_STATE_ACCESS_TOKEN_WITH_BOOKING_REFERENCE_REQUEST,
  error: undefined,
  isLoading: false,
};

export const INITIAL_STATE_AUTH_SLICE: AuthState = {
  tokens: {
    private: {withLogin: INITIAL_STATE_AUTH_SLICE_TOKEN_PRIVATE_DATA},
    public: {
      withDeviceId: INITIAL_STATE_AUTH_SLICE_TOKEN_PUBLIC_DATA,
      withBookingReference: INITIAL_STATE_AUTH_SLICE_TOKEN_PUBLIC_DATA,
    },
    pushNotification: undefined,
    isGuestUser: false,
    isLoggedIn: false,
    isInitializedAppCheck: false,
    signInCount: 0,
  },
  permissions: {
    notificationStatus: undefined,
    wasRequestedNotificationBefore: false,
    wasBlockedLocationBefore: false,
    location: EMPTY_STRING,
    isCookiePreferenceSet: false,
    cookies: {preferences: true, statistics: false, marketing: false},
    attPermission: ATTStatus.NOT_DETERMINED,
  },
  isOnboardingCompleted: false,
  isLocalSent: false,
};
