import {createMMKV} from 'react-native-mmkv';
import type {OpenKeyValueStore} from './keyValueStore.types';

export const openKeyValueStore: OpenKeyValueStore = configuration => createMMKV(configuration);
