import {cacheDirectory, downloadAsync, readAsStringAsync} from 'expo-file-system/legacy';
import type {Download} from './download.types';

export const download: Download = async (url, headers) => {
  const {status, uri} = await downloadAsync(url, `${cacheDirectory}download`, {headers});
  return {status, path: uri, readText: () => readAsStringAsync(uri)};
};
