import {type Content, contentRecord, linked, required, text} from '../elements/contentRecord';
import {dialogTexts} from '../elements/generalItems';
import {pageOperation} from './contentOperation';

export const profilePage = contentRecord({
  myKorbelund: text('profile_my_korbelund'),
  infos: contentRecord({
    emailAddress: text('profile_email_address'),
    phoneNumber: text('profile_phone_number'),
    dateOfBirth: text('profile_date_of_birth'),
    gender: text('profile_gender'),
    genderMale: text('profile_male'),
    genderFemale: text('profile_female'),
  }),
  buttons: contentRecord({
    editAccount: required(linked('profile_edit_account_button', text('text'))),
    logOut: text('profile_logout_button'),
  }),
  errorDialog: required(linked('profile_error_dialog', dialogTexts)),
});
export type ProfilePageDTO = Content<typeof profilePage>;
export const INITIAL_PROFILE_PAGE_DTO = profilePage.initial;
export const getProfilePageData = pageOperation(
  'getProfilePageData',
  'profilePageKontentAIRepository',
  profilePage,
);
