import {useState} from 'react';

const MOST_TRIES = 3;

/** For `TryAgain`: takes three presses while the screen lives. The third one still tries. */
export const useTryAgain = (tryAgain: () => void) => {
  const [tries, setTries] = useState(0);
  return {
    isButtonDisabled: tries >= MOST_TRIES,
    handleTryAgain: () => {
      setTries(tries + 1);
      tryAgain();
    },
  };
};
