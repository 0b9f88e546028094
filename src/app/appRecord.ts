/** What the platform calls the app. Its launcher starts the component that is registered under `name`. */
export const appRecord = {name: 'Korbelund', displayName: 'Korbelund'} as const;
