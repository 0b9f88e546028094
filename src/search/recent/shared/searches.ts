/*
 * Keeps searches in two repositories, one for the cards and one for the flight recommender, and
 * reads them back with the names of their airports. Saving and deleting change the repositories
 * first and then dispatch a thunk that reads the lists again, so the repositories stay the source
 * and the lists follow. Both loading thunks go through loadNamed, which asks for the routes and
 * adds names and pictures to the searches. The helpers that delete and make room work on either
 * repository.
 */
import {findRouteDetails} from '../../../content/pages/findRouteDetails';
import type {RouteDetailsMap} from '../../../content/pages/routeDetails';
import type {RecentlySearchedFlightWithPassengersModel} from '../../../core/persistence/realmModels';
import {createAppAsyncThunk} from '../../../core/store/createAppAsyncThunk';
import type {AppDispatch} from '../../../core/store/RootState';
import {SLICE_NAME} from '../../../core/store/sliceNames';
import {
  convertRecentlySearchedFlightsForRecentSearches,
  type RecentlySearchedFlightDTO,
  type RecentSearchDTO,
} from './convertRecentSearches';
import {mapAirportNameFromAirportCode, mapImageUrlFromAirportCode} from './nameRoutes';
import {type Api, operation} from './operation';

/** How many searches are kept: to show them, and for the service to learn from. */
const RECENT_SEARCH_LIMITS = {PASSENGER: 3, FLIGHT_RECOMMENDER: 5} as const;

export type Searches = {
  /**
   * Taken from the repository unfiltered, so days that have passed may be among them, unlike in
   * the list for the cards.
   */
  recentlySearchedFlightsForFlightRecommender: RecentlySearchedFlightDTO[];
  recentlySearchedFlightsForRecentSearches: RecentSearchDTO[];
};

export const NO_SEARCHES: Searches = {
  recentlySearchedFlightsForFlightRecommender: [],
  recentlySearchedFlightsForRecentSearches: [],
};

/**
 * With the feature switched off the repository is not even read, and the list is empty.
 */
const readShown = async ({getState, extra}: Api) =>
  getState().remoteConfig.data.recentSearchesEnabled
    ? convertRecentlySearchedFlightsForRecentSearches(
        await extra.recentlySearchedFlightWithPassengersRepository.getAll(),
      )
    : [];

/**
 * A new array, but of the same objects: what nameSearches writes to them shows up in both lists.
 */
const listAll = (searches: Searches) => [
  ...searches.recentlySearchedFlightsForFlightRecommender,
  ...searches.recentlySearchedFlightsForRecentSearches,
];

/** Changes the searches themselves. */
export const nameSearches = (routes: RouteDetailsMap, searches: Searches) => {
  for (const search of listAll(searches)) mapAirportNameFromAirportCode(routes, search);
  // Pictures are looked up for the cards only.
  for (const search of searches.recentlySearchedFlightsForRecentSearches)
    mapImageUrlFromAirportCode(routes, search);
};

/** Reads them again once their names are known: meanwhile one may have been deleted. */
const loadNamed = async (dispatch: AppDispatch, read: () => Promise<Searches>) => {
  // This first reading serves only to learn which routes to ask for; its searches are thrown away.
  const routes = await findRouteDetails(dispatch, listAll(await read()));
  const searches = await read();
  nameSearches(routes, searches);
  return searches;
};

export const getAllRecentlySearchedFlights = createAppAsyncThunk<Searches, void>(
  `${SLICE_NAME.NEXT_BEST_ACTION}/getAllRecentlySearchedFlights`,
  (_, api) =>
    loadNamed(api.dispatch, async () => ({
      recentlySearchedFlightsForFlightRecommender: await api.extra.recentlySearchedFlightRepository.getAll(),
      recentlySearchedFlightsForRecentSearches: await readShown(api),
    })),
);

export const getRecentlySearchedFlightsForRecentSearches = createAppAsyncThunk<RecentSearchDTO[], void>(
  `${SLICE_NAME.NEXT_BEST_ACTION}/getRecentlySearchedFlightsForRecentSearches`,
  async (_, api) => {
    // The recommender's list stays empty here, so no routes are asked for on its behalf.
    const searches = await loadNamed(api.dispatch, async () => ({
      ...NO_SEARCHES,
      recentlySearchedFlightsForRecentSearches: await readShown(api),
    }));
    return searches.recentlySearchedFlightsForRecentSearches;
  },
);

type Stored = {_id: string};
/**
 * The part that both repositories have in common, which is all that deleteFrom and makeRoom need.
 */
type SearchRepository = {
  getAll: () => Promise<Stored[]>;
  getOldest: () => Promise<Stored | undefined>;
  delete: (id: string) => Promise<boolean>;
};

const deleteFrom = async (repository: SearchRepository, searches: readonly Stored[]) => {
  for (const {_id} of searches) await repository.delete(_id);
};

/**
 * Called right before a create. With a limit of 3, two stored searches stay as they are; of three
 * the oldest goes, and the new one makes three again. At most one is deleted per call.
 */
const makeRoom = async (repository: SearchRepository, limit: number) => {
  if ((await repository.getAll()).length < limit) return;
  const oldest = await repository.getOldest();
  if (oldest) await repository.delete(oldest._id);
};

/** Days as midnights in UTC. */
type FlightSearch = Omit<RecentlySearchedFlightWithPassengersModel, '_id' | 'createdAt'>;

/** A search that was made before takes its place anew. */
export const saveRecentlySearchedFlight = operation<void, FlightSearch>(
  'saveRecentlySearchedFlight',
  async (search, {dispatch, extra}) => {
    const shown = extra.recentlySearchedFlightWithPassengersRepository;
    // Departed flights and duplicates go before room is made. With three stored and one of them a
    // duplicate, two are left and makeRoom deletes nothing; in the other order the oldest would be
    // lost as well.
    await deleteFrom(shown, await shown.getAlreadyDepartedFlights());
    await deleteFrom(shown, await shown.checkDuplicateExists(search));
    await makeRoom(shown, RECENT_SEARCH_LIMITS.PASSENGER);
    await shown.create(search);

    const learnt = extra.recentlySearchedFlightRepository;
    const {departureAirportCode, arrivalAirportCode, outboundFlightDate, inboundFlightDate} = search;
    // Without the passengers, so the recommender's check for duplicates cannot tell apart two
    // searches that differ only in who travels.
    const flight = {departureAirportCode, arrivalAirportCode, outboundFlightDate, inboundFlightDate};
    await deleteFrom(learnt, await learnt.checkDuplicateExists(flight));
    await makeRoom(learnt, RECENT_SEARCH_LIMITS.FLIGHT_RECOMMENDER);
    await learnt.create(flight);
    // Not awaited: the save is done once both repositories are written, and a failed reload does
    // not make it fail.
    dispatch(getAllRecentlySearchedFlights());
  },
);

/** Takes it off the cards; the service goes on learning from it. */
export const deleteRecentlySearchedFlightForRecentSearches = operation<void, string>(
  'deleteRecentlySearchedFlightForRecentSearches',
  async (id, {dispatch, extra}) => {
    await extra.recentlySearchedFlightWithPassengersRepository.delete(id);
    // Dispatched whether delete answers true or false, but not when it throws.
    dispatch(getRecentlySearchedFlightsForRecentSearches());
  },
);

/** Forgets where the traveller wanted to fly, as who allows no marketing expects. */
export const deleteAllRecentlySearchedFlights = operation<void>(
  'deleteAllRecentlySearchedFlights',
  async (_, {dispatch, extra}) => {
    const {recentlySearchedFlightWithPassengersRepository, recentlySearchedFlightRepository} = extra;
    // Not only those that are listed: the lists may not have been loaded yet.
    for (const repository of [
      recentlySearchedFlightWithPassengersRepository,
      recentlySearchedFlightRepository,
    ])
      await deleteFrom(repository, await repository.getAll());
    dispatch(getAllRecentlySearchedFlights());
  },
);
