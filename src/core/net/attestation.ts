import {EnvironmentKey, EnvironmentType, getEnvironment, getEnvironmentValue} from '../../common/environment';
import {appCheck} from '../../platform/appCheck';
import {setIsInitializedAppCheck} from '../store/authActions';
import {getStore} from '../store/connectedStore';

const initializeAppCheckWithConfiguration = async () => {
  const environment = getEnvironment();
  if (!environment) return;
  const isProduction = environment === EnvironmentType.PRODUCTION;
  await appCheck.initialize({
    android: {
      provider: isProduction ? 'playIntegrity' : 'debug',
      debugToken: getEnvironmentValue(EnvironmentKey.FIREBASE_ANDROID_DEBUG_TOKEN),
    },
    apple: {
      provider: isProduction ? 'appAttestWithDeviceCheckFallback' : 'debug',
      debugToken: getEnvironmentValue(EnvironmentKey.FIREBASE_IOS_DEBUG_TOKEN),
    },
  });
};

/** Whatever goes wrong here, the app has no proof then, and the next demand for one tries all of it again. */
export const getAttestationTokenRaw = async (isFresh = false): Promise<string | undefined> => {
  if (!getEnvironment()) return undefined;
  const {getState, dispatch} = getStore();
  try {
    if (!getState().auth.tokens.isInitializedAppCheck) {
      await initializeAppCheckWithConfiguration();
      dispatch(setIsInitializedAppCheck(true));
    }
    return (await appCheck.getToken(isFresh)) || undefined;
  } catch {
    return undefined;
  }
};
