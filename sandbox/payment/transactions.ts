import {approvePayment, beginPayment, declinePayment} from '../shopping/payments';
import {findSession, getMoney, type Opened, toCents} from '../shopping/sessions';
import {now, type World} from '../world';

/** A payment, from the moment at which the traveller asked for it. */
export type Transaction = {
  id: string;
  bookingReference: string;
  /** Without one it is for what the booking owes. */
  sessionId?: string;
  method: 'ideal' | 'card';
  /** As the booking remembers it. */
  paymentType: string;
  /** With the fee of the card. */
  amount: number;
  fee?: number;
  /** Of a card nothing is kept but its last four digits. */
  cardEnding?: string;
  language: string;
  returnUrl: string;
  status: 'Action' | 'Pending' | 'Approved' | 'Declined';
  /** What the bank will say by itself, and when. */
  decision: {status: 'Approved' | 'Declined'; at: number};
};

const MINUTE = 60_000;
/** Who leaves the bank's page open has not paid. */
const LAPSES_AFTER = 15 * MINUTE;

type Order = Omit<Transaction, 'id' | 'bookingReference' | 'sessionId' | 'status' | 'decision'> & {
  status: 'Action' | 'Pending';
};

export const beginTransaction = (opened: Opened, order: Order): Transaction => {
  const {world, session, booking} = opened;
  const transaction: Transaction = {
    ...order,
    // A character that an address cannot have in its path.
    id: `pay/${now(world).toString(36)}-${world.transactions.length + 1}`,
    sessionId: session.id,
    bookingReference: booking.reference,
    decision: {status: 'Declined', at: now(world) + LAPSES_AFTER},
  };
  world.transactions.push(transaction);
  beginPayment(opened, order.paymentType);
  return transaction;
};

const open = (world: World, {sessionId, bookingReference}: Transaction): Opened | undefined => {
  const booking = world.bookings.find(({reference}) => reference === bookingReference);
  const session = {id: '', bookingReference, usedAt: now(world), chosen: {}};
  return sessionId ? findSession(world, sessionId) : booking && {world, session, booking};
};

const isOpen = ({status}: Transaction) => status === 'Action' || status === 'Pending';

/**
 * Nothing is taken for a session that has ended, as what was chosen in it is gone, nor for what somebody else has taken
 * or paid meanwhile.
 */
export const endTransaction = (world: World, transaction: Transaction, status: 'Approved' | 'Declined') => {
  if (!isOpen(transaction)) return;
  const {amount, fee = 0} = transaction;
  const opened = open(world, transaction);
  const isStillDue = opened && getMoney(opened).balanceDue === toCents(amount - fee);
  transaction.status = isStillDue ? status : 'Declined';
  if (isStillDue && status === 'Approved') return approvePayment(opened, fee);
  const rest = open(world, {...transaction, sessionId: undefined});
  if (rest) declinePayment(rest, transaction.paymentType);
};

/** Lets the banks say what they have to say by now. */
export const hearBanks = (world: World) => {
  for (const transaction of world.transactions)
    if (transaction.decision.at <= now(world))
      endTransaction(world, transaction, transaction.decision.status);
};

export const decideLater = (
  world: World,
  transaction: Transaction,
  status: 'Approved' | 'Declined',
  after = 0,
) => {
  transaction.decision = {status, at: now(world) + after};
  hearBanks(world);
};
