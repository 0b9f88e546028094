import {COMPONENT_ID} from '../../common/componentIds';
import {
  contentRecord,
  converted,
  date,
  type Field,
  image,
  itemCodename,
  linked,
  list,
  orInitial,
  plainText,
  required,
  requiredLink,
  text,
} from '../elements/contentRecord';
import {generalTextLink} from '../elements/generalItems';
import {pageWithNewsOperation, withoutNews} from './contentOperation';

const COMPONENT_IDS: Partial<Record<string, string>> = {
  korbelund_holidays_5fab63e: COMPONENT_ID.homePage.KORBELUND_HOLIDAYS,
  book_a_hotel_4af111a: COMPONENT_ID.homePage.BOOK_A_HOTEL,
  rent_a_car_68f9035: COMPONENT_ID.homePage.RENT_A_CAR,
};

const mapCodenameToComponentId = (codename: string) => COMPONENT_IDS[codename] ?? codename;

const offer = contentRecord({
  title: text('text'),
  text: text('text_link_explanation'),
  icon: required(plainText('icon_name')),
  url: required(text('external_url')),
  componentId: converted(itemCodename, '', mapCodenameToComponentId),
});

const city = required(list('city_airports', required(plainText('code'))));

/** What the lowest fare of a campaign is looked up with: an airport of two cities is there twice. */
const campaignInfo = contentRecord({
  startDate: date('campaign_offers_start_date'),
  airportCodes: converted(required(list('sales_cards_arrival_cities', city)), [], codes => codes.flat()),
});
export const getCampaignInfo = orInitial(campaignInfo);

const itemId: Field<string> = {initial: '', read: ({system}) => system.id};

export const campaignBanner = contentRecord({
  id: itemId,
  title: text('banner_title'),
  text: text('banner_text'),
  priceText: text('banner_badge_text'),
  imageUri: image('general_asset_from_bynder__kontent_asset', {width: 624, height: 560}),
  url: linked('banner_link', text('external_url')),
  info: linked('banner_link', linked('internal_item', campaignInfo)),
  button: required(linked('banner_mobile_link', generalTextLink)),
});

export const homepage = contentRecord({
  welcomeText: text('homepage_welcome'),
  searchButtonText: requiredLink(linked('homepage_search', text('input_field_placeholder'))),
  banners: required(list('homepage_campaign_banner', campaignBanner)),
  offerListTitle: requiredLink(linked('homepage_offers_list', text('title'))),
  offerList: requiredLink(linked('homepage_offers_list', required(list('links', offer)))),
  campaignTitle: text('homepage_campaign_title'),
  campaignDisclaimer: text('homepage_campaign_disclaimer'),
  accessibility: contentRecord({
    campaignBannerTitle: text('homepage_campaign_banner_title_label'),
    campaignBannerCarouselAnnouncement: text('homepage_campaign_banner_carousel_announcement'),
  }),
});
export const INITIAL_HOMEPAGE_DTO = withoutNews(homepage);
export type HomepageDTO = typeof INITIAL_HOMEPAGE_DTO;
export const getHomepageData = pageWithNewsOperation(
  'getHomepageData',
  'homePageKontentAIRepository',
  homepage,
  'homepage',
);
