import {COMPONENT_ID} from '../../common/componentIds';
import {EMPTY_STRING} from '../../common/general';
import {MAIN_PATHS} from '../../common/routeNames';
import type {RootParamList} from '../../core/navigation/RootParamList';
import {INITIAL_STATE_BANNER_PROPS} from '../elements/componentTexts';
import {
  type Content,
  contentRecord,
  converted,
  itemCodename,
  linked,
  list,
  required,
  text,
} from '../elements/contentRecord';
import {asModal, generalDialog} from '../elements/generalItems';
import {pageWithNewsOperation, withoutNews} from './contentOperation';

/** Entries without an address that have a screen of their own. */
const MorePageCodeNameToPathNameMap: Partial<Record<string, keyof RootParamList>> = {
  region___language: MAIN_PATHS.LANGUAGE_SELECTION,
};

const COMPONENT_IDS: Partial<Record<string, string>> = {
  mobile___more_list_item___flight_status: COMPONENT_ID.more.FLIGHT_STATUS,
  book_a_hotel: COMPONENT_ID.more.BOOK_A_HOTEL,
  untitled_content_item_8aacc26: COMPONENT_ID.more.RENT_A_CAR,
  region___language: COMPONENT_ID.more.REGION_AND_LANGUAGE,
  get_in_touch: COMPONENT_ID.more.FAQ,
  get_in_touch_885816f: COMPONENT_ID.more.CONTACT,
  conditions___privacy: COMPONENT_ID.more.CONDITIONS_OF_CARRIAGE,
  privacy_c46f142: COMPONENT_ID.more.PRIVACY_POLICY,
  disclaimer_58951b8: COMPONENT_ID.more.DISCLAIMER,
  give_feedback: COMPONENT_ID.more.GIVE_FEEDBACK,
};

const mapCodenameToComponentId = (codename: string) => COMPONENT_IDS[codename] ?? codename;

export const moreListItem = contentRecord({
  title: text('more_list_item_title'),
  icon: text('more_list_item_icon'),
  url: text('more_list_item_url'),
  path: converted(
    itemCodename,
    EMPTY_STRING,
    codename => MorePageCodeNameToPathNameMap[codename] ?? EMPTY_STRING,
  ),
  componentId: converted(itemCodename, EMPTY_STRING, mapCodenameToComponentId),
});
export type MoreListItemDTO = Content<typeof moreListItem>;

const moreSection = contentRecord({
  title: text('more_list_title'),
  items: required(list('more_list_items', moreListItem)),
});
export type MoreSectionDTO = Content<typeof moreSection>;

const loginButton = converted(
  required(linked('more_log_in', generalDialog)),
  EMPTY_STRING,
  ({primaryButtonText}) => primaryButtonText,
);

export const morePage = contentRecord({
  loginWebviewTitle: loginButton,
  yourAccount: contentRecord({
    title: text('more_title'),
    notLoggedInState: contentRecord({
      title: text('more_my_korbelund'),
      details: text('more_non_logged_in_details'),
    }),
    profile: contentRecord({details: text('more_profile_text')}),
    loginInStateBanner: converted(loginButton, INITIAL_STATE_BANNER_PROPS, firstButtonLabel => ({
      ...INITIAL_STATE_BANNER_PROPS,
      firstButtonLabel,
    })),
  }),
  sections: required(list('more_items_list', moreSection)),
  logOut: contentRecord({button: text('more_log_out_text')}),
  feedbackErrorGeneralInformationModal: asModal(linked('more_feedback_error', generalDialog)),
});
export type MorePageDTO = Content<typeof morePage>;
export const INITIAL_MORE_PAGE_DTO = withoutNews(morePage);
export const getMorePageData = pageWithNewsOperation(
  'getMorePageData',
  'morePageKontentAIRepository',
  morePage,
  'more',
);
