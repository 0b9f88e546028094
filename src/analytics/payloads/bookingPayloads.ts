/*
 * Builds the payloads for extras added to a booking, for what was paid, for a changed flight and
 * for the recommended extras. The three simple additions go through `tellBoth`; the others put
 * each collector's payload together by hand, because the fields, the event key or even the set of
 * collectors differ. The mappers reduce the session to analytics fields, which are spread over the
 * base fields, so a mapped field wins over a base field of the same name.
 */
import {ProductCategoryEnum} from '../../common/enums';
import {
  mapBookingDataToGoShowResultPurchaseFirebase,
  mapBookingDataToGoShowResultScreenView,
} from '../booking/goShow';
import {mapBookingDataToTrackRevenue, snowplowMapBookingDataToTrackRevenue} from '../booking/trackRevenue';
import {SNOWPLOW_EVENT_NAME} from '../eventNames';
import {
  ROUTE_NAME_TO_EVENT_SCREEN_NAME_MAP as SCREENS,
  EXTENDED_ROUTE_NAME_FOR_ANALYTICS as VIEW,
} from '../screens';
import type {PayloadTable} from './payloads.types';
import {tellBoth} from './tellBoth';

/** Of changes to a booking. */
export const bookingPayloads = {
  addSeatEvent: base => tellBoth(base, 'ADD_SEAT'),
  addCabinLuggageEvent: base => tellBoth(base, 'ADD_CABIN_LUGGAGE'),
  addHoldLuggageEvent: base => tellBoth(base, 'ADD_HOLD_LUGGAGE'),
  trackRevenue: (base, session, category, holdLuggage, cabinLuggage) => {
    // Any category but cabin luggage gets the hold luggage, seats included. Both mappers below
    // receive the same choice.
    const availability = category === ProductCategoryEnum.CabinLuggage ? cabinLuggage : holdLuggage;
    const order = mapBookingDataToTrackRevenue(session, category, availability);
    const change = snowplowMapBookingDataToTrackRevenue(session, category, availability);
    const {pax_amount, ...counts} = order.passengerCounts;
    // Fixed, so the purchase is put down to 'checkout/confirm' whatever screen is current when it
    // is reported.
    const screen = SCREENS[VIEW.PAYMENT_SUCCESS];
    // Firebase gets the total as a number, Snowplow as the mapper gave it. In the Snowplow part
    // the order counts: `event` must follow the base fields to replace the purchase name, and
    // where the inbound and outbound payloads share a key, the outbound value stays.
    return {
      firebase: {
        ...base.getFirebaseBaseCustomEventPayload('PURCHASE', screen),
        items: order.items,
        value: Number(order.totalValue),
        currency: 'EUR',
        transaction_id: order.transactionId,
        ...counts,
        pax_amount,
        booking_type: order.bookingType,
      },
      snowplow: {
        ...base.getSnowPlowBaseCustomEventPayload('PURCHASE', screen),
        // It travels as a view of the screen that says so, with the order on it.
        event: SNOWPLOW_EVENT_NAME.SCREEN_VIEW,
        ...change.existingInboundPayload,
        ...change.existingOutboundPayload,
        value: order.totalValue,
        my_pnr: change.bookingRef,
        mutated_total_price_booking: change.mutated_total_price_booking,
        my_carrier: change.my_carrier,
        ...change.snowplowPassengerCounts,
        booking_type: order.bookingType,
        my_bookingtype: 'TOP',
        existing_booking_ancillaries: change.existing_booking_ancillaries,
        payments: change.payments,
      },
    };
  },
  // Firebase learns only the booking type of the change, under the name `changeflight_direction`,
  // while Snowplow gets every field of the mapping.
  goShowResultScreenViewEvent: (base, session, bound, fare) => {
    const change = mapBookingDataToGoShowResultScreenView(session, bound, fare);
    const screen = SCREENS[VIEW.GO_SHOW_RESULT_SUCCESS];
    return {
      firebase: {
        ...base.getFirebaseBaseCustomEventPayload('SCREEN_VIEW', screen),
        changeflight_direction: change.booking_type,
      },
      snowplow: {...base.getSnowPlowScreenViewEventPayload(screen), ...change},
    };
  },
  // Leaves out `snowplow`, which `AnalyticsEventPayloads` allows: this purchase goes to Firebase
  // alone.
  goShowResultPurchaseEvent: (base, session, bound, fare) => ({
    firebase: {
      ...base.getFirebaseBaseCustomEventPayload('PURCHASE', SCREENS[VIEW.GO_SHOW_RESULT_SUCCESS]),
      ...mapBookingDataToGoShowResultPurchaseFirebase(session, bound, fare),
    },
  }),
  // The collectors know this event under different keys, which `tellBoth` cannot express. Snowplow
  // shares its key with `recommenderBlockEvent`, so `recommender_type` tells them apart:
  // 'ancillary' here, 'booking' there. The chosen product reaches Firebase only.
  ancillaryRecommenderEvent: (base, action, productCode) => ({
    firebase: {
      ...base.getFirebaseBaseCustomEventPayload('ANCILLARY_RECOMMENDER_BLOCK'),
      recommender_action: action,
      selected_ancillary: productCode,
    },
    snowplow: {
      ...base.getSnowPlowBaseCustomEventPayload('RECOMMENDER_BLOCK'),
      recommender_action: action,
      recommender_type: 'ancillary',
    },
  }),
} satisfies Partial<PayloadTable>;
