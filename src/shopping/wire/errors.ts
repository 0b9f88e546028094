import {
  anything,
  eitherOf,
  listOf,
  optional,
  plain,
  problem,
  underKey,
  wireRecord,
} from '../../core/net/wireRecord';

/** What the service answers to a call that it refuses. The app goes by the status alone. */

export enum ErrorCode {
  Required = 'REQUIRED',
  AccountMismatch = 'ACCOUNT_MISMATCH',
  InvalidFormat = 'INVALID_FORMAT',
  InvalidInput = 'INVALID_INPUT',
}

export const Forbidden = wireRecord(problem);
export const Unauthorized = wireRecord(problem);
export const NotFound = wireRecord(problem);
export const InternalServerError = wireRecord({...problem, operationId: anything});

export const OperationFailedError = wireRecord({
  ...problem,
  operationId: optional(anything),
  errorCode: optional(anything),
  errorType: optional(anything),
});

export const InvalidParameter = wireRecord({
  name: optional(anything),
  reason: optional(anything),
  errorCode: optional(plain<`${ErrorCode}`>()),
  names: optional(anything),
  passengerNumber: optional(anything),
});
export const ParameterValidationError = wireRecord({
  ...problem,
  invalidParameters: underKey('invalid-parameters', optional(listOf(InvalidParameter))),
});

export const ApplyVoucher400Response = eitherOf(OperationFailedError, ParameterValidationError);
