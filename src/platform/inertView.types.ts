import type {ComponentType, PropsWithChildren} from 'react';

/** Fills its place. While it is inert, all that it holds stays in sight but out of reach of touch, keys and screen reader. */
export type InertView = ComponentType<PropsWithChildren<{isInert: boolean}>>;
