import {Platform} from 'react-native';
import {openKeyValueStore} from './keyValueStore';
import type {KeyValueStore} from './keyValueStore.types';

// To an app that starts anew Android tells the newest link, and an iPhone the one that opened it first, if any. So there
// the app itself hands the newest to its next start.

const KEY = 'link';

let handedOver: string | undefined;
let newest: string | undefined;

const use = (work: (store: KeyValueStore) => void) => {
  if (Platform.OS !== 'ios') return;
  try {
    work(openKeyValueStore({id: 'restart'}));
  } catch {
    // With a full disk the next start does without.
  }
};

export const linkOfRestart = {
  noteNewest: (link: string) => {
    newest = link;
  },
  handOver: () => {
    const link = newest ?? handedOver;
    if (link) use(store => store.set(KEY, link));
  },
  /** More than one asks for it. When the app is opened again later it must not be there any more. */
  take: () => {
    use(store => {
      handedOver ??= store.getString(KEY);
      store.remove(KEY);
    });
    return handedOver;
  },
};
