import {useCallback, useMemo} from 'react';
import {useVisit} from '../../core/navigation/useVisit';
import {useAppDispatch, useAppSelector} from '../../core/store/hooks';
import {
  type BoardingPassCard,
  type BoardingPassRequest,
  findCard,
  getBoardingPassFromApi,
} from '../boardingPassSlice';
import {usePassRequests} from './usePassRequests';

type LoadedPass = {request: BoardingPassRequest; card?: BoardingPassCard};

export type LoadedPasses = {passes: LoadedPass[]; load: (request: BoardingPassRequest) => void};

/** The passes of a flight, each with what has become of it. Each visit loads all at once. */
export const useLoadedPasses = (): LoadedPasses => {
  const dispatch = useAppDispatch();
  const requests = usePassRequests();
  const cards = useAppSelector(({boardingPass}) => boardingPass.boardingPassCardArray);
  const load = useCallback(
    (request: BoardingPassRequest) => dispatch(getBoardingPassFromApi(request)),
    [dispatch],
  );
  useVisit(useCallback(() => requests.forEach(load), [requests, load]));

  const passes = useMemo(
    () => requests.map(request => ({request, card: findCard(cards, request)})),
    [requests, cards],
  );
  return {passes, load};
};
