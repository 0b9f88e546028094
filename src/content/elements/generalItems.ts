import {EMPTY_STRING} from '../../common/general';
import {type IconName, IconsCatalog} from '../../common/IconsCatalog';
import {
  type GeneralInformationModalKontentProps,
  INITIAL_GENERAL_INFORMATION_MODAL_KONTENT_PROPS,
  INITIAL_STATE_BANNER_PROPS,
  type StateBannerKontentProps,
} from './componentTexts';
import {
  type Content,
  choice,
  constant,
  contentRecord,
  converted,
  extended,
  type Field,
  image,
  linked,
  orInitial,
  plainText,
  required,
  text,
} from './contentRecord';

export const DIALOG_IMAGE_SIZE = {width: 520, height: 500};

/** A dialog as some pages show it, without its picture. */
export const dialogTexts = contentRecord({
  icon: required(plainText('dialog_icon')),
  title: text('dialog_title'),
  text: text('dialog_text'),
  primaryButtonText: text('dialog_primary_button'),
  primaryButtonIcon: text('dialog_primary_button_icon'),
  secondaryButtonText: text('dialog_secondary_button'),
  secondaryButtonIcon: text('dialog_secondary_button_icon'),
});
export const generalDialog = extended(dialogTexts, {
  image: image('general_dialog_image', DIALOG_IMAGE_SIZE),
});
export type GeneralDialogDTO = Content<typeof generalDialog>;
export const INITIAL_GENERAL_DIALOG_DTO = generalDialog.initial;
export const convertGeneralDialogToDTO = orInitial(generalDialog);

export const generalTextLink = contentRecord({
  text: text('text'),
  externalUrl: text('external_url'),
  explanation: text('text_link_explanation'),
  iconName: plainText('icon_name'),
  iconColor: choice('general_color__color'),
});
export const INITIAL_GENERAL_TEXT_LINK_DTO = generalTextLink.initial;
export const convertGeneralTextLinkToDTO = orInitial(generalTextLink);

export const inputField = contentRecord({
  label: text('input_field_label'),
  placeholder: text('input_field_placeholder'),
  /** For a wrong value. */
  invalid: text('input_field_invalid_value'),
  /** For no value. */
  missing: text('input_field_empty_not_allowed'),
  // Some pages add them.
  tooltip: constant(EMPTY_STRING),
  information: constant(EMPTY_STRING),
});
export type InputFieldDTO = Content<typeof inputField>;
export const INITIAL_INPUT_FIELD_DTO = inputField.initial;
export const convertInputFieldToDTO = orInitial(inputField);

/** What the information modal shows of a dialog. */
export const asModal = <Elements>(
  dialog: Field<GeneralDialogDTO, Elements>,
  getIcon?: (dialog: GeneralDialogDTO) => IconName,
) =>
  converted(
    dialog,
    INITIAL_GENERAL_INFORMATION_MODAL_KONTENT_PROPS,
    (from): GeneralInformationModalKontentProps => ({
      title: from.title,
      description: from.text,
      firstButtonLabel: from.primaryButtonText,
      secondButtonLabel: from.secondaryButtonText,
      iconName: getIcon?.(from),
    }),
  );

type Buttons = Partial<
  Record<'firstButtonLabel' | 'secondButtonLabel', 'primaryButtonText' | 'secondaryButtonText'>
>;

/** What a state banner shows of a dialog. */
export const asStateBanner = <Elements>(
  dialog: Field<GeneralDialogDTO, Elements>,
  {firstButtonLabel, secondButtonLabel}: Buttons = {
    firstButtonLabel: 'primaryButtonText',
    secondButtonLabel: 'secondaryButtonText',
  },
) =>
  converted(
    dialog,
    INITIAL_STATE_BANNER_PROPS,
    (from): StateBannerKontentProps => ({
      title: from.title,
      desc: from.text,
      firstButtonLabel: firstButtonLabel ? from[firstButtonLabel] : EMPTY_STRING,
      secondButtonLabel: secondButtonLabel ? from[secondButtonLabel] : EMPTY_STRING,
    }),
  );

export const getWarningIcon = () => IconsCatalog.WarningCircular;

const loginFailedDialog = required(linked('pnr_login_failed_dialog', generalDialog));
const bookingNotFoundDialog = required(linked('pnr_login_booking_not_found_dialog', generalDialog));

/** Finds a booking by its reference, a last name and the day of departure. */
export const pnrLogin = contentRecord({
  title: text('pnr_login_title'),
  description: text('pnr_login_booking_reference_description'),
  inputField: contentRecord({
    bookingReference: extended(linked('pnr_login_booking_reference', inputField), {
      tooltip: text('pnr_login_booking_reference_description'),
      warning: text('pnr_login_booking_reference_kb_kf_inline_error_message'),
    }),
    lastName: linked('pnr_login_last_name', inputField),
    departureDate: linked('pnr_login_departure_date', inputField),
  }),
  button: text('pnr_login_continue_button'),
  dialog: contentRecord({loginFailed: loginFailedDialog, bookingNotFound: bookingNotFoundDialog}),
  bookingNotFoundErrorGeneralInformationModal: asModal(bookingNotFoundDialog, getWarningIcon),
  loadingFailedErrorGeneralInformationModal: asModal(loginFailedDialog, getWarningIcon),
});
export type PNRLoginDTO = Content<typeof pnrLogin>;
export const INITIAL_PNR_LOGIN_DTO = pnrLogin.initial;
export const convertPNRLoginToDTO = orInitial(pnrLogin);

export const lastSearchedFlight = contentRecord({
  details: text('flight_last_searched_details'),
  searchMoreFlightsDialog: linked('flight_last_searched_more_flights_dialog', generalDialog),
});
export const INITIAL_LAST_SEARCHED_FLIGHT_DTO = lastSearchedFlight.initial;
export const convertLastSearchedFlightToDTO = orInitial(lastSearchedFlight);

/** A unique selling point. */
export const usp = contentRecord({
  icon: required(plainText('usp_icon')),
  text: required(plainText('usp_text')),
});
