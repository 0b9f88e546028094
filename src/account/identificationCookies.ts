import {CONSENT_NAME} from '../common/enums';
import {getAppInstanceId} from '../platform/appInstanceId';
import {settings} from '../platform/settings';
import {writeWebCookie} from '../platform/webCookies';
import type {DeviceOnboardingDTO} from './convertDeviceInformation';

const {PREFERENCES, STATISTICS, MARKETING} = CONSENT_NAME;

/** By name, in the order in which they are written. What is not known yet counts as refused. */
const getIdentificationCookies = ({krContents, krId, appDeviceId}: DeviceOnboardingDTO) => {
  const consents = [PREFERENCES, STATISTICS, MARKETING].map(
    consent => `${consent}-${krContents.some(({name, value}) => name === consent && value)}`,
  );
  return {
    'X-Start-Channel': 'korbelund-mobile-app',
    SameSite: 'None',
    krConsent: ['1', ...consents].join('|'),
    krDeviceId: appDeviceId ?? '',
    krId: krId ?? '',
  };
};

/** Lets the web site know that it is shown in the app, on which device and with which consents. */
export const writeIdentificationCookies = (site: string, device: DeviceOnboardingDTO) => {
  const write = (name: string, value: string) =>
    writeWebCookie(site, {name, value, domain: settings.WEB_COOKIE_DOMAIN ?? ''});
  for (const [name, value] of Object.entries(getIdentificationCookies(device))) write(name, value);
  getAppInstanceId().then(
    id => write('krAppInstanceId', id ?? ''),
    () => {}, // The cookie stays as it was.
  );
};
