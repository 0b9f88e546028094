export type CrashReports = {
  enable: () => void;
  /** Tells at once of something that went wrong without ending the app. */
  report: (problem: string | Error) => void;
};
