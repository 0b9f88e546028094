import {contentRecord, image, linked, required} from '../elements/contentRecord';
import {generalDialog} from '../elements/generalItems';
import {pageOperation} from './contentOperation';

export const bookingConfirmation = contentRecord({
  imageUrl: image('confirmation_image', {width: 520, height: 500}),
  dialog: required(linked('confirmation_booking_confirmation', generalDialog)),
});
export const INITIAL_BOOKING_CONFIRMATION_DTO = bookingConfirmation.initial;
export const getBookingConfirmationData = pageOperation(
  'getBookingConfirmationData',
  'bookingConfirmationKontentAIRepository',
  bookingConfirmation,
);
