import type {PropsWithChildren} from 'react';

/** The feedback forms. */
export const MopinionProvider = ({children}: PropsWithChildren) => children;
