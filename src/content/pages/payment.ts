import {EMPTY_STRING} from '../../common/general';
import {IconsCatalog} from '../../common/IconsCatalog';
import {INITIAL_SSR_INFO_AREA_KONTENT_PROPS} from '../elements/componentTexts';
import {
  type Content,
  constant,
  contentRecord,
  converted,
  type Field,
  html,
  linked,
  plainText,
  required,
  requiredLink,
  text,
} from '../elements/contentRecord';
import {getKontentAIIcon} from '../elements/contentTexts';
import {asModal, type GeneralDialogDTO, generalDialog, type InputFieldDTO} from '../elements/generalItems';
import {pageOperation} from './contentOperation';

const none = constant(EMPTY_STRING);

const NO_TEXTS = {
  label: none,
  placeholder: none,
  invalid: none,
  missing: none,
  tooltip: none,
  information: none,
};
const input = <Of extends Partial<Record<keyof InputFieldDTO, Field<string>>>>(texts: Of) =>
  contentRecord({...NO_TEXTS, ...texts});

const getIcon = ({icon}: GeneralDialogDTO) => getKontentAIIcon(icon) ?? IconsCatalog.Notification;

const pendingPayment = required(
  linked(
    'paymentsite_pending_payments',
    contentRecord({
      title: text('dialog_title'),
      text: text('dialog_text'),
      button: text('dialog_primary_button'),
    }),
  ),
);

export const payment = contentRecord({
  header: text('page_title'),
  loading: text('paymentsite_loading'),
  selectPaymentMethod: contentRecord({
    title: text('paymentmethods_title'),
    iDeal: text('ideal_title'),
    creditCard: text('credit_card_title'),
    fee: text('ideal_fee_free'),
  }),
  iDeal: contentRecord({
    title: text('ideal_pay_with_title'),
    chooseABank: text('ideal_pay_with_text'),
    selectYourBank: text('ideal_select_your_bank'),
    bankRequiredText: text('ideal_bank_required'),
  }),
  creditCard: contentRecord({
    title: text('credit_card_pay_with_text'),
    cardNumber: input({
      label: text('card_number_label'),
      placeholder: text('card_card_number_placeholder'),
      missing: text('card_number_required_message'),
      invalid: text('card_number_invalid_message'),
      information: text('card_fee_notification'),
    }),
    name: input({
      label: text('card_holder_name_label'),
      placeholder: text('card_card_holder_name_placeholder'),
      missing: text('card_holder_name_required_message'),
      invalid: text('card_holder_name_invalid_message'),
    }),
    month: input({
      label: text('card_expiration_month_label'),
      placeholder: text('card_expiration_month_placeholder'),
      missing: text('card_expiration_required_message'),
    }),
    year: input({
      label: text('card_expiration_year_label'),
      placeholder: text('card_expiration_year_placeholder'),
      missing: text('card_expiration_required_message'),
    }),
    cvc: input({
      label: text('card_cvc_code_label'),
      placeholder: text('card_cvc_code_placeholder'),
      missing: text('card_cvc_required_message'),
      invalid: text('card_cvc_invalid_message'),
    }),
    feeUnknown: text('card_fee_unknown'),
    cardType: text('card_type'),
  }),
  totalPriceArea: contentRecord({
    total: text('paymentsite_total_label'),
    continue: text('button_continue'),
    payWithCreditCard: text('credit_card_pay_with_button'),
    payWithIDeal: text('ideal_pay_with_button'),
    pleaseSelectAPaymentMethod: text('paymentmethods_unselected_message'),
    amountChanged: text('paymentsite_amount_changed'),
  }),
  outstandingPayment: contentRecord({
    title: text('paymentsite_outstanding_payment_title'),
    text: text('paymentsite_outstanding_payment_text'),
    message: text('paymentsite_outstanding_payment_open_payment'),
    amount: text('paymentsite_outstanding_payment_amount'),
  }),
  pendingPayment,
  pendingPaymentSSRInfoAreaKontent: converted(
    pendingPayment,
    INITIAL_SSR_INFO_AREA_KONTENT_PROPS,
    ({title, text}) => ({
      title,
      description: text,
      productSelectedText: title,
      productNotSelected: title,
    }),
  ),
  dialogs: contentRecord({
    success: required(linked('paymentsite_payment_succesful', generalDialog)),
    progress: contentRecord({
      icon: none,
      title: text('payment_is_processing'),
      text: text('payment_procressing_message'),
      primaryButtonText: none,
      primaryButtonIcon: none,
      secondaryButtonText: none,
      secondaryButtonIcon: none,
    }),
    /** In the place of `progress`, after a while. */
    slowProgress: contentRecord({
      title: text('payment_takes_longer'),
      text: text('payment_takes_longer_message'),
    }),
    failedToLoad: required(linked('paymentsite_failed_to_load', generalDialog)),
  }),
  condition: requiredLink(
    linked(
      'paymentsite_general_conditions',
      contentRecord({
        text: required(html('general_conditions_checkbox_text')),
        error: required(plainText('general_conditions_checkbox_error')),
      }),
    ),
  ),
  webViewPaymentErrorGeneralInformationModal: asModal(
    required(linked('paymentsite_payment_issue', generalDialog)),
    getIcon,
  ),
  /** May be missing. */
  sessionTimedOutGeneralInformationModal: asModal(
    linked('paymentsite_session_timed_out', generalDialog),
    getIcon,
  ),
  nativePaymentErrorGeneralInformationModal: asModal(
    required(linked('paymentsite_payment_error_try_again', generalDialog)),
    getIcon,
  ),
  paymentAccessibility: contentRecord({
    acceptedCardProviders: text('accepted_card_providers'),
    availableMethodsCount: text('available_methods_count'),
    cvvField: text('cvv_field'),
    outstandingPaymentCount: text('outstanding_payment_count'),
    selectExpirationMonthAndYear: text('select_expiration_month_and_year'),
    totalMethodsCount: text('total_methods_count'),
  }),
});
export type PaymentPageDTO = Content<typeof payment>;
export const INITIAL_PAYMENT_DTO = payment.initial;
export const getPaymentData = pageOperation('getPaymentData', 'paymentKontentAIRepository', payment);
