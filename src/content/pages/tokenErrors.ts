import {contentRecord, linked, text} from '../elements/contentRecord';
import {generalDialog, INITIAL_GENERAL_DIALOG_DTO} from '../elements/generalItems';
import {pageOperation} from './contentOperation';

const dialog = <Codename extends string>(codename: Codename) => ({
  ...linked(codename, generalDialog),
  initial: {...INITIAL_GENERAL_DIALOG_DTO, image: ''},
});

/** For calls that the backend refused, by the kind of token that it refused. */
export const tokenErrors = contentRecord({
  b2cErrorDialog: dialog('b2c_token_error_dialog'),
  bblErrorDialog: dialog('bbl_token_error_dialog'),
  generalErrorDialog: dialog('general_token_error_dialog'),
  deviceErrorTitle: text('device_token_error_title'),
  deviceErrorText: text('device_token_error_text'),
});
export const INITIAL_TOKEN_ERRORS_DTO = tokenErrors.initial;
export const getTokenErrorsData = pageOperation(
  'getTokenErrorsData',
  'tokenErrorsKontentAIRepository',
  tokenErrors,
);
