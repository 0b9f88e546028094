import {contentRecord, text} from '../elements/contentRecord';
import {pageOperation} from './contentOperation';

export const bottomNavigationBar = contentRecord({
  home: text('navigation_bar_home_label'),
  search: text('navigation_bar_search_label'),
  myTrips: text('navigation_bar_my_trips_label'),
  checkIn: text('navigation_bar_check_in_label'),
  more: text('navigation_bar_more_label'),
});
export const INITIAL_BOTTOM_NAVIGATION_BAR_DTO = bottomNavigationBar.initial;
export const getBottomNavigationBarData = pageOperation(
  'getBottomNavigationBarData',
  'bottomNavigationBarKontentAIRepository',
  bottomNavigationBar,
);
