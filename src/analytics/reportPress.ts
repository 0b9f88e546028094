import {analyticsEvents} from './useAnalyticsEvents';

/** Of a button that opens no address. `selectButtonEvent` takes the address of any other. */
export const reportPress = (componentText: string, componentId?: string) =>
  analyticsEvents.selectButtonEvent(componentText, undefined, undefined, componentId);
