import {useNetInfo} from '@react-native-community/netinfo';
import type {Network} from './network.types';

export const network: Network = {
  useIsConnected: () => {
    const {details, isConnected} = useNetInfo();
    return details ? (isConnected ?? undefined) : undefined;
  },
};
