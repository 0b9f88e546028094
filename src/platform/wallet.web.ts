import {askPhoneService} from './browser/phoneService';
import {getPlayedDevice} from './browser/playedDevice';
import type {Wallet} from './wallet.types';

/** The sandbox keeps the passes. */
export const wallet: Wallet = {
  canAddPasses: async () => getPlayedDevice().hasWallet,
  addPass: async file => {
    const pass = JSON.parse(await file.readText());
    return (await askPhoneService('wallet', pass)).isAdded;
  },
  googleOrigin: window.location.origin,
};
