import {createReducer, isAnyOf} from '@reduxjs/toolkit';
import {checkInFinished, flightChanged} from './featureActions';

/** How often something has been done to a flight since the start: each time all that is in sight is read anew. */
export const flightChanges = createReducer(0, builder =>
  builder.addMatcher(isAnyOf(checkInFinished, flightChanged), count => count + 1),
);
