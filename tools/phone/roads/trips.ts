import {findBooking, nameDay} from '../../../e2e/travellers';
import type {Traveller} from '../traveller';
import {payByCard} from './payment';

// Each of these begins and ends on one of the tabs.

export const changeFlight = async ({press, see, back}: Traveller) => {
  await press('Venice');
  await press('Choose another flight');
  await press('Return flight');
  await press('Continue');
  await press(/^Departure .* €0$/);
  await press('Continue');
  await press('Change flight');
  await see('Your flight has been changed');
  await back();
  await back();
};

export const payWhatIsDue = async (traveller: Traveller) => {
  const {press, back} = traveller;
  await press('Faro');
  await press('Pay now');
  await press('Continue');
  await payByCard(traveller);
  await back();
};

const lookUp = async ({world, press, fill, see, back}: Traveller, reference: string) => {
  const {passengers, flights} = findBooking({world}, reference);
  // Too early: the first field gets the focus while somebody types already.
  await press('Continue');
  await fill('Booking reference', reference);
  await fill('Last name', passengers[0]?.lastName ?? '');
  await press('Departure date');
  await press(new RegExp(nameDay(flights[0]?.scheduledTimeDeparture ?? '')));
  await press('Continue');
  await see(new RegExp(reference));
  await back();
  await back();
};

export const findBookings = async (traveller: Traveller) => {
  const {press} = traveller;
  await press('my-trips-add-icon');
  await lookUp(traveller, 'DR6H2N');
  await press('Check-in');
  await press('check-in-header-plus-button');
  await press(/^Your reference has/);
  await press(/^Your reference has/);
  await lookUp(traveller, 'GF3W7B');
};
