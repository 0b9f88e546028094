/*
 * Lists the payments, newest first, and lets the tester decide the open ones in place of the bank.
 * A decision is written into the transaction in the world, and the drawing after it shows how the
 * payment stands then.
 */
import {button, changeWorld, note, readWorld, table} from '../kit.js';

const euros = new Intl.NumberFormat('en-IE', {style: 'currency', currency: 'EUR'});

const STATES = {Action: 'at the bank', Pending: 'under way', Approved: 'paid', Declined: 'declined'};

/**
 * The list is replaced as a whole, so the others go back as they were just read.
 */
const decide = async (id, status) => {
  const {transactions} = await readWorld();
  // At once: the time has come long ago.
  await changeWorld({
    transactions: transactions.map(one => (one.id === id ? {...one, decision: {status, at: 0}} : one)),
  });
};

/**
 * Every row has the same two buttons; a label such as "Approve RT7M4K" tells them apart for a
 * screen reader.
 */
const named = (element, name) => Object.assign(element, {ariaLabel: name});

/**
 * Only a payment at the bank or under way gets the two buttons.
 */
const row = ({id, bookingReference, paymentType, amount, status}) => {
  const isOpen = status === 'Action' || status === 'Pending';
  const choice = (name, decision) =>
    named(
      button(name, () => decide(id, decision)),
      `${name} ${bookingReference}`,
    );
  return [
    bookingReference,
    `${euros.format(amount)}, ${paymentType}: ${STATES[status]}`,
    ...(isOpen ? [choice('Approve', 'Approved'), choice('Decline', 'Declined')] : []),
  ];
};

export const payments = {
  title: 'Payments',
  show: ({transactions}) => [
    table(transactions.toReversed().map(row)),
    note(
      'Be the bank. Who leaves its page open can pay again once the payment is declined, or after 15 minutes.',
    ),
  ],
};
