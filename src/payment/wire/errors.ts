import {anything, eitherOf, listOf, optional, problem, underKey, wireRecord} from '../../core/net/wireRecord';

/** What the service answers to a call that it refuses. The app goes by the status alone. */

export const Forbidden = wireRecord(problem);
export const NotFound = wireRecord(problem);
export const Unauthorized = wireRecord({...problem, reason: optional(anything)});
export const InternalServerError = wireRecord({...problem, operationId: anything});

export const OperationFailedError = wireRecord({
  ...problem,
  operationId: optional(anything),
  errorCode: optional(anything),
  errorType: optional(anything),
});

export const ParameterValidationErrorInvalidParametersInner = wireRecord({
  name: optional(anything),
  reason: optional(anything),
});
export const ParameterValidationError = wireRecord({
  ...problem,
  invalidParameters: underKey(
    'invalid-parameters',
    optional(listOf(ParameterValidationErrorInvalidParametersInner)),
  ),
});

export const GetPaymentMethods400Response = eitherOf(OperationFailedError, ParameterValidationError);
