import BookingEntryPage from './BookingEntryPage';
import {WebBasedBookingWrapper} from './WebBasedBookingWrapper';

/** The search tab: a search ends in the web shop, which the wrapper opens. */
const BookingEntryTab = () => (
  <WebBasedBookingWrapper>
    <BookingEntryPage />
  </WebBasedBookingWrapper>
);

export default BookingEntryTab;
