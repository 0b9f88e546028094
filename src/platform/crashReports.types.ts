export type CrashReports = {enable: () => void};
