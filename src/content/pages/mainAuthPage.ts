import {contentRecord, linked, list, required, text} from '../elements/contentRecord';
import {usp} from '../elements/generalItems';
import {pageOperation} from './contentOperation';

export const mainAuthPage = contentRecord({
  title: text('login_title'),
  uspList: required(list('login_usp_list', usp)),
  loginButtonText: required(linked('login_register_button', text('text'))),
  guestButtonText: required(linked('login_guest_button', text('text'))),
  accessibilityLabels: contentRecord({
    loginButtonHint: text('login_register_button_hint'),
    guestButtonHint: text('login_guest_button_hint'),
  }),
});
export const INITIAL_MAIN_AUTH_PAGE_DTO = mainAuthPage.initial;
export const getMainAuthPageData = pageOperation(
  'getMainAuthPageData',
  'mainAuthKontentAIRepository',
  mainAuthPage,
);
