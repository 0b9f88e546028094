import {AppRegistry} from 'react-native';
import type {Launch} from './launch.types';

export const launch: Launch = (name, root) => AppRegistry.registerComponent(name, () => root);
