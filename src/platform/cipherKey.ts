/** The ciphers take exactly 32 bytes. A longer key is folded, so that all of it counts; a shorter one filled up. */
export const toCipherKey = (key: Uint8Array) => {
  const folded = new Uint8Array(32);
  key.forEach((byte, index) => {
    folded[index % 32] = (folded[index % 32] ?? 0) ^ byte;
  });
  return folded;
};
