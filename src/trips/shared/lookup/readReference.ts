import {notAlphanumericPattern} from '../../../common/general';

const LONGEST = 12;

/** Takes a reference as people write it or copy it out of an e-mail, with what stands around it there. */
export const readReference = (text: string) => {
  const copied = text.replace(/^.*:\s+/s, '').trim();
  return copied.slice(0, LONGEST).replace(notAlphanumericPattern, '').toUpperCase();
};
