import {createContext, useSyncExternalStore} from 'react';
import type {BottomSheetId, SheetPayloads} from './SheetPayloads';

type ShownSheet<Id extends BottomSheetId> = {
  id: Id;
  payload: SheetPayloads[Id];
  /** Tells one opening from the next. */
  opening: number;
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
let openings = 0;
const listeners = new Set<() => void>();

const change = (changed: ShownSheets) => {
  shownSheets = changed;
  for (const listener of listeners) listener();
};

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

const update = (id: BottomSheetId, changes: Partial<Omit<ShownSheet<BottomSheetId>, 'id' | 'payload'>>) => {
  const sheet = shownSheets[id];
  if (sheet) change({...shownSheets, [id]: {...sheet, ...changes}});
};

/** Opens a sheet from anywhere. It answers through the callbacks in its payload. */
export const showSheet = <Id extends BottomSheetId>(id: Id, payload: SheetPayloads[Id]) => {
  // What is on its way out was closed, and nothing of it lives on in the next one.
  if (shownSheets[id]?.isLeaving) dropSheet(id);
  change({...shownSheets, [id]: {opening: ++openings, ...shownSheets[id], id, payload, isLeaving: false}});
};

export const hideSheet = (id: BottomSheetId) => update(id, {isLeaving: true});

export const getSheetIds = (sheets = shownSheets) => Object.keys(sheets) as BottomSheetId[];

export const hideAllSheets = () => getSheetIds().forEach(hideSheet);

/** For the sheets themselves and what holds them. */
export const describeSheet = (id: BottomSheetId, label: string, isCloseable: boolean) =>
  update(id, {label, isCloseable});

/** Takes away what has left, and tells its opener. */
export const dropSheet = (id: BottomSheetId) => {
  const {[id]: dropped, ...others} = shownSheets;
  change(others);
  if (dropped && 'onClose' in dropped.payload) dropped.payload.onClose?.();
};

/** The sheet that something stands in. */
export const SheetContext = createContext({} as ShownSheet<BottomSheetId>);

export const useShownSheets = () => useSyncExternalStore(subscribe, () => shownSheets);
