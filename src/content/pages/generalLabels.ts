import {type Content, constant, contentRecord, text} from '../elements/contentRecord';
import {pageOperation} from './contentOperation';

/** What screen readers say of controls that all pages share. */
export const generalLabels = contentRecord({
  accessibility: contentRecord({
    stepper: text('stepper'),
    back: text('back_button'),
    carousel: text('carousel'),
    nextItem: text('next_item'),
    previousItem: text('previous_item'),
    activateItem: text('activate_item'),
  }),
});
export type GeneralLabelsDTO = Content<typeof generalLabels>;
export const INITIAL_GENERAL_LABELS_DTO = generalLabels.initial;
export const getGeneralLabelsData = pageOperation(
  'getGeneralLabelsData',
  'generalLabelsKontentAIRepository',
  generalLabels,
);

/** Of the same item, for pages that ask it for these alone. */
export const generalButtons = contentRecord({
  total: text('general_labels_total'),
  continue: text('general_labels_continue'),
  cancel: text('cancel'),
});

export const disruptionBannersAccessibilityLabels = contentRecord({
  alertType: contentRecord({
    promotion: constant('Promotion'),
    information: constant('Information'),
    success: constant('Success'),
    warning: constant('Warning'),
    error: constant('Error'),
  }),
  previousButtonLabel: text('mobile_disruption_banners_previous_button_label'),
  nextButtonLabel: text('mobile_disruption_banners_next_button_label'),
  dismissButtonLabel: text('mobile_disruption_banners_dismiss_button_label'),
  buttonHint: {...constant('Navigates to a web page'), initial: ''},
});
export type DisruptionBannersAccessibilityLabelsDTO = Content<typeof disruptionBannersAccessibilityLabels>;
export const INITIAL_DISRUPTION_BANNERS_ACCESSIBILITY_LABELS_DTO =
  disruptionBannersAccessibilityLabels.initial;
export const getDisruptionBannersAccessibilityLabelsData = pageOperation(
  'getDisruptionBannersAccessibilityLabelsData',
  'disruptionBannersKontentAIRepository',
  disruptionBannersAccessibilityLabels,
);
