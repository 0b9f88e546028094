import {useRef, useState} from 'react';
import {EXTENDED_ROUTE_NAME_FOR_ANALYTICS as VIEW} from '../../analytics/screens';

export enum OnboardingItemIds {
  WELCOME = 'welcome',
  LOCATION = 'location',
  PUSH_NOTIFICATION = 'push-notification',
  MY_KORBELUND = 'my-korbelund',
}
const {WELCOME, LOCATION, PUSH_NOTIFICATION, MY_KORBELUND} = OnboardingItemIds;

/** What analytics calls the pages. */
export const ONBOARDING_VIEWS: Readonly<Record<OnboardingItemIds, string>> = {
  [WELCOME]: VIEW.ONBOARDING_WELKOM,
  [LOCATION]: VIEW.ONBOARDING_LOCATION_ACCESS,
  [PUSH_NOTIFICATION]: VIEW.ONBOARDING_PUSH_NOTIFICATIONS,
  [MY_KORBELUND]: VIEW.ONBOARDING_MY_KORBELUND_LOGIN,
};

/** Which pages there are and which one is shown. Only their buttons lead on. */
export const useOnboardingPager = (areNotificationsAllowed: boolean) => {
  const [page, setPage] = useState(WELCOME);
  const isStepRunning = useRef(false);
  const pages = areNotificationsAllowed
    ? [WELCOME, LOCATION, MY_KORBELUND]
    : [WELCOME, LOCATION, PUSH_NOTIFICATION, MY_KORBELUND];
  return {
    pages,
    page,
    /** Goes on once the step of the page is done; when that fails it can be tried again. */
    advance: async (step?: () => Promise<void>) => {
      // A second press meanwhile would ask, and go on, twice.
      if (isStepRunning.current) return;
      isStepRunning.current = true;
      try {
        await step?.();
        setPage(pages[pages.indexOf(page) + 1] ?? page);
      } catch {
        // The phone could not ask.
      } finally {
        isStepRunning.current = false;
      }
    },
  };
};
