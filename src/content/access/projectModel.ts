/**
 * Builds a constant description of the CMS project: its languages with their fallbacks, the
 * content types that the app asks about, the shared snippets and the taxonomy terms. Small helpers
 * expand short lists into records that carry their own codename, and codenamesOf turns such
 * records back into the plain texts that a question needs. The type here ties a key to its own
 * literal: entries('code', 'name') has a code whose codename is 'code', and a misspelt key does
 * not compile. Snippets and languages hold their codenames as plain strings, without that tie.
 */
type Entries<Codename extends string> = {readonly [Name in Codename]: {readonly codename: Name}};

/**
 * The literals are inferred from the arguments, so they must be written out in the call; a list
 * typed as string[] would lose the check on names. Object.fromEntries knows its keys only as
 * strings, and the cast brings the names back. It holds because each argument becomes a key with
 * itself as codename: entries('yes', 'no').yes.codename is 'yes'. A name given twice ends up as
 * one entry.
 */
const entries = <Codename extends string>(...codenames: Codename[]) =>
  Object.fromEntries(codenames.map(codename => [codename, {codename}])) as Entries<Codename>;

/**
 * Fallbacks form a chain that ends at 'default', which names itself: fr-be goes to fr, and fr to
 * default. A walk along the chain must therefore stop at the default language or it never ends.
 * The fallback is a codename such as 'de-de', not a property name such as deDe, and as a plain
 * string it is not checked against the list. Only the default language has no externalId.
 */
const language = (codename: string, name: string, fallback: string, externalId?: string) => ({
  codename,
  name,
  externalId,
  isActive: true,
  isDefault: codename === 'default',
  /** Whose content is given where this language has none. */
  fallback,
});

/**
 * The kinds that a snippet may give to its elements. The signature below also accepts each of them
 * with one "!" at the end, so 'text' and 'text!' compile while '!text' does not. A new kind has to
 * be added here first.
 */
type ElementType =
  'text' | 'rich_text' | 'modular_content' | 'asset' | 'multiple_choice' | 'taxonomy' | 'custom';

/** Elements that several types share; their codenames begin with the snippet's. "!" marks a required one. */
const snippet = (
  codename: string,
  name: string,
  elements: Record<string, ElementType | `${ElementType}!`>,
) => ({
  codename,
  name,
  elements: Object.fromEntries(
    Object.entries(elements).map(([element, type]) => {
      // Two underscores join snippet and element: color in general_color becomes
      // general_color__color. That is the spelling for questions; in an answer getPropertyName may
      // have shortened it, here to general_color_color. The mark is split off into its own field:
      // 'text!' gives type 'text' and required true, 'asset' stays as it is with required false.
      const entry = {
        codename: `${codename}__${element}`,
        type: type.replace('!', ''),
        required: type.endsWith('!'),
        snippetCodename: codename,
      };
      // The key is the full codename, not the short name from the list, so a title is found under
      // extra_services_product_card__product_title. The short name gives undefined, and the type
      // does not warn, since the keys are plain strings here.
      return [entry.codename, entry];
    }),
  ),
});

/** The project of the editors: a dictionary, so that a codename in a question is never a loose text. */
export const projectModel = {
  languages: {
    default: language('default', 'Default project language', 'default'),
    deDe: language('de-de', 'Deutsch', 'default', 'de'),
    en: language('en', 'English', 'default', 'en'),
    enFr: language('en-fr', 'English (France)', 'en', 'en-FR'),
    enEu: language('en-eu', 'English (Others)', 'en', 'en-EU'),
    enNl: language('en-nl', 'English (The Netherlands)', 'en', 'en-NL'),
    enUk: language('en-uk', 'English (United Kingdom)', 'en', 'en-UK'),
    esEs: language('es-es', 'Español', 'default', 'es'),
    fr: language('fr', 'Français', 'default', 'fr'),
    frBe: language('fr-be', 'Français (Belgique)', 'fr', 'fr-BE'),
    frFr: language('fr-fr', 'Français (France)', 'fr', 'fr-FR'),
    itIt: language('it-it', 'Italiano', 'default', 'it'),
    nl: language('nl', 'Nederlands', 'default', 'nl'),
    nlBe: language('nl-be', 'Nederlands (België)', 'nl', 'nl-BE'),
    nlNl: language('nl-nl', 'Nederlands (Nederland)', 'nl', 'nl-NL'),
    ptPt: language('pt-pt', 'Português', 'default', 'pt'),
  },
  collections: {},
  /** Those that the app names in its questions, with the elements that it names. */
  contentTypes: {
    destinations_airport: {codename: 'destinations_airport', elements: entries('code', 'name')},
    destinations_route: {
      codename: 'destinations_route',
      elements: entries('route_departure', 'route_arrival'),
    },
    general_labels: {
      codename: 'general_labels',
      elements: entries('general_labels_total', 'general_labels_continue', 'cancel'),
    },
    general_text_link: {codename: 'general_text_link', elements: entries('text')},
    general_news_item: {
      codename: 'general_news_item',
      elements: {
        ...entries('news_item_mobile_app_area'),
        news_item_type: {
          codename: 'news_item_type',
          options: entries('warning', 'info', 'success', 'error', 'promotion'),
        },
        news_item_show_as_disruption_mobile_app: {
          codename: 'news_item_show_as_disruption_mobile_app',
          options: entries('yes', 'no'),
        },
        news_item_show_as_disruption: {
          codename: 'news_item_show_as_disruption',
          options: entries('yes', 'no'),
        },
      },
    },
    booking_branded_fare: {
      codename: 'booking_branded_fare',
      elements: entries('branded_fare_title', 'branded_fare_code'),
    },
    booking_labels: {
      codename: 'booking_labels',
      elements: entries(
        'add',
        'added',
        'baby',
        'booking_labels_branded_fares',
        'booking_labels_inbound_flight',
        'booking_labels_included',
        'booking_labels_multiple_passengers',
        'booking_labels_outbound_flight',
        'booking_labels_selected',
        'booking_labels_sold_out',
        'departure_to_destination_label',
        'flight',
        'included_with_fare',
        'my_korbelund_back_to_overview_link',
        'my_korbelund_checkin_button',
        'not_available',
        'not_included',
      ),
    },
  },
  contentTypeSnippets: {
    extra_services_product_card: snippet('extra_services_product_card', 'Extra Services - Product Card', {
      product_title: 'text!',
      product_description: 'rich_text!',
      product_add_booking: 'modular_content!',
      product_image: 'asset',
      product_modal_title: 'text',
      product_modal_description: 'rich_text',
    }),
    general_asset_from_bynder: snippet('general_asset_from_bynder', 'General - Asset from Bynder', {
      bynder_asset: 'custom',
      kontent_asset: 'asset',
    }),
    general_booking_product: snippet('general_booking_product', 'General - Booking Product', {
      code: 'text!',
      image: 'asset',
      name: 'text!',
      brief_information: 'text!',
      description: 'rich_text',
      conditions_title: 'text',
      conditions_text: 'rich_text',
    }),
    general_color: snippet('general_color', 'General - Color', {color: 'multiple_choice'}),
    general_hero: snippet('general_hero', 'General - Hero', {header_image: 'asset', header_text: 'text'}),
    general_push_notification: snippet('general_push_notification', 'General - Push Notification', {
      title: 'text',
      description: 'text',
      image: 'asset',
      action_type: 'multiple_choice',
      action_detail: 'text',
      action_params: 'text',
    }),
    general_seo_metadata: snippet('general_seo_metadata', 'General - SEO Metadata', {
      meta_title: 'text',
      meta_title_fallback: 'text',
      meta_description: 'text',
      index_by_search_engines: 'multiple_choice',
    }),
    general_translate: snippet('general_translate', 'General - Translate', {translate_languages: 'taxonomy'}),
    holidays_hotel_cards: snippet('holidays_hotel_cards', 'Holidays - Hotel Cards', {
      holidays_hotel_cards_visible: 'multiple_choice',
      holidays_all_offers_url: 'text',
      holidays_all_offers_button: 'modular_content',
      holidays_badge_text: 'text',
    }),
  },
  taxonomies: {
    mobile_app_area: {
      codename: 'mobile_app_area',
      terms: entries('my_trips', 'homepage', 'search_flight', 'check_in', 'more'),
    },
  },
  workflows: {},
  roles: {},
  assetFolders: {},
  webhooks: {},
};

/** For the elements that a question names. */
export const codenamesOf = (...elements: {codename: string}[]) => elements.map(({codename}) => codename);
