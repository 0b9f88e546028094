/** Will set the user property "language". Until the collectors are connected it goes nowhere. */
export const sendLanguageToAnalytics = (_languageTag: string) => {};
