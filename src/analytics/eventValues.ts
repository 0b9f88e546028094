/** Fixed values that events carry. */

export enum PUSH_NOTIFICATION_ACTION {
  RECEIVED = 'received',
  OPENED = 'opened',
  /**
   * With this action `pushNotificationEvent` takes the onboarding screen and sends the answer,
   * leaving out the interaction and treatment ids.
   */
  CONSENT = 'consent',
}

export enum PUSH_NOTIFICATION_CONSENT {
  ALLOW = 'allow',
  DO_NOT_ALLOW = 'do not allow',
}

/**
 * A received or opened message is put down to this pair, whichever screen the app shows at that
 * moment.
 */
export const PUSH_NOTIFICATION_SCREEN = {NAME: 'notification', CLASS: 'notification'} as const;

export enum FarePayloadType {
  A = 'A',
  B = 'B',
  C = 'C',
}

export enum ItemTypeForTrackingRevenue {
  Seat = 'seatreservation',
  Holdluggage = 'holdluggage',
  Handluggage = 'handluggage',
}

export enum FlightLabelPayloadType {
  KB = 'KB',
  KF = 'KF',
}

export enum RecommenderActionType {
  VIEWED = 'viewed',
  SELECTED = 'selected',
}

export enum AncillaryRecommenderActionType {
  VIEWED = 'viewed',
  SELECTED = 'selected',
}
