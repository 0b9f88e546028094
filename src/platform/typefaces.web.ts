import type {ReadTypeface} from './typefaces.types';

export const readTypeface: ReadTypeface = async name => {
  const file = await fetch(`/fonts/${name}.woff2`);
  if (!file.ok) throw new Error(`No typeface ${name}`);
  const bytes = new Uint8Array(await file.arrayBuffer());
  return btoa(Array.from(bytes, byte => String.fromCharCode(byte)).join(''));
};
