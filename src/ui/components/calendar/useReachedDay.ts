/*
 * Works out which day of the list holds the keyboard's place, and moves it by key. That is the day
 * last pressed or moved to, or else the first one given, and it is kept between the earliest and
 * latest day.
 */
import {addDays} from 'date-fns/addDays';
import {addMonths} from 'date-fns/addMonths';
import {endOfISOWeek} from 'date-fns/endOfISOWeek';
import {parseISO} from 'date-fns/parseISO';
import {startOfISOWeek} from 'date-fns/startOfISOWeek';
import {DAYS_OF_WEEK, toDayText} from './listedMonths';
import {useReachedCell} from './useReachedCell';

const MOVES: Partial<Record<string, (date: Date) => Date>> = {
  ArrowLeft: date => addDays(date, -1),
  ArrowRight: date => addDays(date, 1),
  ArrowUp: date => addDays(date, -DAYS_OF_WEEK),
  ArrowDown: date => addDays(date, DAYS_OF_WEEK),
  Home: startOfISOWeek,
  End: endOfISOWeek,
  // A day the other month lacks becomes its last: 31 January moves on to 28 February.
  PageUp: date => addMonths(date, -1),
  PageDown: date => addMonths(date, 1),
};

/** The day that the keyboard is at, or comes to first. */
export const useReachedDay = (earliestDay: string, latestDay: string, firstReached: string) => {
  const {reachedId, reachedCell, reach, moveTo} = useReachedCell();
  // The middle one of three.
  const keepInside = (day: string) => [earliestDay, day, latestDay].sort()[1] ?? day;
  const reachedDay = keepInside(reachedId || firstReached);
  return {
    reachedDay,
    reachedCell,
    reach,
    // Tells whether the key was one of its own, also when a limit keeps the day where it is.
    moveWith: (key: string) => {
      const move = MOVES[key];
      if (move) moveTo(keepInside(toDayText(move(parseISO(reachedDay)))));
      return move !== undefined;
    },
  };
};
