import type {Traveller} from '../traveller';
import {checkIn, savePass} from './checkIn';
import {addCabinBag, addHoldBag, addLounge, addSeat} from './extras';
import {breakScreen, seeMore} from './more';
import {arriveFromOutside} from './outside';
import {payByCard, payWithIdeal} from './payment';
import {search} from './search';
import {book} from './shop';
import {comeBackLater, enter, enterAgain, startAgain} from './start';
import {changeFlight, findBookings, payWhatIsDue} from './trips';

/** One road through the whole app, for both systems. Who adds a screen leads it there. */
export const goEverywhere = async (traveller: Traveller) => {
  await enter(traveller);
  await comeBackLater(traveller);
  await search(traveller);
  await book(traveller);
  await traveller.glance('Ibiza');
  await traveller.press('Ibiza');
  await addSeat(traveller);
  await payWithIdeal(traveller);
  await addCabinBag(traveller);
  await payByCard(traveller);
  await addHoldBag(traveller);
  await payWithIdeal(traveller);
  await addLounge(traveller);
  await payWithIdeal(traveller);
  await checkIn(traveller);
  await savePass(traveller);
  await changeFlight(traveller);
  await payWhatIsDue(traveller);
  await findBookings(traveller);
  await breakScreen(traveller);
  await arriveFromOutside(traveller);
  await enterAgain(traveller);
  await seeMore(traveller);
  await startAgain(traveller);
};
