import {openSettings} from 'react-native-permissions';
import type {OpenSystemSettings} from './systemSettings.types';

export const openSystemSettings: OpenSystemSettings = () => openSettings('application');
