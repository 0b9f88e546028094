import {useEffect, useEffectEvent, useRef} from 'react';
import {network} from './network';

/** Does something whenever a lost network is back. */
export const useNetworkReturn = (onReturn: () => void) => {
  const isOffline = network.useIsConnected() === false;
  const wasOffline = useRef(isOffline);
  const comeBack = useEffectEvent(onReturn);
  useEffect(() => {
    if (wasOffline.current && !isOffline) comeBack();
    wasOffline.current = isOffline;
  }, [isOffline]);
};
