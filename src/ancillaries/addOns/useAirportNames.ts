import {useEffect, useState} from 'react';
import {EMPTY_STRING} from '../../common/general';
import {getDestinationsAirports} from '../../content/pages/airports';
import {useAppDispatch} from '../../core/store/hooks';

/** Asks the editors for the names of a few airports. Until one is there its code stands for it. */
export const useAirportNames = (codes: readonly string[]) => {
  const dispatch = useAppDispatch();
  const [names, setNames] = useState<Partial<Record<string, string>>>({});
  const wanted = codes.join();
  useEffect(() => {
    for (const code of wanted.split(',').filter(Boolean))
      dispatch(getDestinationsAirports(code))
        .unwrap()
        .then(airport => setNames(known => ({...known, [code]: airport?.name})))
        .catch(() => {});
  }, [dispatch, wanted]);
  return (code = EMPTY_STRING) => names[code] || code;
};
