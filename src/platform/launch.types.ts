import type {ComponentType} from 'react';

/** Registers the root component under its name. */
export type Launch = (name: string, root: ComponentType) => void;
