import {useNavigation} from '@react-navigation/native';
import {CheckInHeader} from '../checkin/shared/CheckInHeader';
import {COMPONENT_ID} from '../common/componentIds';
import {MANAGE_BOOKING_PATHS, SUBROUTED_MAIN_PATHS} from '../common/routeNames';
import {useTexts} from '../content/pages/useTexts';
import {goTo} from '../core/navigation/goTo';
import {Page} from '../ui/components/pages/Page';
import {findBooking} from './findBooking';
import {BookingFormFields} from './shared/lookup/BookingFormFields';

const {SEARCH_CONTINUE, SEARCH_ERROR_OKAY, TRY_AGAIN_ERROR, CANCEL_BUTTON} = COMPONENT_ID.myTrips;

const SearchBooking = () => {
  const navigation = useNavigation();
  const pageTexts = useTexts('bookingOverview');
  const texts = pageTexts.data.searchBooking;
  const {firstButtonLabel: tryAgain, secondButtonLabel: cancel} =
    texts.loadingFailedErrorGeneralInformationModal;
  return (
    <Page
      texts={pageTexts}
      header={<CheckInHeader title={texts.title} testID="booking-search-form-header" />}
    >
      <BookingFormFields
        texts={texts}
        lookup={findBooking}
        showFound={() =>
          goTo(navigation, SUBROUTED_MAIN_PATHS.MANAGE_BOOKING, {
            screen: MANAGE_BOOKING_PATHS.BOOKING_MANUALLY_SHOWN,
          })
        }
        presses={{
          continue: [texts.button, SEARCH_CONTINUE],
          okay: [texts.bookingNotFoundErrorGeneralInformationModal.firstButtonLabel, SEARCH_ERROR_OKAY],
          close: [CANCEL_BUTTON, CANCEL_BUTTON],
          tryAgain: [tryAgain, TRY_AGAIN_ERROR],
          cancel: [cancel, CANCEL_BUTTON],
        }}
        testIDPrefix="booking-search-form"
        calendarTestID="booking-search-form-calendar-item"
      />
    </Page>
  );
};

export default SearchBooking;
