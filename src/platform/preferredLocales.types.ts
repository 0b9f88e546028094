export type DeviceLocale = Readonly<{
  languageCode: string;
  countryCode: string;
  languageTag: string;
  isRTL: boolean;
}>;

/** What the user prefers, the best first. */
export type GetPreferredLocales = () => DeviceLocale[];
