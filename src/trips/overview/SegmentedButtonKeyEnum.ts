/** The parts of My Trips, by the names under which presses on them are reported. */
export enum SegmentedButtonKeyEnum {
  Upcoming = 'Upcoming',
  Past = 'Past',
}
