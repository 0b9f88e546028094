import {useSyncExternalStore} from 'react';
import type {BottomSheetId, SheetPayloads} from './SheetPayloads';

type ShownSheet<Id extends BottomSheetId> = {
  payload: SheetPayloads[Id];
  /** On its way out. */
  isLeaving: boolean;
  /** What the screen reader calls it. */
  label?: string;
  /** Whether the back button and a touch beside it close it. */
  isCloseable?: boolean;
};
/** The last one lies on top. */
type ShownSheets = {[Id in BottomSheetId]?: ShownSheet<Id>};

let shownSheets: ShownSheets = {};
const listeners = new Set<() => void>();

const change = (changed: ShownSheets) => {
  shownSheets = changed;
  for (const listener of listeners) listener();
};

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

const update = (id: BottomSheetId, changes: Partial<Omit<ShownSheet<BottomSheetId>, 'payload'>>) => {
  const sheet = shownSheets[id];
  if (sheet) change({...shownSheets, [id]: {...sheet, ...changes}});
};

/** Opens a sheet from anywhere. It answers through the callbacks in its payload. */
export const showSheet = <Id extends BottomSheetId>(id: Id, payload: SheetPayloads[Id]) =>
  change({...shownSheets, [id]: {...shownSheets[id], payload, isLeaving: false}});

export const hideSheet = (id: BottomSheetId) => update(id, {isLeaving: true});

export const getSheetIds = (sheets = shownSheets) => Object.keys(sheets) as BottomSheetId[];

export const hideAllSheets = () => getSheetIds().forEach(hideSheet);

/** For the sheets themselves and what holds them. */
export const describeSheet = (id: BottomSheetId, label: string, isCloseable: boolean) =>
  update(id, {label, isCloseable});

export const dropSheet = (id: BottomSheetId) => {
  const {[id]: _, ...others} = shownSheets;
  change(others);
};

export const useShownSheets = () => useSyncExternalStore(subscribe, () => shownSheets);
