const toHex = (value: number, digits: number) => Math.floor(value).toString(16).padStart(digits, '0');

const processPart = toHex(Math.random() * 2 ** 40, 10);
let count = 0;

/** 24 hexadecimal digits: the second, a part of this process and a count, so that later ids sort behind. */
export const createObjectId = () => {
  count += 1;
  return toHex(Date.now() / 1000, 8) + processPart + toHex(count % 2 ** 24, 6);
};
