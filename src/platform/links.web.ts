import {onPlayed} from './browser/playedDevice';
import type {Links} from './links.types';

/** A browser never says that nothing opens an address, so this kind plays the apps that a phone does not have. */
const isMissing = /^notinstalled:/i;

export const links: Links = {
  openedPath: window.location.pathname + window.location.search + window.location.hash,
  getOpened: async () => null,
  onLink: listener =>
    onPlayed(message => {
      if ('link' in message) listener(message.link);
    }),
  open: async url => {
    if (isMissing.test(url)) throw new Error('No app opens this address');
    window.open(url, '_blank', 'noopener');
  },
};
