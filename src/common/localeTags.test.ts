/*
 * Checks which locale the app starts in for a phone's languages, listed in order of preference.
 */
import {getLocaleOfTag, matchDeviceLocales} from './localeTags';

const device = (languageTag: string) => {
  const [languageCode = '', countryCode = ''] = languageTag.split('-');
  return {languageTag, languageCode, countryCode, isRTL: false};
};

// In "de-DE de-NL" the known region DE comes first and has no tag, hence the default; in "pl-PL
// de-NL" the unknown PL is passed over. The empty text gives one locale with empty codes.
test.each([
  {preferred: 'nl-BE', tag: 'nl-BE'},
  {preferred: 'en-US nl-NL', tag: 'nl-NL'},
  {preferred: 'en-GB', tag: 'en-UK'},
  {preferred: 'en-US de-GB', tag: 'en-UK'},
  {preferred: 'en-US', tag: 'en-EU'},
  {preferred: 'de-DE fr-CH en-GB', tag: 'fr-FR'},
  {preferred: 'nl-SR', tag: 'nl-NL'},
  {preferred: 'de-NL', tag: 'en-NL'},
  {preferred: 'ca-FR', tag: 'en-FR'},
  {preferred: 'cy-GB', tag: 'en-UK'},
  {preferred: 'de-BE', tag: 'en-EU'},
  {preferred: 'de-DE de-NL', tag: 'en-EU'},
  {preferred: 'pl-PL de-NL', tag: 'en-NL'},
  {preferred: '', tag: 'en-EU'},
])('a phone in "$preferred" starts in $tag', ({preferred, tag}) => {
  expect(matchDeviceLocales(preferred.split(' ').map(device))).toEqual(getLocaleOfTag(tag));
});
