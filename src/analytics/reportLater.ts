import {getStore} from '../core/store/connectedStore';
import type {RootState} from '../core/store/RootState';
import {firstScreen} from '../platform/firstScreen';
import {whenIdle} from '../platform/whenIdle';
import type {AnalyticsEventName, ReportEvent} from './analyticsEvents.types';

/** An event, and the app as it was in that moment. */
export type Report = {
  name: AnalyticsEventName;
  args: unknown[];
  screen: Parameters<ReportEvent>[2];
  state: RootState;
};

const reports: Report[] = [];
let isDue = false;
let isUnderWay = false;

const deliverAll = async () => {
  isDue = true;
  if (isUnderWay) return;
  isUnderWay = true;
  try {
    await firstScreen;
    while (isDue) {
      isDue = false;
      // After a decision of the traveller Firebase, too, has then heard what it may collect.
      await whenIdle();
      const {deliver, replay} = await import('./deliver');
      // One after the other, so that they arrive in their order.
      for (let report = reports.shift(); report; report = reports.shift()) await deliver(report);
      await replay(deliverAll);
    }
  } catch {
    // What delivers did not load. The next event asks for it again.
  }
  isUnderWay = false;
};

/** Costs whoever reports no more than a line in a list: all else waits until nobody waits for the app. */
export const reportLater: ReportEvent = (name, args, screen) => {
  reports.push({name, args, screen, state: getStore().getState()});
  deliverAll();
};
