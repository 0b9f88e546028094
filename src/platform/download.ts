import {
  cacheDirectory,
  downloadAsync,
  FileSystemSessionType,
  readAsStringAsync,
} from 'expo-file-system/legacy';
import type {Download} from './download.types';

export const download: Download = async (url, headers) => {
  // Without this an iPhone would never say that it has failed, and go on trying.
  const sessionType = FileSystemSessionType.FOREGROUND;
  const {status, uri} = await downloadAsync(url, `${cacheDirectory}download`, {headers, sessionType});
  return {status, path: uri, readText: () => readAsStringAsync(uri)};
};
