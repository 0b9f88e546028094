import {useNavigation} from '@react-navigation/native';
import {reportPress} from '../analytics/reportPress';
import {COMPONENT_ID} from '../common/componentIds';
import {BOTTOM_TAB_PATHS, CHECK_IN_PATHS, SUBROUTED_MAIN_PATHS} from '../common/routeNames';
import {useTexts} from '../content/pages/useTexts';
import {goTo} from '../core/navigation/goTo';
import {useIsLoggingIn} from '../core/navigation/useIsLoggingIn';
import {useLogIn} from '../core/navigation/useLogIn';
import {useLostBooking} from '../trips/shared/lookup/useLostBooking';
import {GeneralInformationModalTemplates} from '../ui/components/messages/GeneralInformationModalTemplates';
import {TabPage} from '../ui/components/pages/TabPage';
import {TabHeader} from '../ui/controls/TabHeader';
import type {CheckInFlightDTO} from './convertCheckInFlights';
import {CheckInFlights} from './entry/CheckInFlights';
import {useCheckInPress} from './entry/useCheckInPress';
import {useShownFlights} from './entry/useShownFlights';
import {useShowBoardingPasses} from './shared/useShowBoardingPasses';

const {MAIN, CHECK_IN} = SUBROUTED_MAIN_PATHS;
const {VIEW_BOARDING_PASS} = COMPONENT_ID.checkIn;

const CheckInEntry = () => {
  const navigation = useNavigation();
  const pageTexts = useTexts('checkIn');
  const texts = pageTexts.data;
  const {isLoggedIn, checkInData, isWaiting, load} = useShownFlights();
  const lostBooking = useLostBooking(checkInData.error, texts.searchCheckIn);
  const {checkIn, isCheckInPending, failedModal} = useCheckInPress(texts);
  const showBoardingPasses = useShowBoardingPasses();
  const openLogIn = useLogIn();
  const isLoggingIn = useIsLoggingIn();

  const logIn = () =>
    openLogIn(texts.dialog.loginRequired.primaryButtonText, () =>
      goTo(navigation, MAIN, {screen: BOTTOM_TAB_PATHS.CHECK_IN_ENTRY}),
    );
  const findFlight = () => goTo(navigation, CHECK_IN, {screen: CHECK_IN_PATHS.CHECK_IN_SEARCH});
  const pressBoardingPass = (flight: CheckInFlightDTO) => {
    showBoardingPasses(flight);
    reportPress(VIEW_BOARDING_PASS, VIEW_BOARDING_PASS);
  };

  return (
    <TabPage
      texts={pageTexts}
      isLoading={isWaiting || isCheckInPending || isLoggingIn}
      shouldCoverFullScreen={isLoggingIn}
    >
      <TabHeader
        title={texts.header.checkIn}
        viewTestId="check-in-header-container"
        textTestId="check-in-header-text"
        onIconPress={findFlight}
        iconTestId="check-in-header-plus-button"
        iconAccessibilityLabel={texts.searchCheckIn.title}
      />
      <CheckInFlights
        // Another person begins anew.
        key={String(isLoggedIn)}
        checkInDTO={texts}
        checkInData={checkInData}
        load={load}
        onCheckIn={checkIn}
        onBoardingPass={pressBoardingPass}
        findFlight={findFlight}
        logIn={isLoggedIn ? undefined : logIn}
        lostBooking={lostBooking}
      />
      <GeneralInformationModalTemplates.Error {...failedModal} />
    </TabPage>
  );
};

export default CheckInEntry;
