import {type Ask, json, notFound, type Route} from '../route';
import {approvePayment} from '../shopping/payments';
import {getMoney} from '../shopping/sessions';
import type {World} from '../world';
import {inSession, REFUSALS} from './inSession';

/** Ends an order that costs nothing: what was chosen, or another flight, belongs to the booking then. */
const payNothing = (ask: Ask, world: World) => {
  const {shoppingSessionId} = json<{shoppingSessionId: string}>(ask);
  if (!shoppingSessionId) return notFound;
  return inSession(opened => {
    if (getMoney(opened).balanceDue > 0) return REFUSALS.unavailable;
    approvePayment(opened);
    return {json: {data: {transactionId: `free-${shoppingSessionId}`}, links: []}};
  })({...ask, params: {id: shoppingSessionId}}, world);
};

export const paymentRoutes: Route[] = [['POST', '/backend/payment/v2/', payNothing]];
