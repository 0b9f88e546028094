import {useEffect} from 'react';
import {manageFirebaseConsent} from '../../analytics/consents';
import {ContentStatusEnum} from '../../common/enums';
import {getCookieBannerData} from '../../content/pages/cookieBanner';
import {selectError} from '../../core/store/errorSlice';
import {useAppDispatch, useAppSelector} from '../../core/store/hooks';
import {network} from '../../platform/network';
import {enrollDevice, getDeviceInformation} from '../deviceInformationSlice';
import {checkAttAndShowCookieBanner, showCookieBanner} from './askForConsent';
import {checkLanguageChanged, getConsentsAsCookies} from './consents';
import {shouldUpdateDeviceInformation, updateDeviceInformation} from './updateDeviceInformation';

/** The choice was made, or mixed with another one, elsewhere. */
const CHANGED_ELSEWHERE: readonly ContentStatusEnum[] = [
  ContentStatusEnum.Changed,
  ContentStatusEnum.Switched,
  ContentStatusEnum.Merged,
];

/**
 * Keeps what the airline knows of this device in step with the app, and asks for consent again when it has to.
 * Each effect runs for the changes that it lists and no others; those that are due together run in this order.
 */
const ConsentManager = ({mayAsk}: {mayAsk: boolean}) => {
  const dispatch = useAppDispatch();
  const {locale} = useAppSelector(({localization}) => localization);
  const {consent, isStoredDataFromDeviceLoaded} = useAppSelector(({deviceInformation}) => deviceInformation);
  const {isOnboardingCompleted, isOnboardingCompletedInCurrentSession, tokens} = useAppSelector(
    ({auth}) => auth,
  );
  const banner = useAppSelector(({kontentAI}) => kontentAI.cookieBanner.data);
  // A refused token would be refused again.
  const mayCall = useAppSelector(selectError) === undefined;
  const {isSuccessful, data: device} = consent;
  const {krContents, krContentStatus} = device;
  const isKnown = Boolean(device.appDeviceId);
  const hasFailed = consent.error !== undefined;
  const isConnected = network.useIsConnected();
  const isLocaleKnown = locale.isLocaleSet && locale.isLocalStorageChecked;
  const newLanguage = checkLanguageChanged({
    languageCode: locale.data.languageCode,
    language: device.locale,
  });

  useEffect(() => {
    if (isLocaleKnown) dispatch(getCookieBannerData());
  }, [isLocaleKnown, dispatch]);

  useEffect(() => {
    manageFirebaseConsent(krContents);
  }, [krContents]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once enrolled there is nothing more to read.
  useEffect(() => {
    if (isLocaleKnown && mayCall) dispatch(isKnown ? getDeviceInformation() : enrollDevice());
  }, [isLocaleKnown, mayCall, dispatch]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once more for each network, and not for each failure.
  useEffect(() => {
    if (isConnected && hasFailed && mayCall) dispatch(isKnown ? getDeviceInformation() : enrollDevice());
  }, [isConnected, dispatch]);

  useEffect(() => {
    if (isSuccessful && isOnboardingCompletedInCurrentSession && mayCall) dispatch(updateDeviceInformation());
  }, [isSuccessful, isOnboardingCompletedInCurrentSession, mayCall, dispatch]);

  useEffect(() => {
    if (!isSuccessful || !newLanguage || !mayCall) return;
    dispatch(getCookieBannerData());
    dispatch(updateDeviceInformation());
  }, [newLanguage, isSuccessful, mayCall, dispatch]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: for each sign-in, not for each record.
  useEffect(() => {
    if (!tokens.isLoggedInCurrentSession || !mayCall) return;
    if (!isKnown) {
      // Without its ids home would not learn of the next flight.
      if (hasFailed) dispatch(enrollDevice());
      return;
    }
    dispatch(getDeviceInformation())
      .unwrap()
      .then(
        () => dispatch(updateDeviceInformation({krConsentNotIncluded: true})),
        () => {}, // Without the record there is nothing to change.
      );
  }, [tokens.isLoggedInCurrentSession, mayCall, dispatch]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: for each sign-out, not for each record.
  useEffect(() => {
    if (tokens.isLoggedOutInCurrentSession && mayCall && isKnown) dispatch(getDeviceInformation());
  }, [tokens.isLoggedOutInCurrentSession, mayCall, dispatch]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: again once its texts are there, or in another language.
  useEffect(() => {
    if (!mayAsk || !CHANGED_ELSEWHERE.includes(krContentStatus)) return;
    const krConsentsCookies = getConsentsAsCookies(krContents);
    dispatch(showCookieBanner({consentStatus: krContentStatus, krConsentsCookies}));
  }, [mayAsk, banner, krContentStatus, krContents, dispatch]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: who comes from onboarding was asked there.
  useEffect(() => {
    if (mayAsk && isStoredDataFromDeviceLoaded && isSuccessful && isOnboardingCompleted)
      dispatch(checkAttAndShowCookieBanner());
  }, [mayAsk, isStoredDataFromDeviceLoaded, isSuccessful, dispatch]);

  useEffect(() => {
    const isLaterStart = isOnboardingCompleted && !isOnboardingCompletedInCurrentSession;
    if (isStoredDataFromDeviceLoaded && isSuccessful && isLaterStart && mayCall)
      dispatch(shouldUpdateDeviceInformation());
  }, [
    isStoredDataFromDeviceLoaded,
    isSuccessful,
    isOnboardingCompleted,
    isOnboardingCompletedInCurrentSession,
    mayCall,
    dispatch,
  ]);

  return null;
};

export default ConsentManager;
