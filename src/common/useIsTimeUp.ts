import {useEffect, useState} from 'react';

/** Whether a screen has been waiting for so many milliseconds. */
export const useIsTimeUp = (limit: number) => {
  const [isTimeUp, setIsTimeUp] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsTimeUp(true), limit);
    return () => clearTimeout(timer);
  }, [limit]);
  return isTimeUp;
};
