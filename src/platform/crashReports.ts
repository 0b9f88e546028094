import {getApps} from '@react-native-firebase/app';
import {
  getCrashlytics,
  recordError,
  sendUnsentReports,
  setCrashlyticsCollectionEnabled,
} from '@react-native-firebase/crashlytics';
import type {CrashReports} from './crashReports.types';

/** A build without the files of its Firebase project has none. */
const hasClient = () => getApps().length > 0;

export const crashReports: CrashReports = {
  enable: () => {
    if (hasClient()) setCrashlyticsCollectionEnabled(getCrashlytics(), true);
  },
  report: problem => {
    if (!hasClient()) return;
    recordError(getCrashlytics(), problem instanceof Error ? problem : new Error(problem));
    sendUnsentReports(getCrashlytics());
  },
};
