import {account} from './content/account';
import {appStatus} from './content/appStatus';
import {boardingPasses} from './content/boardingPasses';
import {bookingDetailPage} from './content/bookingDetail';
import {bookingLabels} from './content/bookingLabels';
import {checkInPage} from './content/checkIn';
import {consent} from './content/consent';
import {everywhere} from './content/everywhere';
import {flightChange} from './content/flightChange';
import {home} from './content/home';
import {lounges} from './content/lounges';
import {more} from './content/more';
import {network} from './content/network';
import {news} from './content/news';
import {paymentPage} from './content/payment';
import {recommendations} from './content/recommendations';
import {search} from './content/search';
import {tokenErrors} from './content/tokenErrors';
import {trips} from './content/trips';
import type {Item} from './writing';

/** Every page of the editors; what they link comes along by itself. */
export const content: Item[] = [
  ...network,
  ...everywhere,
  ...appStatus,
  ...tokenErrors,
  ...consent,
  ...account,
  ...home,
  ...recommendations,
  ...search,
  ...trips,
  ...bookingLabels,
  checkInPage,
  bookingDetailPage,
  boardingPasses,
  paymentPage,
  ...flightChange,
  ...lounges,
  ...more,
  ...news,
];
