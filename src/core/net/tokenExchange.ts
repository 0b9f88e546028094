/*
 * Asks the token service for a bearer token, either for this device or for one booking, and tells
 * whether an answer demands a proof of attestation. Both requests go to the same address through
 * `exchange`. A caller asks without `appCheckToken` first and, when `isAttestationRequired` says
 * so, repeats the request with it, which adds the header for the proof.
 */
import {generatePostDataString} from '../../common/addresses';
import {EnvironmentKey, getEnvironmentValue} from '../../common/environment';
import {getDeviceId} from '../../platform/deviceId';
import {HTTPCodes} from './httpConstants';
import {requestTokens, type TokenAnswer} from './requestTokens';
import type {AccessTokenWithBookingReferenceRequest} from './tokens';

const AuthServiceGrantTypes = {accessTokenWithDeviceId: 'device', accessTokenWithBookingReference: 'bbl'};

const AttestationConstants = {
  attestationHeaderField: 'www-authenticate',
  attestationRequiredValue: 'attestation required',
};

const exchange = (body: string, appCheckToken?: string) =>
  requestTokens(
    `${getEnvironmentValue(EnvironmentKey.SHARED_API_BASE_URL)}/token-exchange/v1/token`,
    body,
    appCheckToken ? {'X-Firebase-AppCheck': appCheckToken} : undefined,
  );

export const fetchAccessTokenWithDeviceId = async (appCheckToken?: string) =>
  exchange(
    `device_id=${await getDeviceId()}&grant_type=${AuthServiceGrantTypes.accessTokenWithDeviceId}`,
    appCheckToken,
  );

export const fetchAccessTokenWithBookingReference = (
  {bookingReference, lastName, flightDate}: AccessTokenWithBookingReferenceRequest,
  appCheckToken?: string,
) =>
  exchange(
    generatePostDataString({
      bookingReference: bookingReference.toUpperCase(),
      lastName,
      flightDate,
      grant_type: AuthServiceGrantTypes.accessTokenWithBookingReference,
    }),
    appCheckToken,
  );

/**
 * Needs both a 401 and the phrase in the header, which is lowercased first, so `Bearer,
 * ATTESTATION REQUIRED` counts. A 401 without that header gives false and stays an ordinary
 * refusal.
 */
export const isAttestationRequired = ({status, getHeader}: TokenAnswer) =>
  status === HTTPCodes.UNAUTHORIZED &&
  Boolean(
    getHeader(AttestationConstants.attestationHeaderField)
      ?.toLowerCase()
      .includes(AttestationConstants.attestationRequiredValue),
  );
