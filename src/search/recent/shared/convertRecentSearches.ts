import {convertDateToSpecificFormat, DEFAULT_BBL_DATE_FORMAT, getToday} from '../../../common/dates';
import type {
  RecentlySearchedFlightModel,
  RecentlySearchedFlightWithPassengersModel,
} from '../../../core/persistence/realmModels';
import type {RouteNames} from './nameRoutes';
import {NEXT_BEST_ACTION_ITEM_TYPE} from './nextBestActionItemType';

/** A search as it is stored. Its days are midnights in UTC, so that they are the same days everywhere. */
export type RecentlySearchedFlightDTO = RecentlySearchedFlightModel & RouteNames;
export type RecentSearchDTO = RecentlySearchedFlightWithPassengersModel &
  RouteNames & {nextBestActionItemType: NEXT_BEST_ACTION_ITEM_TYPE.RECENT_SEARCH};

/** Those that can still be flown, the newest first. */
export const convertRecentlySearchedFlightsForRecentSearches = (
  searches: readonly RecentlySearchedFlightWithPassengersModel[],
): RecentSearchDTO[] =>
  searches
    .filter(({outboundFlightDate}) => outboundFlightDate >= getToday())
    .sort((one, other) => other.createdAt.getTime() - one.createdAt.getTime())
    .map(search => ({...search, nextBestActionItemType: NEXT_BEST_ACTION_ITEM_TYPE.RECENT_SEARCH}));

export const toDay = (date: Date) => convertDateToSpecificFormat(date, DEFAULT_BBL_DATE_FORMAT);
