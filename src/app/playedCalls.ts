import {EnvironmentKey, getEnvironmentValue} from '../common/environment';
import {httpService} from '../core/net/httpService';
import {setTripWillBeStored} from '../core/store/featureActions';
import {onPlayed, type PlayedCall} from '../platform/browser/playedDevice';
import {store} from './store/store';

const make = ({path, tokenType, trip}: PlayedCall) => {
  if (trip) store.dispatch(setTripWillBeStored(trip));
  httpService.get(`${getEnvironmentValue(EnvironmentKey.SHARED_API_BASE_URL)}${path}`, {
    specificTokenType: tokenType,
  });
};

/** Lets the sandbox's control page show what the app says when a call of any kind is refused. */
export const hearPlayedCalls = () =>
  onPlayed(message => {
    if ('call' in message) make(message.call);
  });
