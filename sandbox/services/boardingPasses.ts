/*
 * Answers the app's request for a boarding pass in one of three formats. The route looks the pass
 * up with the token of the caller, picks a writer by the type in the query and lets it make the
 * reply. A pass that is not found and a type without a writer end in the same reply.
 */
import {type BoardingPass, findBoardingPass} from '../boardingPass';
import {notFound, type Reply, type Route} from '../route';
import {boardingPassPage} from '../site/boardingPassPage';
import {bearerOf} from '../tokens';
import type {KeptPass} from './keptPasses';

const toKeptPass = ({firstName, lastName, flight, seat, code}: BoardingPass): KeptPass => ({
  name: `${firstName} ${lastName}`,
  flight: `${flight.carrierCode} ${flight.flightNumber} ${flight.departureAirportCode}–${flight.arrivalAirportCode}`,
  seat,
  code,
});

/** As the app asks for them. Makers of wallets want their own signature, which the played ones do without. */
const FORMATS: Readonly<Record<string, (pass: BoardingPass, locale: string) => Reply>> = {
  html: boardingPassPage,
  PassBook: pass => ({json: toKeptPass(pass), headers: {'content-type': 'application/vnd.apple.pkpass'}}),
  // The body is base64url text around JSON, so a reader has to decode it before parsing.
  Google: pass => ({body: Buffer.from(JSON.stringify(toKeptPass(pass))).toString('base64url')}),
};

export const boardingPassRoutes: Route[] = [
  [
    'GET',
    '/backend/boarding-pass/v1/bookings/:reference/flights/:flightId/passengers/:number/boarding-pass',
    ({params, headers, url}, world) => {
      const pass = findBoardingPass(world, bearerOf(headers), params);
      // Types match by exact case, and a missing type becomes an empty key, which has no writer.
      const write = FORMATS[url.searchParams.get('boardingPassType') ?? ''];
      // Not 403, which would sign the traveller out.
      return pass && write ? write(pass, url.searchParams.get('locale') ?? '') : notFound;
    },
  ],
];
