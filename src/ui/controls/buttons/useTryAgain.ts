import {useEffect, useState} from 'react';

const MOST_TRIES = 3;

/** In milliseconds, between one set of tries and the next. */
const REST = 10_000;

/** For `TryAgain`: takes three presses, the third one still tries, and then rests. At a gate nobody may be left without it. */
export const useTryAgain = (tryAgain: () => void) => {
  const [tries, setTries] = useState(0);
  const isButtonDisabled = tries >= MOST_TRIES;
  useEffect(() => {
    if (!isButtonDisabled) return;
    const timer = setTimeout(() => setTries(0), REST);
    return () => clearTimeout(timer);
  }, [isButtonDisabled]);
  return {
    isButtonDisabled,
    handleTryAgain: () => {
      setTries(tries + 1);
      tryAgain();
    },
  };
};
