import Constants from 'expo-constants';
import type {Settings} from './settings.types';

export const settings: Settings = Constants.expoConfig?.extra?.settings ?? {};
