import {
  flag,
  listOf,
  optional,
  plain,
  problem,
  text,
  underKey,
  type Wire,
  wireRecord,
} from '../core/net/wireRecord';

/** What the device-information service speaks. */

export enum ConsentStatus {
  Initial = 'Initial',
  Changed = 'Changed',
  Switched = 'Switched',
  Merged = 'Merged',
  Updated = 'Updated',
}

export enum PushTokenStatus {
  None = 'None',
  Active = 'Active',
  Expired = 'Expired',
}

export enum VersionInformationResponseUpdateActionEnum {
  NoUpdate = 'NoUpdate',
  OptionalUpdate = 'OptionalUpdate',
  ForcedUpdate = 'ForcedUpdate',
}

/** `name` is a `CONSENT_NAME`. */
export const ConsentItem = wireRecord({name: text, value: flag});

export const DeviceInformationResponse = wireRecord({
  appDeviceId: optional(text),
  krId: optional(text),
  krConsents: optional(listOf(ConsentItem)),
  krConsentStatus: optional(plain<`${ConsentStatus}`>()),
  locale: optional(text),
  recognized: optional(flag),
  pushTokenStatus: optional(plain<`${PushTokenStatus}`>()),
  userId: optional(text),
  marketingDataId: optional(text),
});
export const DeviceInformationResponseEnvelope = wireRecord({data: optional(DeviceInformationResponse)});

export const EnrollDeviceRequest = wireRecord({locale: text});

export const UpdateDeviceRequest = wireRecord({
  pushToken: optional(text),
  locale: optional(text),
  krConsents: optional(listOf(ConsentItem)),
  krId: optional(text),
});

export const VersionInformationResponse = wireRecord({
  updateAction: plain<`${VersionInformationResponseUpdateActionEnum}`>(),
  appStoreUrl: text,
});
export const VersionInformationResponseEnvelope = wireRecord({data: optional(VersionInformationResponse)});

// What the service answers to a call that it refuses. The app goes by the status alone.

/** @public */
export const InternalServerError = wireRecord({...problem, operationId: text});
/** @public */
export const NotFound = wireRecord(problem);
/** @public */
export const Unauthorized = wireRecord(problem);

const ParameterValidationErrorInvalidParametersInner = wireRecord({
  name: optional(text),
  reason: optional(text),
});
/** @public */
export const ParameterValidationError = wireRecord({
  ...problem,
  invalidParameters: underKey(
    'invalid-parameters',
    optional(listOf(ParameterValidationErrorInvalidParametersInner)),
  ),
});

export type ConsentItem = Wire<typeof ConsentItem>;
export type DeviceInformationResponse = Wire<typeof DeviceInformationResponse>;
export type DeviceInformationResponseEnvelope = Wire<typeof DeviceInformationResponseEnvelope>;
export type EnrollDeviceRequest = Wire<typeof EnrollDeviceRequest>;
export type UpdateDeviceRequest = Wire<typeof UpdateDeviceRequest>;
export type VersionInformationResponse = Wire<typeof VersionInformationResponse>;
export type VersionInformationResponseEnvelope = Wire<typeof VersionInformationResponseEnvelope>;
