import type {ComponentType, PropsWithChildren, Ref} from 'react';

export type SnappingRowHandle = {
  /** Who wants less motion is there at once. */
  scrollTo: (offset: number, isAnimated: boolean) => void;
};

/** A row that the user moves sideways. It comes to rest at whole intervals from its start, or at its end. */
export type SnappingRow = ComponentType<
  PropsWithChildren<{
    ref?: Ref<SnappingRowHandle>;
    testID?: string;
    interval: number;
    /** How many places it can rest at. With one it does not move. */
    stops: number;
    onScroll: (offset: number) => void;
  }>
>;
