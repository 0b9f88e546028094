import {useNavigation} from '@react-navigation/native';
import {COMPONENT_ID} from '../common/componentIds';
import {BOTTOM_TAB_PATHS, CHECK_IN_PATHS, SUBROUTED_MAIN_PATHS} from '../common/routeNames';
import {useTexts} from '../content/pages/useTexts';
import {goTo} from '../core/navigation/goTo';
import {getStore} from '../core/store/connectedStore';
import {BookingFormFields} from '../trips/shared/lookup/BookingFormFields';
import {Page} from '../ui/components/pages/Page';
import {findFlights} from './findFlights';
import {CheckInHeader} from './shared/CheckInHeader';

const {MAIN, CHECK_IN} = SUBROUTED_MAIN_PATHS;
const {CONTINUE_BUTTON, CANCEL_BUTTON} = COMPONENT_ID.checkIn;

const CheckInSearch = () => {
  const navigation = useNavigation();
  const pageTexts = useTexts('checkIn');
  const {searchCheckIn, dialog} = pageTexts.data;
  const showFound = () => {
    const {checkInOpenData, upcomingData} = getStore().getState().checkIn.checkInWithBookingReferance;
    // The check-in is over, and the tab has the boarding pass.
    if (checkInOpenData.length + upcomingData.length === 0)
      goTo(navigation, MAIN, {screen: BOTTOM_TAB_PATHS.CHECK_IN_ENTRY});
    else goTo(navigation, CHECK_IN, {screen: CHECK_IN_PATHS.CHECK_IN_MANUALLY_SHOWN});
  };
  return (
    <Page texts={pageTexts} header={<CheckInHeader title={searchCheckIn.title} />}>
      <BookingFormFields
        texts={searchCheckIn}
        loadingFailedRecord={dialog.loadingFailed}
        lookup={findFlights}
        showFound={showFound}
        presses={{
          continue: [CONTINUE_BUTTON, CONTINUE_BUTTON],
          cancel: [CANCEL_BUTTON, CANCEL_BUTTON],
        }}
        hasToolTip
        testIDPrefix="check-in-form"
      />
    </Page>
  );
};

export default CheckInSearch;
