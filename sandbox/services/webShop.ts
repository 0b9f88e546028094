import {html} from 'hono/html';
import {parse, serialize} from 'hono/utils/cookie';
import {book} from '../bookings';
import {findAirport} from '../network';
import {type Answer, type Ask, form, type Route, redirect} from '../route';
import {sitePage} from '../site/page';
import {flightsPage} from '../site/shop/flightsPage';
import {getChosenFlights, getTotal, readOrder} from '../site/shop/order';
import {placePicture, shopStyles, tripSummary} from '../site/shop/parts';
import {type Speech, speak} from '../site/shop/texts';
import {readPassengers, travellersPage} from '../site/shop/travellersPage';
import {bearerOf, isValid, readToken} from '../tokens';
import {now, type World} from '../world';

const MEMBER = 'member';

/**
 * The app sends the login token with the first page only, so the site remembers it: for the pages of
 * members alone, as who has signed out in the app comes back as a guest.
 */
const logIn: Answer = ({url, params: {locale}, headers}) => {
  const target = new URL(url.searchParams.get('redirectPath') ?? '/', url.origin);
  const token = isValid(bearerOf(headers), 'login')
    ? headers.get('authorization')?.replace('Bearer ', '')
    : '';
  const cookie = serialize(MEMBER, token ?? '', {
    path: `/${locale}/my-korbelund`,
    httpOnly: true,
    sameSite: 'Strict',
    maxAge: token ? undefined : 0,
  });
  const path = target.origin === url.origin ? target.pathname + target.search : '/';
  return {...redirect(path), headers: {...redirect(path).headers, 'set-cookie': cookie}};
};

const getMember = ({headers}: Ask, {people}: World) => {
  const token = readToken(parse(headers.get('cookie') ?? '', MEMBER)[MEMBER]);
  return isValid(token, 'login') ? people.find(({id}) => id === token.holder) : undefined;
};

const toSpeech = ({params: {locale = ''}}: Ask) => speak(locale);

const unknownPlace = ({language, text}: Speech) => ({
  status: 404,
  ...sitePage({language, title: text('title'), content: html`<p role="alert">${text('notConnected')}</p>`}),
});

const showFlights: Answer = (ask, world) => {
  const order = readOrder(ask.url.searchParams, now(world));
  return order ? flightsPage(order, toSpeech(ask)) : unknownPlace(toSpeech(ask));
};

/** Asks for the names, and books once they are there. */
const placeOrder: Answer = (ask, world) => {
  const {searchParams: query} = ask.url;
  const speech = toSpeech(ask);
  const order = readOrder(query, now(world));
  if (!order) return unknownPlace(speech);
  const flights = getChosenFlights(order, query);
  if (!flights) return flightsPage(order, speech, true);
  const member = getMember(ask, world);
  if (!ask.body) return travellersPage(order, flights, speech, {member});
  const fields = form(ask);
  const passengers = readPassengers(fields, order.party);
  if (!passengers) return travellersPage(order, flights, speech, {fields, member});
  const {reference} = book(world, {
    accounts: member ? [member.id] : [],
    flights,
    fare: order.fare,
    passengers,
    total: getTotal(order),
  });
  return redirect(`/my-korbelund/${speech.language}/booking-confirmation?reference=${reference}`);
};

const confirm: Answer = (ask, {bookings}) => {
  const speech = toSpeech(ask);
  const {language, text} = speech;
  const booking = bookings.find(({reference}) => reference === ask.url.searchParams.get('reference'));
  const place = findAirport(booking?.flights[0]?.arrivalAirportCode ?? '');
  if (!booking || !place)
    return {status: 404, ...sitePage({language, title: text('unknownBooking'), content: html``})};
  const content = html`${shopStyles}${placePicture(place)}
<p>${text('reference')}: <b>${booking.reference}</b></p>${tripSummary(booking.flights, speech)}`;
  return sitePage({language, title: text('booked'), content});
};

/** Where the app hands its flight searches over. Members have the same pages under a path of their own. */
export const webShopRoutes: Route[] = [
  ['GET', '/:locale/login', logIn],
  ...['/:locale/shop', '/:locale/my-korbelund/shop'].flatMap((shop): Route[] => [
    ['GET', `${shop}/flights`, showFlights],
    ['GET', `${shop}/travellers`, placeOrder],
    ['POST', `${shop}/travellers`, placeOrder],
  ]),
  ['GET', '/my-korbelund/:locale/booking-confirmation', confirm],
];
