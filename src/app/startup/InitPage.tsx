import type {NativeStackScreenProps} from '@react-navigation/native-stack';
import {useEffect, useState} from 'react';
import {View} from 'react-native';
import {getForceUpdateStatus, readDeviceAhead} from '../../account/deviceInformationSlice';
import {sendLanguageToAnalytics} from '../../analytics/sendLanguageToAnalytics';
import {DEFAULT_LANGUAGE_CODE} from '../../common/localeTags';
import {type MAIN_PATHS, SUBROUTED_MAIN_PATHS} from '../../common/routeNames';
import {useIsTimeUp} from '../../common/useIsTimeUp';
import {KontentAICache} from '../../content/access/KontentAICache';
import {getStaticKontentAIModels} from '../../content/pages/getStaticKontentAIModels';
import {askAhead} from '../../content/pages/useTexts';
import type {RootParamList} from '../../core/navigation/RootParamList';
import {useNavigationUtils} from '../../core/navigation/useNavigationUtils';
import {setIsLocalSentStatus} from '../../core/store/authSlice';
import {useAppDispatch, useAppSelector} from '../../core/store/hooks';
import {getLocaleFromDevice} from '../../core/store/localizationSlice';
import {getAllRemoteConfigs} from '../../core/store/remoteConfigSlice';
import {crashReports} from '../../platform/crashReports';
import {firstScreen} from '../../platform/firstScreen';
import {network} from '../../platform/network';
import {whenIdle} from '../../platform/whenIdle';
import {lazyScreen} from '../navigation/lazyScreen';
import {FIRST_TEXTS, loadDestination} from './loadDestination';
import {type Destination, nextStep, ordinaryDestination, type Step} from './nextStep';

const BEFORE_CHECKS: Step[] = ['waitForConfiguration', 'findLocale', 'maintenance'];
/** Every service has a time limit of its own, but a traveller waits for all of them together. */
const LONGEST_WAIT = 8000;

type Props = NativeStackScreenProps<RootParamList, typeof MAIN_PATHS.INIT>;

const OfflinePage = lazyScreen('offline', () => import('../../account/OfflinePage'));

/**
 * Decides where a start leads. It draws nothing, and the splash screen stays until the next page hides it; but
 * without a network there is no next page.
 */
const InitPage = ({route, navigation: {getState}}: Props) => {
  const {pendingState, relativePath} = route.params ?? {};
  const dispatch = useAppDispatch();
  const auth = useAppSelector(state => state.auth);
  const languageTag = useAppSelector(({localization}) => localization.locale.data.languageTag);
  const isLocaleSet = useAppSelector(({localization}) => localization.locale.isLocaleSet);
  const {isRemoteConfigFetched, data: config} = useAppSelector(({remoteConfig}) => remoteConfig);
  // When a link comes into the app, all that a start needs a network for has been done. Its gates still wait for one.
  const isInApp = getState().routes.some(({name}) => name === SUBROUTED_MAIN_PATHS.MAIN);
  const isConnected = network.useIsConnected() !== false || isInApp;
  const isTimeUp = useIsTimeUp(LONGEST_WAIT);
  const hasLink = Boolean(pendingState);
  const step = useAppSelector(state => nextStep(state, {isConnected, hasLink, isTimeUp}));
  // What a start asks has been asked in vain then, so the next one does it.
  const [isStranded, setIsStranded] = useState(false);
  if (step === 'waitForNetwork' && !isStranded) setIsStranded(true);
  const arePassed = !BEFORE_CHECKS.includes(step);
  const navigation = useNavigationUtils();

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, with what is known at the start.
  useEffect(() => {
    dispatch(getForceUpdateStatus());
    dispatch(getAllRemoteConfigs());
    const destination = ordinaryDestination(auth, hasLink);
    loadDestination(destination);
    if (destination === 'home' && auth.tokens.isLoggedIn) dispatch(readDeviceAhead());
    // The first screen does not need these texts, and what it asks for itself would wait behind them.
    firstScreen.then(whenIdle).then(() => dispatch(getStaticKontentAIModels()));
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, as soon as their language is known.
  useEffect(() => {
    const texts = FIRST_TEXTS[ordinaryDestination(auth, hasLink)];
    if (isLocaleSet && texts) dispatch(askAhead(texts));
  }, [isLocaleSet]);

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
    if (!auth.isLocalSent) dispatch(setIsLocalSentStatus());
  }, [arePassed, auth.isLocalSent, dispatch]);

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
    if (isStranded || step === 'waitForNetwork') return;
    if (step === 'waitForConfiguration' || step === 'waitForUpdateCheck') return;
    if (step === 'findLocale') {
      dispatch(getLocaleFromDevice());
      return;
    }
    let isStillDue = true;
    loadDestination(step).then(() => isStillDue && open[step]());
    return () => {
      isStillDue = false;
    };
  }, [step, isStranded, navigation, dispatch, pendingState, relativePath]);

  return isStranded ? <OfflinePage path={relativePath} /> : <View />;
};

export default InitPage;
