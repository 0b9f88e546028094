// What the engine of the phones has, although tsconfig.phones.json names no library with it: those also have
// `toSorted`, `Intl.PluralRules` and more that would close the app on a phone.
interface Array<T> {
  findLastIndex(isSought: (value: T, index: number, array: T[]) => boolean): number;
}
interface String {
  matchAll(pattern: RegExp): IterableIterator<RegExpMatchArray & {index: number}>;
}
declare class TextEncoder {
  encode(text?: string): Uint8Array<ArrayBuffer>;
}
declare function queueMicrotask(work: () => void): void;
declare function requestIdleCallback(work: () => void): number;
