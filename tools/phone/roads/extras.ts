import type {Traveller} from '../traveller';

const NAME = 'Sanne de Vries';

// Each of these begins on the page of the booking and ends with the ways to pay.

export const addSeat = async ({glance, press}: Traveller) => {
  await glance('Choose, Seats');
  await press('Choose, Seats');
  // At an exit one has to be able to help.
  await press(/^12[A-F], /);
  await press(`Choose ${NAME}`);
  await press('This applies to me');
  await press('Go to payment');
};

export const addCabinBag = async ({glance, press}: Traveller) => {
  await press('Luggage');
  await glance('More about Hand luggage');
  await press('More about Hand luggage');
  await press('Close');
  await press('Add, Hand luggage');
  await press(NAME);
  await press('Go to payment');
};

export const addHoldBag = async ({glance, press, see, back}: Traveller) => {
  await press('Luggage');
  await glance('Add, Hold luggage');
  await press('Add, Hold luggage');
  await press(NAME);
  await press(/^15 kg/);
  await see('Go to payment');
  await back();
  await press('Stay here');
  await press('Go to payment');
};

export const addLounge = async ({glance, press}: Traveller) => {
  await press('Lounge');
  await glance(/^Add/);
  await press(/^Add/);
  await press('Continue');
  await press(NAME);
  await press('Continue');
};
