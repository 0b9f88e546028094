import {Platform} from 'react-native';
import type {GetApiLevel} from './apiLevel.types';

export const getApiLevel: GetApiLevel = () => (Platform.OS === 'android' ? Platform.Version : 0);
