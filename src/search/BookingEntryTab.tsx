import BookingEntryPage from './BookingEntryPage';
import {WebBasedBookingWrapper} from './shared/WebBasedBookingWrapper';

/** The search tab: a search ends in the web shop, which the wrapper opens. */
const BookingEntryTab = () => (
  <WebBasedBookingWrapper>
    <BookingEntryPage />
  </WebBasedBookingWrapper>
);

export default BookingEntryTab;
