import {NetInfoStateType, useNetInfo} from '@react-native-community/netinfo';
import type {Network} from './network.types';

export const network: Network = {
  useIsConnected: () => {
    const {type, isConnected} = useNetInfo();
    // Until Android has looked it says that there is no connection.
    return type === NetInfoStateType.unknown ? undefined : isConnected;
  },
};
