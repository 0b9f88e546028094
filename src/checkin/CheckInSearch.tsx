import {useNavigation} from '@react-navigation/native';
import {COMPONENT_ID} from '../common/componentIds';
import {CHECK_IN_PATHS, SUBROUTED_MAIN_PATHS} from '../common/routeNames';
import {useTexts} from '../content/pages/useTexts';
import {goTo} from '../core/navigation/goTo';
import {BookingFormFields} from '../trips/shared/lookup/BookingFormFields';
import {Page} from '../ui/components/pages/Page';
import {findFlights} from './findFlights';
import {CheckInHeader} from './shared/CheckInHeader';

const {CONTINUE_BUTTON, CANCEL_BUTTON} = COMPONENT_ID.checkIn;

const CheckInSearch = () => {
  const navigation = useNavigation();
  const pageTexts = useTexts('checkIn');
  const {searchCheckIn, dialog} = pageTexts.data;
  return (
    <Page texts={pageTexts} header={<CheckInHeader title={searchCheckIn.title} />}>
      <BookingFormFields
        texts={searchCheckIn}
        loadingFailedRecord={dialog.loadingFailed}
        lookup={findFlights}
        showFound={() =>
          goTo(navigation, SUBROUTED_MAIN_PATHS.CHECK_IN, {screen: CHECK_IN_PATHS.CHECK_IN_MANUALLY_SHOWN})
        }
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
