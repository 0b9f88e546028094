/*
 * Builds the payloads for views of screens and for what is done with buttons, links, switches and
 * other controls. Apart from the view, each entry only names its fields and leaves the rest to
 * `tellBoth`, which passes no screen, so the current one is used. An address goes to Firebase as
 * `link_url` and to Snowplow as `outbound_link`.
 */
import type {PayloadTable} from './payloads.types';
import {tellBoth} from './tellBoth';

/** Of screens, and of the controls that any of them can have. */
export const screenPayloads = {
  // Goes without `tellBoth` because Snowplow's view also tells whether notifications are allowed.
  screenViewEvent: base => ({
    firebase: base.getFirebaseBaseCustomEventPayload('SCREEN_VIEW'),
    snowplow: base.getSnowPlowScreenViewEventPayload(),
  }),
  carouselImpressionEvent: (base, label) =>
    tellBoth(base, 'CAROUSEL_IMPRESSION', {}, {carousel_slide: label}, {label}),
  // The result is sent as the text 'true' or 'false', not as a boolean.
  newsLetterEvent: (base, isSuccessful) => {
    const outcome = {succesful_submission: String(isSuccessful)};
    return tellBoth(base, 'NEWS_LETTER', {}, outcome, outcome);
  },
  // The defaults replace `undefined`, which `reportPress` passes for both addresses: they then go
  // out as '', while an empty id is left out.
  selectButtonEvent: (base, text, link = '', deeplink = '', componentId = '') =>
    tellBoth(
      base,
      'SELECT_BUTTON',
      {
        component_text: text,
        component_name: 'button',
        deeplink,
        ...(componentId && {component_id: componentId.toLowerCase()}),
      },
      {link_url: link},
      {outbound_link: link},
    ),
  selectLinkEvent: (base, text, link, deeplink) =>
    tellBoth(
      base,
      'SELECT_LINK',
      {component_text: text, component_name: 'button', deeplink},
      {link_url: link},
      {outbound_link: link},
    ),
  selectCheckboxEvent: (base, isChecked) =>
    tellBoth(base, 'SELECT_CHECKBOX', {
      component_status: isChecked ? 'check' : 'uncheck',
      component_name: 'checkbox',
    }),
  selectSwitchEvent: (base, text) =>
    tellBoth(base, 'SELECT_SWITCH', {component_text: text, component_name: 'switch'}),
  selectMainNavigationEvent: (base, text) =>
    tellBoth(base, 'SELECT_MAIN_NAVIGATION', {component_text: text, component_name: 'main_navigation'}),
  selectTooltipEvent: base => tellBoth(base, 'SELECT_TOOLTIP', {component_name: 'tooltip'}),
  selectDropdownEvent: (base, text) =>
    tellBoth(base, 'SELECT_DROPDOWN', {component_name: 'Dropdown', component_text: text}),
  languageSelectorEvent: (base, tag) => tellBoth(base, 'LANGUAGE_SELECTOR', {selected_language: tag}),
  // The fields of the error are shared ones, so a base field of the same name overwrites them.
  onScreenErrorEvent: (base, error) => tellBoth(base, 'ON_SCREEN_ERROR', error),
  // A failed attempt is told by the missing `login_status`; Firebase gets the login channel either
  // way.
  accountActivityEvent: (base, isSuccessful) =>
    tellBoth(base, 'ACCOUNT_ACTIVITY', isSuccessful ? {login_status: 'succesful login'} : {}, {
      login_channel: 'email',
    }),
  identityServiceBannerEvent: (base, fields) => tellBoth(base, 'IDENTITY_SERVICE_BANNER', fields),
} satisfies Partial<PayloadTable>;
