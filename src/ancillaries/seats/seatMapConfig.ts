/** How large everything in the cabin is, in points. */

export const planeConfig = {
  /** Beside each wall: outside it for the wing, inside it for air. */
  planeBodyMargin: 16,
  /** Of a wall. */
  planeBodyWidth: 4,
  planeEmptyRowHeight: 16,
  wingEmergencyExitHeight: 48,
  frontAndBackEmergencyExitHeight: 48,
  planeWingStartHeight: 24,
};

export const seatConfig = {
  seatGap: 4,
  seatInLegendHeight: 24,
  seatInLegendWidth: 24,
  seatInPlaneHeight: 42,
  seatInPlaneWidth: 38,
};

export const seatLetterConfig = {
  paddingHorizontalContainer: 32,
  seatLetterGap: 4,
  seatLetterHeight: 40,
  seatLetterWidth: 38,
};

export enum SeatSize {
  LEGEND,
  PLANE,
}

const SEATS_IN_ROW = 6;
/** With a row number of three digits in it. */
const NARROWEST_AISLE = 24;

/** Where the screen is too narrow for the whole cabin, the space beside the walls gives way. */
export const getPlaneBodyMargin = (width: number) => {
  const rowWidth = SEATS_IN_ROW * (seatConfig.seatInPlaneWidth + seatConfig.seatGap) + NARROWEST_AISLE;
  const room = Math.floor((width - rowWidth - 2 * planeConfig.planeBodyWidth) / 4);
  return Math.max(0, Math.min(planeConfig.planeBodyMargin, room));
};
