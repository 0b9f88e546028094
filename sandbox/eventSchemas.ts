/**
 * The fields of each event that a collector knows. A field is a text unless it says otherwise, one with "?"
 * may be missing, and "*" lets anything in.
 */
type Schemas = Readonly<Partial<Record<string, string>>>;

/**
 * Goes into the base of both collectors, so a field added here is at once required of every event
 * of either.
 */
const SCREEN = 'event screen_name screen_class language country_code recognized_user:boolean environment';
/**
 * The part after the colon is compared with the kind of the value: a 2 passes, the text "2" does
 * not.
 */
const PARTY = 'nr_adults:number nr_children:number nr_babies:number';
const SEATS = 'pax_amount:number nr_seats:number';
/**
 * The price has no kind of its own here and so has to be sent as text.
 */
const DATE_SELECTION = `item_category item_price ${PARTY}`;
/**
 * Each collector adds its own field for the link: outbound_link for Snowplow, link_url for
 * Firebase.
 */
const BUTTON = 'component_text component_name deeplink';

/**
 * Writes the names out twice, first for the way out and then for the way back: "existing_WAY_date"
 * becomes "existing_outbound_date existing_inbound_date". The capitals keep the mark apart from
 * the rest of a name.
 */
const forBothWays = (names: string) =>
  ['outbound', 'inbound'].map(way => names.replaceAll('WAY', way)).join(' ');

/** A view of the page that ends an order or a free change of flight says what was changed. */
const CHANGE = `${forBothWays(
  `existing_WAY_arrival existing_WAY_date existing_WAY_departure existing_WAY_flight_label
  existing_WAY_flight_number existing_WAY_flight_price_class existing_WAY_price_class existing_WAY_flight_cost
  existing_WAY_time existing_WAY_fare_key existing_WAY_type_fare existing_WAY_ancillaries:list
  mutated_WAY_ancillaries:list mutated_WAY_arrival mutated_WAY_date mutated_WAY_departure
  mutated_WAY_flight_cost mutated_WAY_flight_label mutated_WAY_flight_number mutated_WAY_time
  mutated_WAY_fare_key`,
)} value my_pnr existing_total_price_booking mutated_total_price_booking my_carrier booking_type my_bookingtype
  payment_amount ${PARTY} existing_booking_ancillaries:list payments:list`;
/**
 * Puts the "?" behind the kind, where findFault looks for it: "value nr_adults:number" becomes
 * "value? nr_adults:number?". Give it no field that is optional already, as a second "?" would end
 * up in the name or the kind.
 */
const allOptional = (fields: string) => fields.replace(/(\S+)/g, '$1?');

/**
 * An empty text is an event without fields of its own, which is not the same as an event that
 * isn't listed: that one is refused. Line breaks within a text do no harm, since fields are split
 * on white space.
 */
const ofSnowplow: Schemas = {
  'unified/AcceptNoCookies': 'user_permissions',
  'unified/AcceptAllCookies': 'user_permissions',
  'unified/SaveCookies': 'user_permissions',
  'unified/ScreenView': `user_notification_consent? ${allOptional(CHANGE)}`,
  'unified/CarouselImpression': 'label',
  'unified/NewsLetter': 'succesful_submission',
  'unified/SelectButton': `${BUTTON} component_id? outbound_link`,
  'unified/SelectLink': `${BUTTON} outbound_link`,
  'unified/SelectCheckbox': 'component_status component_name',
  'unified/SelectSwitch': 'component_text component_name',
  'unified/SelectMainNavigation': 'component_text component_name',
  'unified/SelectTooltip': 'component_name',
  'unified/SelectDropdown': 'component_text component_name',
  'unified/BookingFlightSearch': `${PARTY} quillmark:boolean booking_type queryDate arrivalStation
    departureStation prefilled:boolean`,
  'unified/BoardingPass': '*',
  'unified/LanguageSelector': 'selected_language',
  'unified/FlightStatusSearch': 'flight_number arrival departure outbound_date',
  'unified/AccountActivity': 'login_status?',
  'unified/IdentityServiceBanner': '*',
  'unified/recommender_block': `recommender_action recommender_type ${allOptional(
    `recommender_price:number outbound_arrival outbound_departure outbound_date outbound_time inbound_arrival
    inbound_departure inbound_date inbound_time booking_type ${PARTY} user_permissions`,
  )}`,
  'app/AddNewTrip': `${PARTY} outbound_date inbound_date`,
  'app/SelectDepartureDate': `${DATE_SELECTION} departure`,
  'app/SelectReturnDate': `${DATE_SELECTION} return`,
  'app/ConfirmDateSelection': `${DATE_SELECTION} departure? return?`,
  'app/AddSeat': '',
  'app/AddCabinLuggage': '',
  'app/AddHoldLuggage': '',
  'app/CheckIn': 'arrivalCode? departureCode? flightDate? flightLabel? flightNumber? flighttime?',
  'app/ViewNotification': '*',
  'app/OpenNotification': '*',
  'app/PushNotification': `notification_action notification_interaction_id? notification_treatment_id?
    notification_consent?`,
  'app/OnScreenError': 'error_name error_text error_type',
};

/**
 * Largely the same events as above under other names, but the fields differ, so a change on one
 * side is not to be copied blindly: a flight search needs the seat counts here and not there.
 */
const ofFirebase: Schemas = {
  consent_banner: 'consent_banner_data',
  screen_view: 'changeflight_direction?',
  carousel_impression: 'carousel_slide',
  newsletter: 'succesful_submission',
  select_button: `${BUTTON} component_id? link_url`,
  select_link: `${BUTTON} link_url`,
  select_checkbox: 'component_status component_name',
  select_switch: 'component_text component_name',
  select_main_navigation: 'component_text component_name',
  select_tooltip: 'component_name',
  select_dropdown: 'component_text component_name',
  booking_flight_search: `${PARTY} ${SEATS} quillmark:boolean booking_type outbound_departure_date
    inbound_departure_date route outbound_arrival outbound_departure funnel_step`,
  boarding_pass: `${PARTY} ${SEATS} booking_type boarding_pass_action`,
  language_selector: 'selected_language',
  flight_status_search: 'flight_number route departure_date',
  account_activity: 'login_status? login_channel',
  IdentityServiceBanner: '*',
  recommender_block: `recommender_action recommender_price:number outbound_arrival outbound_departure
    outbound_departure_date inbound_arrival? inbound_departure? inbound_date? booking_type currency`,
  ancillary_recommender_block: 'recommender_action selected_ancillary',
  add_new_trip: `${PARTY} ${SEATS} outbound_departure_date inbound_departure_date days_until_departure:number`,
  select_departure_date: `${DATE_SELECTION} departure_date`,
  select_return_date: `${DATE_SELECTION} return_date`,
  confirm_date_selection: `${DATE_SELECTION} departure_date? return_date?`,
  add_seat: '',
  add_cabin_luggage: '',
  add_hold_luggage: '',
  check_in: 'departure_date?',
  view_notification: '*',
  open_notification: '*',
  push_notification: `notification_action notification_interaction_id? notification_treatment_id?
    notification_consent?`,
  onscreen_error: 'error_name error_text error_type',
  purchase: `items:list value:number currency transaction_id ${PARTY} nr_seats:number pax_amount? booking_type
    changeflight_direction?`,
};

/**
 * The keys are the collector names that findFault accepts. The base is checked along with the own
 * fields of an event, even when those are "*".
 */
export const schemas = {
  snowplow: {
    events: ofSnowplow,
    base: `${SCREEN} user_logged_in korbelund_marketing_id? korbelund_device_id?`,
  },
  firebase: {
    events: ofFirebase,
    base: `${SCREEN} user_login_status user_permissions marketing_id user_id? marketing_id_wz?`,
  },
};

/**
 * typeof says "object" for an array as well as for null, so both get a name first. A plain object
 * stays "object", which no field in the tables asks for.
 */
const kindOf = (value: unknown) =>
  Array.isArray(value) ? 'list' : value === null ? 'nothing' : typeof value;

/** Why a collector refuses an event; nothing when all is well. */
export const findFault = (
  collector: keyof typeof schemas,
  schema: string,
  data: Readonly<Record<string, unknown>>,
) => {
  const {events, base} = schemas[collector];
  // Compared with undefined and not tested for being falsy, because the empty text of an event
  // such as add_seat is a valid schema.
  const own = events[schema];
  if (own === undefined) return `No schema for "${schema}"`;
  // Base fields come first and the own fields after them; if both had the same name, the own one
  // would replace the other in the map. The filter drops the empty piece that an event without own
  // fields leaves behind.
  const fields = new Map(
    `${base} ${own}`
      .split(/\s+/)
      .filter(Boolean)
      .map(field => {
        // "nr_adults:number?" gives the name "nr_adults" and the kind "number"; "language" has no
        // colon and becomes a string.
        const [name = '', kind = 'string'] = field.replace('?', '').split(':');
        return [name, {kind, isOptional: field.endsWith('?')}];
      }),
  );
  // Stops at the first fault, in the order of the fields, so an event with several faults shows
  // them one at a time.
  for (const [name, {kind, isOptional}] of fields) {
    // Turns null into undefined: a null counts as missing, which is fine for an optional field and
    // a fault for a required one.
    const value = data[name] ?? undefined;
    // The "*" sits in the map like a field but stands for no value, so it must be passed over
    // here.
    if (name === '*' || (value === undefined && isOptional)) continue;
    if (value === undefined) return `"${name}" is missing`;
    if (kindOf(value) !== kind) return `"${name}" is no ${kind}`;
  }
  // Goes by the keys and not the values: an unknown name is found even if its value is undefined.
  const unknown = Object.keys(data).find(name => !fields.has(name));
  return unknown && !fields.has('*') ? `"${unknown}" is not in the schema` : undefined;
};
