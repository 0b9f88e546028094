import {addDays} from 'date-fns/addDays';
import {format} from 'date-fns/format';
import type {Traveller} from '../traveller';

const chooseAirport = async ({glance, press, fill}: Traveller, field: string, name: string) => {
  await glance(field);
  await press(field);
  await fill(/search-text-input$/, name);
  await press(new RegExp(`^${name}`));
};

/** One way to Ibiza, tomorrow: check-in is open for it. */
export const search = async (traveller: Traveller) => {
  const {glance, press} = traveller;
  await press('Search');
  await chooseAirport(traveller, 'From, Departure airport', 'Amsterdam');
  await chooseAirport(traveller, 'To, Destination', 'Ibiza');
  await press('Passengers');
  await press('Children: more');
  await press('Children: fewer');
  await press('Done');
  await press('One way');
  await glance('Depart');
  await press('Depart');
  await press(new RegExp(format(addDays(new Date(), 1), 'EEEE d MMMM yyyy')));
  await press(/^Confirm/);
  await press('Search flights');
};
