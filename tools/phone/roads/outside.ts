import config from '../../../app.config';
import type {Traveller} from '../traveller';

const {KORBELUND_URL, HOTEL_PARTNER_DOMAIN} = config.extra?.settings ?? {};

/** By messages of the airline and by links in other apps, and back to the tabs. */
export const arriveFromOutside = async (traveller: Traveller) => {
  const {openMessage, openLink, getOutside, site, see, restart, press, connect} = traveller;
  const page = `${KORBELUND_URL}/destinations/portugal/faro`;
  openMessage({action_type: 'url', action_detail: page});
  await site.read();
  // A page that hands over to the browser, and is gone before it has been read out.
  openMessage({action_type: 'url', action_detail: `https://${HOTEL_PARTNER_DOMAIN}/faro`});
  await getOutside(new RegExp(HOTEL_PARTNER_DOMAIN));
  openLink(`${KORBELUND_URL}/en-eu/my-korbelund`);
  await see('My trips');
  // From a mail, and from the app of a bank, for which a phone has closed this one.
  for (const link of [page, `${config.scheme}://booking?paymentUrl=${encodeURIComponent(page)}`]) {
    restart(link);
    await site.read();
  }
  await press('Back');
  // The app was opened on the plane, and the traveller comes back to it by a link, after the landing.
  connect(false);
  restart();
  await see('Your connection is lost');
  connect(true);
  openLink(page);
  await site.read();
  await press('Back');
};
