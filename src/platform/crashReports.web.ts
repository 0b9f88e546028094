import type {CrashReports} from './crashReports.types';

/** A browser has developer tools. */
export const crashReports: CrashReports = {enable: () => {}, report: problem => console.error(problem)};
