import {useEffect, useState} from 'react';
import {useHasFocus} from '../../../core/navigation/useHasFocus';
import {useLoader} from './LoaderProvider';
import type {SpinnerWords} from './Spinner';

/**
 * Gives what covers the app with the spinner as long as a work of the page takes. Who is called away from the page
 * by a link or a message does not wait for it. What may take long has words.
 */
export const useSpinDuring = ({text, desc}: SpinnerWords = {}) => {
  const {holdLoader} = useLoader();
  const [works, setWorks] = useState(0);
  const isHeld = useHasFocus(works > 0);
  useEffect(() => (isHeld ? holdLoader({text, desc}) : undefined), [isHeld, holdLoader, text, desc]);
  return async <Result>(work: Promise<Result>) => {
    setWorks(count => count + 1);
    try {
      return await work;
    } finally {
      setWorks(count => count - 1);
    }
  };
};
