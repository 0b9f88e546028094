import {useEffect, useState} from 'react';
import {resetBoardingPassCardArray} from '../checkin/boardingPassSlice';
import {resetCheckInFormDataFromBookingReference} from '../checkin/checkInSlice';
import {DEFAULT_LANGUAGE_CODE} from '../common/localeTags';
import {getTokenErrorsData} from '../content/pages/tokenErrors';
import {useLogIn} from '../core/navigation/useLogIn';
import {useNavigationUtils} from '../core/navigation/useNavigationUtils';
import {HTTPCodes} from '../core/net/httpConstants';
import {TOKEN_TYPE} from '../core/net/tokenTypes';
import {setUserAsGuest} from '../core/store/authSlice';
import {clearError, selectError, type TokenError} from '../core/store/errorSlice';
import {resetCheckInStoredTrip, resetNextBestAction, resetStoredTrip} from '../core/store/featureActions';
import {useAppDispatch, useAppSelector} from '../core/store/hooks';
import {firstScreen} from '../platform/firstScreen';
import {resetMyTripsFromApiWithBookingReferance} from '../trips/myTripsSlice';
import {ErrorGeneralInformationModal} from '../ui/components/GeneralInformationModalTemplates';
import {hideAllSheets} from '../ui/controls/bottomSheets';

const REFUSALS: readonly number[] = [HTTPCodes.UNAUTHORIZED, HTTPCodes.FORBIDDEN];
const DIALOG_DELAY = 1000;
const LOG_IN_TITLE = 'Log In';
/** The same word in all languages of the app, for when their texts are missing. */
const OKAY = 'OK';

/** Gives the refused token whose dialog is due: open sheets close first, and a new refusal starts the wait again. */
const useDueError = (): TokenError | undefined => {
  const error = useAppSelector(selectError);
  const [dueError, setDueError] = useState<TokenError>();
  useEffect(() => {
    if (!error || !REFUSALS.includes(error.code)) return;
    hideAllSheets();
    const timer = setTimeout(() => setDueError(error), DIALOG_DELAY);
    return () => clearTimeout(timer);
  }, [error]);
  return error === dueError ? error : undefined;
};

/** Says what can be done when the backend refuses a token. */
export const GeneralErrorHandler = () => {
  const dispatch = useAppDispatch();
  const error = useDueError();
  const texts = useAppSelector(({kontentAI}) => kontentAI.tokenErrors.data);
  const languageTag = useAppSelector(
    ({localization}) => localization.locale.data.languageTag || DEFAULT_LANGUAGE_CODE,
  );
  const {resetStackToHome} = useNavigationUtils();
  const openLogIn = useLogIn();

  // biome-ignore lint/correctness/useExhaustiveDependencies: another language has other texts.
  useEffect(() => {
    firstScreen.then(() => dispatch(getTokenErrorsData()));
  }, [dispatch, languageTag]);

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
    handleResetAll();
    openLogIn(LOG_IN_TITLE, resetStackToHome);
  };

  if (!error) return null;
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
