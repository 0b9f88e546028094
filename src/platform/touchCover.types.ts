import type {ComponentType, PropsWithChildren} from 'react';

/**
 * While it is up, everything on the screen stays in sight but out of reach of touch, keys and screen reader.
 * The screen reader says the label, and that the app is busy.
 */
export type TouchCover = ComponentType<PropsWithChildren<{isUp: boolean; label: string}>>;
