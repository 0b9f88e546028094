/*
 * Tries the builder of the check-in address on several templates, and the matcher of finished
 * check-ins on several paths.
 */
import {settings} from '../../platform/settings';
import {getCheckInURL, isCheckInSuccessURLMatched} from './webCheckIn';

const site = 'https://korbelund.example';
afterEach(() => jest.restoreAllMocks());

// "$&" would insert the matched text if it were used as a plain replacement string. "check-in"
// alone has no scheme, so it cannot be parsed and gives undefined.
test.each([
  {
    template: `${site}/<languageCode>/check-in?pnr=<bookingRef>#x`,
    reference: 'XY12QZ',
    returnUrl: '/nl-NL/check-in?pnr=XY12QZ',
  },
  {
    template: `${site}/<languageCode>/check-in?pnr=<bookingRef>`,
    reference: '$&/../?a=b',
    returnUrl: '/nl-NL/check-in?pnr=%24%26%2F..%2F%3Fa%3Db',
  },
  {template: 'check-in', reference: 'XY12QZ', returnUrl: undefined},
  {template: undefined, reference: 'XY12QZ', returnUrl: undefined},
])('$template leads to the check-in of $reference', ({template, reference, returnUrl}) => {
  jest.replaceProperty(settings, 'CHECKIN_BASE_URL', template);
  const url = getCheckInURL('nl-NL', reference);
  // Reading the parameter undoes one layer of encoding; the %24 that remains comes from the
  // reference itself.
  expect(url && new URL(url).searchParams.get('returnUrl')).toBe(returnUrl);
  if (url) expect(url).toMatch(`${site}/api/session/abandonsession?returnUrl=%2Fnl-NL%2Fcheck-in%3F`);
});

// Letter case counts: the third path differs from a match only in "boardingpasses".
test.each([
  {path: '/fr-BE/mon-korbelund/enregistrement/BoardingPasses/XY12QZ', isFinished: true},
  {path: '/en-FR/my-korbelund/check-in/BoardingPasses/', isFinished: true},
  {path: '/fr-BE/mon-korbelund/enregistrement/boardingpasses/XY12QZ', isFinished: false},
  {path: '/en-EU/my-korbelund/check-in/', isFinished: false},
])('at $path the check-in is over: $isFinished', ({path, isFinished}) => {
  expect(isCheckInSuccessURLMatched(site + path)).toBe(isFinished);
});
