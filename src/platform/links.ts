import {Linking} from 'react-native';
import {linkOfRestart} from './linkOfRestart';
import type {Links} from './links.types';

export const links: Links = {
  getOpened: async () => linkOfRestart.take() ?? Linking.getInitialURL(),
  onLink: listener => {
    const subscription = Linking.addEventListener('url', ({url}) => {
      linkOfRestart.noteNewest(url);
      listener(url);
    });
    return () => subscription.remove();
  },
  open: async url => {
    await Linking.openURL(url);
  },
};
