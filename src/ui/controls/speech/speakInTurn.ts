const ENDS_A_SENTENCE = /[.!?…]\s*$/;

/** Has the screen reader say one text after the other, with a pause between them. */
export const speakInTurn = (...texts: (string | undefined)[]) =>
  texts
    .filter((text): text is string => Boolean(text))
    .map((text, index, {length}) => (index === length - 1 || ENDS_A_SENTENCE.test(text) ? text : `${text}.`))
    .join(' ');
