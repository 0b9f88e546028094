import type {PropsWithChildren} from 'react';

/** Hands a flight search over to the web shop. */
export const WebBasedBookingWrapper = ({children}: PropsWithChildren) => children;
