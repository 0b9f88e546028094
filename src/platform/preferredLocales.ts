import {getLocales} from 'react-native-localize';
import type {GetPreferredLocales} from './preferredLocales.types';

export const getPreferredLocales: GetPreferredLocales = getLocales;
