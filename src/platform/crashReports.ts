import {getApps} from '@react-native-firebase/app';
import {getCrashlytics, setCrashlyticsCollectionEnabled} from '@react-native-firebase/crashlytics';
import type {CrashReports} from './crashReports.types';

export const crashReports: CrashReports = {
  enable: () => {
    // A build without the files of its Firebase project has none.
    if (getApps().length) setCrashlyticsCollectionEnabled(getCrashlytics(), true);
  },
};
