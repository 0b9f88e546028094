import {useEffect} from 'react';
import {manageFirebaseConsent} from '../../analytics/consents';
import {ContentStatusEnum} from '../../common/enums';
import {getCookieBannerData} from '../../content/pages/cookieBanner';
import {selectError} from '../../core/store/errorSlice';
import {useAppDispatch, useAppSelector} from '../../core/store/hooks';
import {useNetworkReturn} from '../../platform/useNetworkReturn';
import {checkAttAndShowCookieBanner, showCookieBanner} from './askForConsent';
import {getConsentsAsCookies} from './consents';
import {syncDeviceInformation, updateDeviceInformation} from './updateDeviceInformation';

/** The choice was made, or mixed with another one, elsewhere. */
const CHANGED_ELSEWHERE: readonly ContentStatusEnum[] = [
  ContentStatusEnum.Changed,
  ContentStatusEnum.Switched,
  ContentStatusEnum.Merged,
];

/** Keeps what the airline knows of this device in step with the app, and asks for consent again when it has to. */
const ConsentManager = ({mayAsk}: {mayAsk: boolean}) => {
  const dispatch = useAppDispatch();
  const {locale} = useAppSelector(({localization}) => localization);
  const {
    isSuccessful,
    error,
    data: device,
  } = useAppSelector(({deviceInformation}) => deviceInformation.consent);
  const {isOnboardingCompleted, permissions, tokens} = useAppSelector(({auth}) => auth);
  const banner = useAppSelector(({kontentAI}) => kontentAI.cookieBanner.data);
  // A refused token would be refused again.
  const mayCall = useAppSelector(selectError) === undefined;
  const {krContents, krContentStatus} = device;
  const {languageCode} = locale.data;
  const isReady = locale.isLocaleSet && locale.isLocalStorageChecked;
  const person = tokens.isLoggedIn ? tokens.signInCount : undefined;

  // biome-ignore lint/correctness/useExhaustiveDependencies: another language has other texts.
  useEffect(() => {
    if (isReady) dispatch(getCookieBannerData());
  }, [isReady, languageCode, dispatch]);

  useEffect(() => {
    manageFirebaseConsent(krContents);
  }, [krContents]);

  // The service says of each person whether it knows them, and puts the device down to who has signed in.
  useEffect(() => {
    if (isReady && mayCall) dispatch(syncDeviceInformation(Boolean(person)));
  }, [isReady, mayCall, person, dispatch]);

  useNetworkReturn(() => {
    if (error !== undefined && mayCall) dispatch(syncDeviceInformation());
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: whatever of it has changed may be missing there.
  useEffect(() => {
    if (mayCall) dispatch(updateDeviceInformation());
  }, [isOnboardingCompleted, languageCode, permissions.notificationStatus, dispatch]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: again once its texts are there, or in another language.
  useEffect(() => {
    if (!mayAsk || !CHANGED_ELSEWHERE.includes(krContentStatus)) return;
    const krConsentsCookies = getConsentsAsCookies(krContents);
    dispatch(showCookieBanner({consentStatus: krContentStatus, krConsentsCookies}));
  }, [mayAsk, banner, krContentStatus, krContents, dispatch]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: who comes from onboarding was asked there.
  useEffect(() => {
    if (mayAsk && isSuccessful && isOnboardingCompleted) dispatch(checkAttAndShowCookieBanner());
  }, [mayAsk, isSuccessful, dispatch]);

  return null;
};

export default ConsentManager;
