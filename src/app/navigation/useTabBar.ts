import {type IconName, IconsCatalog} from '../../common/IconsCatalog';
import type {LANGUAGE} from '../../common/localeTags';
import {BOTTOM_TAB_PATHS} from '../../common/routeNames';
import type {Theme} from '../../ui/theme/createTheme';

type Labels = {home: string; search: string; myTrips: string; checkIn: string; more: string};

/** Until the editors' own are there. */
export const TAB_NAMES: Record<LANGUAGE, Labels> = {
  en: {home: 'Home', search: 'Search', myTrips: 'My trips', checkIn: 'Check-in', more: 'More'},
  nl: {home: 'Home', search: 'Zoeken', myTrips: 'Mijn reizen', checkIn: 'Inchecken', more: 'Meer'},
  fr: {home: 'Accueil', search: 'Recherche', myTrips: 'Voyages', checkIn: 'Check-in', more: 'Plus'},
};

const TABS: Partial<Record<string, {label: keyof Labels; icon: IconName}>> = {
  [BOTTOM_TAB_PATHS.HOME]: {label: 'home', icon: IconsCatalog.Home},
  [BOTTOM_TAB_PATHS.BOOKING_ENTRY]: {label: 'search', icon: IconsCatalog.Search},
  [BOTTOM_TAB_PATHS.MANAGE_BOOKING_ENTRY]: {label: 'myTrips', icon: IconsCatalog.Flight},
  [BOTTOM_TAB_PATHS.CHECK_IN_ENTRY]: {label: 'checkIn', icon: IconsCatalog.Ticket},
};
const MORE = {label: 'more', icon: IconsCatalog.Menu} as const;

const tabBar = {
  getTabBarName: (routeName: string, labels: Labels) => labels[(TABS[routeName] ?? MORE).label],
  getTabBarIcon: (routeName: string) => (TABS[routeName] ?? MORE).icon,
  getColor: (isFocused: boolean, {semanticColors: {surface, icon}}: Theme) =>
    isFocused ? surface.product.green : icon.neutral.disabled,
  getTextColor: (isFocused: boolean, {semanticColors: {text}}: Theme) =>
    isFocused ? text.neutral.primary : text.neutral.tertiary,
};

export const useTabBar = () => tabBar;
