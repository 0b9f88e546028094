import {EnvironmentKey, getEnvironmentValue} from '../../common/environment';
import {convertStringToUint8Array} from '../../common/general';
import {openObjectDatabase} from '../../platform/objectDatabase';
import type {ObjectDatabase} from '../../platform/objectDatabase.types';

const realmConfig = {
  path: getEnvironmentValue(EnvironmentKey.REALM_ID) || 'default.realm',
  schemaVersion: 2,
  encryptionKey: convertStringToUint8Array(getEnvironmentValue(EnvironmentKey.REALM_ENCRYPTION_KEY)),
};

let realm: Promise<ObjectDatabase> | undefined;

export const RealmConfiguration = {
  /** Callers that come while it opens wait for the same opening. After a failure the next one tries again. */
  getRealm: () => {
    realm ??= openObjectDatabase(realmConfig).catch(error => {
      realm = undefined;
      throw error;
    });
    return realm;
  },
  closeRealm: async () => {
    const open = realm;
    realm = undefined;
    await (await open)?.close();
  },
};
