import type {ComponentType, PropsWithChildren} from 'react';

/** Fills the screen and lets everything inside hear swipes and drags. */
export type GestureRoot = ComponentType<PropsWithChildren>;
