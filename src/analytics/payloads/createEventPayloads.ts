/*
 * Finds the function for an event by its name and calls it with base payloads made afresh from the
 * given state and screen, followed by the reported arguments. The cast ties the function's
 * parameters to `Name`.
 */
import type {RootState} from '../../core/store/RootState';
import type {AnalyticsEventName, AnalyticsEvents} from '../analyticsEvents.types';
import type {AnalyticsScreen} from '../screens';
import {createBasePayloads} from './basePayloads';
import {bookingPayloads} from './bookingPayloads';
import {cookiePayloads} from './cookiePayloads';
import {flightPayloads} from './flightPayloads';
import {notificationPayloads} from './notificationPayloads';
import type {CreatePayloads, PayloadTable} from './payloads.types';
import {screenPayloads} from './screenPayloads';

/**
 * The type demands an entry for each event name, so an event without a payload fails to compile.
 * Of two entries with one name the later spread would win.
 */
const payloads: PayloadTable = {
  ...screenPayloads,
  ...cookiePayloads,
  ...notificationPayloads,
  ...flightPayloads,
  ...bookingPayloads,
};

/** What the collectors get of an event, with the app as it was in that moment. */
export const createEventPayloads = <Name extends AnalyticsEventName>(
  name: Name,
  args: Parameters<AnalyticsEvents[Name]>,
  screen: AnalyticsScreen | undefined,
  state: RootState,
) => (payloads[name] as CreatePayloads<Name>)(createBasePayloads(state, screen), ...args);
