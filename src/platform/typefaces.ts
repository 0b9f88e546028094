import {Asset} from 'expo-asset';
import {File} from 'expo-file-system';
import type {ReadTypeface} from './typefaces.types';

const FILES = {
  'Sohne-Buch': require('../../assets/fonts/Sohne-Buch.ttf'),
  'Sohne-Halbfett': require('../../assets/fonts/Sohne-Halbfett.ttf'),
};

export const readTypeface: ReadTypeface = async name => {
  const {localUri, uri} = await Asset.fromModule(FILES[name]).downloadAsync();
  return new File(localUri ?? uri).base64();
};
