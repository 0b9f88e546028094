import {getOperatingSystem} from '../platform/operatingSystem';

export const MAIN_AUTH_PAGE_CONSTANTS = {
  KEY_PREFIX: 'appFeature_',
  LOGO_HEIGHT: 40,
} as const;

/** As wide as on the splash screen, which each system draws by rules of its own. */
const getLogoWidth = () => (getOperatingSystem() === 'android' ? 192 : 222);

const mainAuthPage = {getLogoWidth};

export const useMainAuthPage = () => mainAuthPage;
