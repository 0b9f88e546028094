import type {NativeStackScreenProps} from '@react-navigation/native-stack';
import {useEffect} from 'react';
import {View} from 'react-native';
import {type ConnectedProps, connect} from 'react-redux';
import {getForceUpdateStatus} from '../../account/deviceInformationSlice';
import {sendLanguageToAnalytics} from '../../analytics/sendLanguageToAnalytics';
import {DEFAULT_LANGUAGE_CODE} from '../../common/localeTags';
import type {MAIN_PATHS} from '../../common/routeNames';
import {KontentAICache} from '../../content/access/KontentAICache';
import {getStaticKontentAIModels} from '../../content/pages/getStaticKontentAIModels';
import type {RootParamList} from '../../core/navigation/RootParamList';
import {useNavigationUtils} from '../../core/navigation/useNavigationUtils';
import {setIsLocalSentStatus} from '../../core/store/authSlice';
import {getLocaleFromDevice} from '../../core/store/localizationSlice';
import type {RootState} from '../../core/store/RootState';
import {getAllRemoteConfigs} from '../../core/store/remoteConfigSlice';
import {crashReports} from '../../platform/crashReports';
import {firstScreen} from '../../platform/firstScreen';
import {network} from '../../platform/network';
import {loadDestination} from './loadDestination';
import {type Destination, nextStep, ordinaryDestination, type Step} from './nextStep';

const BEFORE_CHECKS: Step[] = ['waitForConfiguration', 'findLocale', 'maintenance'];

/** Decides where a start leads. It draws nothing: the splash screen stays until the next page hides it. */
export const InitPage = ({
  route,
  state,
  getStaticKontentAIModels,
  getForceUpdateStatus,
  getAllRemoteConfigs,
  getLocaleFromDevice,
  setIsLocalSentStatus,
}: Props) => {
  const {pendingState, relativePath} = route.params ?? {};
  const isConnected = network.useIsConnected();
  const {auth, localization, remoteConfig} = state;
  const step = nextStep(state, {isConnected, hasLink: Boolean(pendingState)});
  const arePassed = !BEFORE_CHECKS.includes(step);
  const {languageTag} = localization.locale.data;
  const {isRemoteConfigFetched, data: config} = remoteConfig;
  const navigation = useNavigationUtils();

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, with what is known at the start.
  useEffect(() => {
    getForceUpdateStatus();
    getAllRemoteConfigs();
    loadDestination(ordinaryDestination(state.auth, Boolean(pendingState)));
    // The first screen does not need these texts, and its own would wait behind them.
    firstScreen.then(() => getStaticKontentAIModels());
  }, []);

  useEffect(() => {
    sendLanguageToAnalytics(languageTag || DEFAULT_LANGUAGE_CODE);
  }, [languageTag]);

  useEffect(() => {
    if (!isRemoteConfigFetched) return;
    KontentAICache.setDefaultTTL(config.kontentaiCacheDuration);
    KontentAICache.setCacheEnabled(config.kontentaiCacheEnabled);
  }, [isRemoteConfigFetched, config]);

  useEffect(() => {
    if (!arePassed) return;
    crashReports.enable();
    if (!auth.isLocalSent) setIsLocalSentStatus();
  }, [arePassed, auth.isLocalSent, setIsLocalSentStatus]);

  useEffect(() => {
    const open: Record<Destination, () => void> = {
      maintenance: navigation.resetStackToMaintenancePage,
      signIn: navigation.resetStackToAuth,
      optionalUpdate: () => navigation.resetStackToForceUpdate(false),
      forcedUpdate: () => navigation.resetStackToForceUpdate(true),
      onboarding: navigation.resetStackToOnboarding,
      link: () => navigation.handleUniversalLinking(pendingState ?? '', relativePath),
      home: navigation.resetStackToHome,
    };
    if (step === 'waitForConfiguration' || step === 'waitForUpdateCheck') return;
    if (step === 'findLocale') {
      getLocaleFromDevice();
      return;
    }
    let isStillDue = true;
    loadDestination(step).then(() => isStillDue && open[step]());
    return () => {
      isStillDue = false;
    };
  }, [step, navigation, getLocaleFromDevice, pendingState, relativePath]);

  return <View />;
};

const connector = connect(
  ({auth, localization, deviceInformation, remoteConfig}: RootState) => ({
    state: {auth, localization, deviceInformation, remoteConfig},
  }),
  {
    getStaticKontentAIModels,
    getForceUpdateStatus,
    getAllRemoteConfigs,
    getLocaleFromDevice,
    setIsLocalSentStatus,
  },
);
type Props = ConnectedProps<typeof connector> & NativeStackScreenProps<RootParamList, typeof MAIN_PATHS.INIT>;
export default connector(InitPage);
