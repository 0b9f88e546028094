import {enrollDevice, patchDeviceInformation} from '../account/deviceInformationSlice';
import {EnvironmentKey, getEnvironmentValue} from '../common/environment';
import {httpService} from '../core/net/httpService';
import {setTripWillBeStored} from '../core/store/featureActions';
import type {PlayedCall, PlayedConsents} from '../platform/browser/playedDevice';
import {store} from './store/store';

const make = ({path, tokenType, trip}: PlayedCall) => {
  if (trip) store.dispatch(setTripWillBeStored(trip));
  httpService.get(`${getEnvironmentValue(EnvironmentKey.SHARED_API_BASE_URL)}${path}`, {
    specificTokenType: tokenType,
  });
};

const decide = async (krConsents: PlayedConsents) => {
  const {appDeviceId} = store.getState().deviceInformation.consent.data;
  if (!appDeviceId) await store.dispatch(enrollDevice());
  store.dispatch(patchDeviceInformation({krConsents}));
};

/**
 * Lets the sandbox's control page show what the app says when a call of any kind is refused, and what it
 * reports of its use when the traveller allows more or less.
 */
export const play = (message: {call: PlayedCall} | {consents: PlayedConsents}) =>
  'call' in message ? make(message.call) : decide(message.consents);
