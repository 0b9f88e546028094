import {useEffect, useState} from 'react';
import {resetBoardingPassCardArray} from '../checkin/boardingPassSlice';
import {resetCheckInFormDataFromBookingReference} from '../checkin/checkInSlice';
import {DEFAULT_LANGUAGE_CODE} from '../common/localeTags';
import {BOTTOM_TAB_PATHS, GATES, MAIN_PATHS, SUBROUTED_MAIN_PATHS} from '../common/routeNames';
import {getTokenErrorsData} from '../content/pages/tokenErrors';
import {useLogIn} from '../core/navigation/useLogIn';
import {useNavigationUtils} from '../core/navigation/useNavigationUtils';
import {useRootNavigation} from '../core/navigation/useRootNavigation';
import {TOKEN_TYPE} from '../core/net/tokenTypes';
import {setUserAsGuest} from '../core/store/authSlice';
import {clearError, selectError, type TokenError} from '../core/store/errorSlice';
import {resetCheckInStoredTrip, resetNextBestAction, resetStoredTrip} from '../core/store/featureActions';
import {useAppDispatch, useAppSelector} from '../core/store/hooks';
import {firstScreen} from '../platform/firstScreen';
import {network} from '../platform/network';
import {resetMyTripsFromApiWithBookingReferance} from '../trips/myTripsSlice';
import {ErrorGeneralInformationModal} from '../ui/components/messages/GeneralInformationModalTemplates';
import {hideAllSheets} from '../ui/controls/windows/bottomSheets';

const DIALOG_DELAY = 1000;
const LOG_IN_TITLE = 'Log In';
/** The same word in all languages of the app, for when their texts are missing. */
const OKAY = 'OK';

/** Until its tabs are drawn it goes by the name of them all. */
const HOME: readonly string[] = [BOTTOM_TAB_PATHS.HOME, SUBROUTED_MAIN_PATHS.MAIN];

/** The buttons of the dialogs lead into the app, and past whatever stands before it. */
const isInApp = (route?: string) =>
  route !== undefined && route !== MAIN_PATHS.INIT && !GATES.includes(route);

/** Gives the texts of the dialogs, and whether they are there or cannot be had. */
const useTexts = (error?: TokenError) => {
  const dispatch = useAppDispatch();
  const {data: texts, isLoading, error: failure} = useAppSelector(({kontentAI}) => kontentAI.tokenErrors);
  const languageTag = useAppSelector(
    ({localization}) => localization.locale.data.languageTag || DEFAULT_LANGUAGE_CODE,
  );
  const [isAsked, setIsAsked] = useState(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another language has other texts.
  useEffect(() => {
    firstScreen.then(() => {
      dispatch(getTokenErrorsData());
      setIsAsked(true);
    });
  }, [dispatch, languageTag]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once more for each refusal, not for each failure.
  useEffect(() => {
    if (error && failure) dispatch(getTokenErrorsData());
  }, [dispatch, error]);

  return {texts, areSettled: isAsked && !isLoading};
};

/** Whether the dialog of a refused token is due: open sheets close first, and a new refusal starts the wait again. */
const useIsDue = (error: TokenError | undefined, mayShow: boolean) => {
  const [dueError, setDueError] = useState<TokenError>();
  useEffect(() => {
    if (error) hideAllSheets();
  }, [error]);
  useEffect(() => {
    if (!error || !mayShow) return;
    const timer = setTimeout(() => setDueError(error), DIALOG_DELAY);
    return () => clearTimeout(timer);
  }, [error, mayShow]);
  return error !== undefined && error === dueError;
};

/** Says what can be done when the backend refuses a token, as soon as the start has led into the app. */
export const GeneralErrorHandler = ({currentRoute}: {currentRoute?: string}) => {
  const dispatch = useAppDispatch();
  const error = useAppSelector(selectError);
  const {texts, areSettled} = useTexts(error);
  const isConnected = network.useIsConnected() !== false;
  const isInside = isInApp(currentRoute) && isConnected;
  const isDue = useIsDue(error, isInside && areSettled);
  const navigation = useRootNavigation();
  const {resetStackToHome} = useNavigationUtils();
  const openLogIn = useLogIn();

  const handleResetAll = () => {
    dispatch(clearError());
    dispatch(resetStoredTrip());
    dispatch(resetCheckInStoredTrip());
    dispatch(resetBoardingPassCardArray());
    dispatch(resetCheckInFormDataFromBookingReference());
    dispatch(resetMyTripsFromApiWithBookingReferance());
    dispatch(resetNextBestAction());
  };
  const goHome = () => {
    handleResetAll();
    resetStackToHome();
  };
  const handleContinueAsGuest = () => {
    dispatch(setUserAsGuest());
    goHome();
  };
  const handleLogIn = () => {
    // The page of before has lost its booking: who closes the log-in page could only try it again and again.
    goHome();
    const isHome = () => HOME.includes(navigation.getCurrentRoute()?.name ?? '');
    openLogIn(LOG_IN_TITLE, resetStackToHome, isHome);
  };

  if (!error || !isDue || !isInside) return null;
  if (error.tokenType === TOKEN_TYPE.DEVICE)
    return (
      <ErrorGeneralInformationModal
        isVisible
        isFullPage
        isCloseable={false}
        title={texts.deviceErrorTitle}
        description={texts.deviceErrorText}
      />
    );
  const signedOutDialog = error.tokenType === TOKEN_TYPE.ACCESS ? texts.b2cErrorDialog : texts.bblErrorDialog;
  const dialog = error.isPaymentError ? texts.generalErrorDialog : signedOutDialog;
  const isReadable = Boolean(dialog.primaryButtonText);
  return (
    <ErrorGeneralInformationModal
      isVisible
      isCloseable={!isReadable}
      handleClose={goHome}
      title={dialog.title}
      description={dialog.text}
      firstButtonLabel={dialog.primaryButtonText || OKAY}
      onFirstButtonPress={isReadable && !error.isPaymentError ? handleLogIn : goHome}
      tertiaryButtonLabel={error.isPaymentError ? undefined : dialog.secondaryButtonText}
      onTertiaryButtonPress={handleContinueAsGuest}
    />
  );
};
