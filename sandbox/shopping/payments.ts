import {type Booking, createBookedFlight, createPlace, type IncompletePayment} from '../bookings';
import type {Flight} from '../schedule';
import {now} from '../world';
import {withProduct} from './choices';
import {getChosen, getMoney, type Opened, toCents} from './sessions';

const isPending = ({paymentStatus}: IncompletePayment) => paymentStatus === 'Pending';

const writePayment = (
  {world}: Opened,
  paymentType: string,
  paymentStatus: IncompletePayment['paymentStatus'],
) => ({
  paymentDate: new Date(now(world)).toISOString().slice(0, 10),
  paymentType,
  paymentStatus,
});

/** The traveller is at the bank: until it answers, the booking says so to everybody. */
export const beginPayment = (opened: Opened, paymentType: string) => {
  opened.booking.incompletePayments.unshift(writePayment(opened, paymentType, 'Pending'));
};

/** What was chosen stays open. Only who owed money before is reminded of it. */
export const declinePayment = (opened: Opened, paymentType: string) => {
  const {booking} = opened;
  const others = booking.incompletePayments.filter(payment => !isPending(payment));
  booking.incompletePayments = booking.balanceDue
    ? [writePayment(opened, paymentType, 'Declined'), ...others]
    : others;
};

/** The bags and the lounge come along; seats and boarding passes are those of the aircraft. */
const takeFlight = (booking: Booking, flightId: string, to: Flight) => {
  booking.flights = booking.flights.map(flight =>
    flight.flightId === flightId
      ? createBookedFlight(
          to,
          flight.places.map(({products}) => createPlace({products})),
          {isEligibleForFlyAhead: flight.isEligibleForFlyAhead, loungeRestriction: flight.loungeRestriction},
        )
      : flight,
  );
};

/** Also the payment of nothing: all that is open now belongs to the booking, and what the payment itself cost. */
export const approvePayment = (opened: Opened, fee = 0) => {
  const {session, booking} = opened;
  const {balanceDue, total} = getMoney(opened);
  for (const flight of booking.flights) {
    const chosen = getChosen(opened, flight);
    flight.places = flight.places.map((place, index) => {
      const {products = [], seat = place.seat} = chosen[index] ?? {};
      return {...products.reduce(withProduct, place), seat};
    });
  }
  // What was not needed stays in credit.
  Object.assign(booking, {
    total: toCents(total + fee),
    balanceDue: Math.min(balanceDue, 0),
    incompletePayments: [],
  });
  session.chosen = {};
  if (session.move && balanceDue === 0) {
    takeFlight(booking, session.move.flightId, session.move.to);
    session.move = undefined;
  }
};
