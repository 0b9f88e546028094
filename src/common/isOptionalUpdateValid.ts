import {subDays} from 'date-fns/subDays';

const OPTINAL_UPDATE_VALID_DAY_COUNT = 15;

/** Whether an update that was put off at this time stays so. Apart from the other dates: a start needs only this. */
export const isOptionalUpdateValid = (time: number) =>
  time > subDays(new Date(), OPTINAL_UPDATE_VALID_DAY_COUNT).getTime();
