import {configure, NetInfoStateType, useNetInfo} from '@react-native-community/netinfo';
import type {Network} from './network.types';

// An iPhone would ask a stranger each minute whether the internet is there. Nobody here wants to know.
configure({reachabilityShouldRun: () => false});

export const network: Network = {
  useIsConnected: () => {
    const {type, isConnected} = useNetInfo();
    // Until Android has looked it says that there is no connection.
    return type === NetInfoStateType.unknown ? undefined : isConnected;
  },
};
