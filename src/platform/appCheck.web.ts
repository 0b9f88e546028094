import type {AppCheck} from './appCheck.types';
import {askPhoneService} from './browser/phoneService';
import {getPlayedDevice} from './browser/playedDevice';

let debugToken: string | undefined;

export const appCheck: AppCheck = {
  initialize: async ({android, apple}) => {
    debugToken = (getPlayedDevice().platform === 'android' ? android : apple).debugToken;
  },
  getToken: async () => (await askPhoneService('app-check', {debugToken})).token,
};
