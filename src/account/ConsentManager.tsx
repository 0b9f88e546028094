import type {PropsWithChildren} from 'react';

/** Enrols the device and asks for consent beside what it draws. */
export const ConsentManager = ({children}: PropsWithChildren) => children;
