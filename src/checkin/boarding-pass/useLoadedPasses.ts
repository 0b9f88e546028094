import {useCallback, useEffect, useMemo} from 'react';
import {useAppDispatch, useAppSelector} from '../../core/store/hooks';
import {
  type BoardingPassCard,
  type BoardingPassRequest,
  closeBoardingPasses,
  findCard,
  getBoardingPassFromApi,
} from '../boardingPassSlice';

type LoadedPass = {request: BoardingPassRequest; card?: BoardingPassCard};

export type LoadedPasses = {passes: LoadedPass[]; load: (request: BoardingPassRequest) => void};

/** The passes that were asked for, by passenger, each with what has become of it. All load at once. */
export const useLoadedPasses = (): LoadedPasses => {
  const dispatch = useAppDispatch();
  const {boardingPassRequestArray: requests, boardingPassCardArray: cards} = useAppSelector(
    ({boardingPass}) => boardingPass,
  );
  const load = useCallback(
    (request: BoardingPassRequest) => dispatch(getBoardingPassFromApi(request)),
    [dispatch],
  );

  // However the screen is left, the next visit asks anew.
  useEffect(() => () => void dispatch(closeBoardingPasses()), [dispatch]);

  // The list comes anew whenever something behind it does, mostly with the same passes.
  useEffect(() => {
    for (const request of requests) if (!findCard(cards, request)?.tries) load(request);
  }, [load, requests, cards]);

  const passes = useMemo(
    () =>
      [...requests]
        .sort((one, other) => one.passengerNumber - other.passengerNumber)
        .map(request => ({request, card: findCard(cards, request)})),
    [requests, cards],
  );
  return {passes, load};
};
