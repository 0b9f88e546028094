import {MIDDLE_DASH, SPACE} from '../common/general';

const profile = {
  getFullName: (
    firstname: string | undefined,
    lastname: string | undefined,
    fallback: string,
    hasError: boolean,
    errorFallback: string = MIDDLE_DASH,
  ) => (hasError ? errorFallback : [firstname, lastname].filter(Boolean).join(SPACE) || fallback),
};

/** How a customer is called. */
export const useProfile = () => profile;
