/** From a source that cannot be foretold. */
export type RandomBytes = (count: number) => Uint8Array;
