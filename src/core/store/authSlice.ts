import {createSlice, isAnyOf, isAsyncThunkAction, isPending, type PayloadAction} from '@reduxjs/toolkit';
import {
  getAccessTokenByRefreshToken,
  getRefreshTokenByAccessToken,
  manageAccessTokenWithBookingReference,
  manageAccessTokenWithDeviceId,
} from '../net/tokenOperations';
import type {LoginTokens, TokenData} from '../net/tokens';
import {
  resetTokenForPublicDataWithBookingReference,
  resetTokenForPublicDataWithDeviceId,
  resetTokensForPrivateData,
  setIsInitializedAppCheck,
} from './authActions';
import {
  type ATTStatus,
  type CookiePreferences,
  INITIAL_STATE_AUTH_SLICE,
  INITIAL_STATE_AUTH_SLICE_TOKEN_PRIVATE_DATA,
  INITIAL_STATE_AUTH_SLICE_TOKEN_PUBLIC_DATA,
} from './authState';
import {setTripWillBeStored} from './featureActions';
import {SLICE_NAME} from './sliceNames';

export const authSlice = createSlice({
  name: SLICE_NAME.AUTH,
  initialState: INITIAL_STATE_AUTH_SLICE,
  reducers: {
    loadTokensForPrivateData: (
      {tokens},
      {payload}: PayloadAction<{data: LoginTokens; isGuestUser?: boolean}>,
    ) => {
      tokens.isGuestUser = payload.isGuestUser ?? false;
      tokens.private.withLogin.data = payload.data;
      tokens.isLoggedIn = Boolean(payload.data.access.token);
    },
    loadTokensForPublicData: ({tokens}, {payload}: PayloadAction<TokenData>) => {
      tokens.public.withDeviceId.data = payload;
    },
    setUserAsGuest: ({tokens}) => {
      tokens.isGuestUser = true;
    },
    setOnboardingStatus: state => {
      state.isOnboardingCompleted = true;
    },
    setIsLocalSentStatus: state => {
      state.isLocalSent = true;
    },
    setNotificationPermission: ({permissions}, {payload}: PayloadAction<number>) => {
      permissions.notificationStatus = payload;
    },
    setWasRequestedNotificationBefore: ({permissions}, {payload}: PayloadAction<boolean>) => {
      permissions.wasRequestedNotificationBefore = payload;
    },
    setWasBlockedLocationBefore: ({permissions}, {payload}: PayloadAction<boolean>) => {
      permissions.wasBlockedLocationBefore = payload;
    },
    setLocationPermission: ({permissions}, {payload}: PayloadAction<unknown>) => {
      permissions.location = String(payload);
    },
    setCookiesPermission: ({permissions}, {payload}: PayloadAction<CookiePreferences>) => {
      permissions.cookies = payload;
    },
    setIsCookiePreferenceSet: ({permissions}, {payload}: PayloadAction<boolean>) => {
      permissions.isCookiePreferenceSet = payload;
    },
    setATTPermission: ({permissions}, {payload}: PayloadAction<ATTStatus>) => {
      permissions.attPermission = payload;
    },
    setPushNotificationToken: ({tokens}, {payload}: PayloadAction<string>) => {
      tokens.pushNotification = payload;
    },
  },
  extraReducers: builder => {
    const isLoginGiven = isAnyOf(
      getRefreshTokenByAccessToken.fulfilled,
      getAccessTokenByRefreshToken.fulfilled,
    );
    // Whoever is signed in stays so: only a refused renewal signs out, with an action of its own.
    const isLoginMissed = isAnyOf(
      getRefreshTokenByAccessToken.rejected,
      getAccessTokenByRefreshToken.rejected,
    );
    builder
      .addCase(resetTokensForPrivateData, ({tokens}) => {
        tokens.private.withLogin = INITIAL_STATE_AUTH_SLICE_TOKEN_PRIVATE_DATA;
        tokens.public.withBookingReference = INITIAL_STATE_AUTH_SLICE_TOKEN_PUBLIC_DATA;
        tokens.isLoggedIn = false;
      })
      // Also after a log-out, which forgets the choice: who has looked up a booking goes on without an account.
      .addCase(setTripWillBeStored, ({tokens}) => {
        tokens.isGuestUser = true;
      })
      .addCase(resetTokenForPublicDataWithDeviceId, ({tokens}) => {
        tokens.public.withDeviceId = INITIAL_STATE_AUTH_SLICE_TOKEN_PUBLIC_DATA;
      })
      .addCase(resetTokenForPublicDataWithBookingReference, ({tokens}) => {
        tokens.public.withBookingReference = INITIAL_STATE_AUTH_SLICE_TOKEN_PUBLIC_DATA;
      })
      .addCase(setIsInitializedAppCheck, ({tokens}, {payload}) => {
        tokens.isInitializedAppCheck = payload;
      })
      .addCase(getRefreshTokenByAccessToken.fulfilled, ({tokens}) => {
        tokens.signInCount += 1;
      })
      .addCase(manageAccessTokenWithDeviceId.pending, ({tokens}) => {
        tokens.public.withDeviceId.isLoading = true;
      })
      .addCase(manageAccessTokenWithDeviceId.fulfilled, ({tokens}, {payload}) => {
        tokens.public.withDeviceId.isLoading = false;
        tokens.public.withDeviceId.data = payload;
      })
      .addCase(manageAccessTokenWithDeviceId.rejected, ({tokens}) => {
        tokens.public.withDeviceId = INITIAL_STATE_AUTH_SLICE_TOKEN_PUBLIC_DATA;
      })
      .addCase(manageAccessTokenWithBookingReference.pending, ({tokens}) => {
        tokens.public.withBookingReference.isLoading = true;
        tokens.public.withBookingReference.error = undefined;
      })
      .addCase(manageAccessTokenWithBookingReference.fulfilled, ({tokens}, {payload}) => {
        tokens.public.withBookingReference = {...payload, error: undefined, isLoading: false};
      })
      .addCase(manageAccessTokenWithBookingReference.rejected, ({tokens}, {payload}) => {
        tokens.public.withBookingReference = {
          ...INITIAL_STATE_AUTH_SLICE_TOKEN_PUBLIC_DATA,
          error: payload,
        };
      })
      // Nobody waits for a renewal: it comes at any time, and at a gate it may take half a minute.
      .addMatcher(isAsyncThunkAction(getRefreshTokenByAccessToken), ({tokens}, action) => {
        tokens.private.withLogin.isLoading = isPending(action);
      })
      .addMatcher(isLoginGiven, ({tokens}, {payload}) => {
        tokens.private.withLogin.data = payload;
        tokens.isLoggedIn = Boolean(payload.access.token);
      })
      .addMatcher(isLoginMissed, ({tokens}, {payload, error}) => {
        tokens.private.withLogin.error = payload?.message ?? error.message;
      });
  },
});

export const {
  loadTokensForPrivateData,
  loadTokensForPublicData,
  setUserAsGuest,
  setOnboardingStatus,
  setIsLocalSentStatus,
  setNotificationPermission,
  setWasRequestedNotificationBefore,
  setWasBlockedLocationBefore,
  setLocationPermission,
  setCookiesPermission,
  setIsCookiePreferenceSet,
  setATTPermission,
  setPushNotificationToken,
} = authSlice.actions;
export default authSlice.reducer;
