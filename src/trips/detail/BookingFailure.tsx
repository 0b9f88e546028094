import type {ComponentProps} from 'react';
import {useTexts} from '../../content/pages/useTexts';
import {HTTPCodes} from '../../core/net/httpConstants';
import {useAppSelector} from '../../core/store/hooks';
import type {SessionDTO} from '../../shopping/shoppingSlice';
import {StateBannerTemplates} from '../../ui/components/messages/StateBannerTemplates';

const ANSWERS_FOR_NONE: readonly unknown[] = [HTTPCodes.NOT_FOUND, HTTPCodes.FORBIDDEN];

/** All of them have been cancelled. */
export const hasNoFlights = ({sessionId, outboundFlight}: Partial<SessionDTO>) =>
  Boolean(sessionId) && !outboundFlight;

/**
 * In the place of a booking that did not load. A message may name one that is gone, or somebody else's, and neither
 * comes with another try.
 */
export const BookingFailure = (props: ComponentProps<typeof StateBannerTemplates.SecondaryError>) => {
  const {bookingNotFound} = useTexts('bookingOverview').data.searchBooking.dialog;
  const {data, error} = useAppSelector(({shopping}) => shopping.session);
  const isNone = typeof error === 'object' ? ANSWERS_FOR_NONE.includes(error.status) : hasNoFlights(data);
  return isNone && bookingNotFound.title ? (
    <StateBannerTemplates.SecondaryError title={bookingNotFound.title} />
  ) : (
    <StateBannerTemplates.SecondaryError {...props} />
  );
};
