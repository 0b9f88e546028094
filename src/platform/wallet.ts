import WalletManager from 'react-native-wallet-manager';
import type {Wallet} from './wallet.types';

/** How the library tells of an end that is none of its failures. */
const ENDS: Readonly<Record<string, boolean>> = {USER_CANCELLED: false, PASS_ALREADY_EXISTS: true};

export const wallet: Wallet = {
  canAddPasses: async () => Boolean(await WalletManager.canAddPasses()),
  addPass: async ({path}) => {
    try {
      // The call for files would not wait for what the user decides.
      return Boolean(await WalletManager.addPassFromUrl(path));
    } catch (failure) {
      const end = ENDS[(failure as {code?: string}).code ?? ''];
      if (end === undefined) throw failure;
      return end;
    }
  },
  googleOrigin: 'https://pay.google.com',
};
