import type {CallFailure, ShoppingState} from '../shoppingState';

/** An answer counts only for the session that it was asked of. */
export const isLive = ({session}: ShoppingState, sessionId?: string) =>
  Boolean(sessionId) && session.data.sessionId === sessionId;

type Rejected = {payload?: unknown; error: {message?: string}};

export const getFailure = ({payload, error}: Rejected) => (payload ?? error.message) as CallFailure;
