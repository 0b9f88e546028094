import config from '../../../app.config';
import type {Traveller} from '../traveller';

const {KORBELUND_URL, HOTEL_PARTNER_DOMAIN} = config.extra?.settings ?? {};

/** By a message of the airline and by links in other apps, and back to the tabs. */
export const arriveFromOutside = async ({openMessage, openLink, site, press, see}: Traveller) => {
  openMessage({action_type: 'url', action_detail: `${KORBELUND_URL}/destinations/portugal/faro`});
  await site.read();
  openMessage({action_type: 'url', action_detail: `https://${HOTEL_PARTNER_DOMAIN}/faro`});
  openLink(`${KORBELUND_URL}/en-eu/my-korbelund`);
  await see('My trips');
  await press('Home');
};
