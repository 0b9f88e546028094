import {onPlayed} from './browser/playedDevice';
import type {Links} from './links.types';

export const links: Links = {
  openedPath: window.location.pathname + window.location.search + window.location.hash,
  onLink: listener =>
    onPlayed(message => {
      if ('link' in message) listener(message.link);
    }),
  open: async url => {
    window.open(url, '_blank', 'noopener');
  },
};
