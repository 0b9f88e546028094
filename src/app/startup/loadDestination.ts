import {AUTH_PATHS, BOTTOM_TAB_PATHS, SUBROUTED_MAIN_PATHS} from '../../common/routeNames';
import type {TextKey} from '../../content/pages/useTexts';
import {loadScreen} from '../navigation/lazyScreen';
import type {Destination} from './nextStep';

const {AUTH, MAIN} = SUBROUTED_MAIN_PATHS;

const SCREENS: Record<Destination, [stack: string, screen?: string]> = {
  maintenance: [AUTH, AUTH_PATHS.MAINTENANCE_PAGE],
  optionalUpdate: [AUTH, AUTH_PATHS.UPDATE_INFO],
  forcedUpdate: [AUTH, AUTH_PATHS.UPDATE_INFO],
  onboarding: [AUTH, AUTH_PATHS.ONBOARDING],
  signIn: [AUTH, AUTH_PATHS.MAIN],
  link: [MAIN],
  home: [MAIN, BOTTOM_TAB_PATHS.HOME],
};

/** What their first words wait for. */
export const FIRST_TEXTS: Partial<Record<Destination, TextKey>> = {
  onboarding: 'onboardingPage',
  signIn: 'mainAuthPage',
  home: 'homepage',
};

/** Fetches the screens of a destination, and what brings their texts. */
export const loadDestination = async (destination: Destination) => {
  try {
    for (const route of SCREENS[destination]) if (route) await loadScreen(route);
  } catch {
    // It is asked for again when it is opened.
  }
  import('../../content/access/deliveryClient').catch(() => {});
  // Texts that have come meanwhile are taken in first, so that the screen is drawn once.
  await new Promise<void>(resolve => setTimeout(resolve));
};
