import {useEffect, useRef, useState} from 'react';
import type {View} from 'react-native';

/** The one cell of a grid that the tab key comes to. The keys that lead on from there move the focus too. */
export const useReachedCell = () => {
  const [reached, setReached] = useState({id: '', isByKey: false});
  const reachedCell = useRef<View>(null);
  useEffect(() => {
    if (reached.isByKey) reachedCell.current?.focus();
  }, [reached]);
  return {
    /** Empty until somebody has been in the grid. */
    reachedId: reached.id,
    reachedCell,
    reach: (id: string) => setReached({id, isByKey: false}),
    moveTo: (id: string) => setReached({id, isByKey: true}),
  };
};
