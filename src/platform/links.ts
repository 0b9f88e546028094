import {Linking} from 'react-native';
import type {Links} from './links.types';

export const links: Links = {
  getOpened: () => Linking.getInitialURL(),
  onLink: listener => {
    const subscription = Linking.addEventListener('url', ({url}) => listener(url));
    return () => subscription.remove();
  },
  open: async url => {
    await Linking.openURL(url);
  },
};
