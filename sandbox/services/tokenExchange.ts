import {findBooking} from '../bookings';
import {form, type Reply, type Route} from '../route';
import {issueToken, isValid, readToken} from '../tokens';
import type {World} from '../world';

export const TOKEN_EXCHANGE = '/backend/token-exchange/v1/token';

const attestationRequired: Reply = {
  status: 401,
  headers: {'www-authenticate': 'Attestation Required'},
  json: {},
};

const answer = (world: World, kind: 'device' | 'booking', holder?: string | null): Reply =>
  holder
    ? {json: {access_token: issueToken(world, kind, holder), expires_in: world.tokenLifetimes[kind]}}
    : {status: 400, json: {message: 'Not found'}};

export const tokenExchangeRoutes: Route[] = [
  [
    'POST',
    TOKEN_EXCHANGE,
    (ask, world) => {
      const attestation = readToken(ask.headers.get('x-firebase-appcheck'));
      if (world.isAttestationRequired && !isValid(attestation, 'attestation')) return attestationRequired;
      const fields = form(ask);
      if (fields.get('grant_type') === 'device') return answer(world, 'device', fields.get('device_id'));
      const booking = findBooking(world, {
        bookingReference: fields.get('bookingReference'),
        lastName: fields.get('lastName'),
        flightDate: fields.get('flightDate'),
      });
      return answer(world, 'booking', booking?.reference);
    },
  ],
];
