import {Platform} from 'react-native';
import type {GetOperatingSystem} from './operatingSystem.types';

export const getOperatingSystem: GetOperatingSystem = () => (Platform.OS === 'android' ? 'android' : 'ios');
