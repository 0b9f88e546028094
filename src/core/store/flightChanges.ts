import {createReducer} from '@reduxjs/toolkit';
import {areFlightsOutdated} from './featureActions';

/** How often flights have become outdated since the start: each time all that is in sight is read anew. */
export const flightChanges = createReducer(0, builder =>
  builder.addMatcher(areFlightsOutdated, count => count + 1),
);
