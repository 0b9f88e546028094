/** How large everything in the cabin is, in points. */
const SEAT_MAP_CONFIG = {
  planeConfig: {
    /** Beside each wall: outside it for the wing, inside it for air. */
    planeBodyMargin: 16,
    /** Of a wall. */
    planeBodyWidth: 4,
    planeEmptyRowHeight: 16,
    wingEmergencyExitHeight: 48,
    frontAndBackEmergencyExitHeight: 48,
    planeWingStartHeight: 24,
  },
  seatConfig: {
    seatGap: 4,
    seatInLegendHeight: 24,
    seatInLegendWidth: 24,
    seatInPlaneHeight: 42,
    seatInPlaneWidth: 38,
  },
  seatLetterConfig: {
    paddingHorizontalContainer: 32,
    seatLetterGap: 4,
    seatLetterHeight: 40,
    seatLetterWidth: 38,
  },
};

export type SeatMapConfig = typeof SEAT_MAP_CONFIG;
export type SeatConfig = SeatMapConfig['seatConfig'];

export enum SeatSize {
  LEGEND,
  PLANE,
}

/** With a row number of three digits in it. */
const NARROWEST_AISLE = 24;
const SEATS_IN_ROW = 6;

/** Where the screen is too narrow for the whole cabin, the space beside the walls gives way. */
export const getSeatMapConfig = (width: number): SeatMapConfig => {
  const {planeConfig, seatConfig, seatLetterConfig} = SEAT_MAP_CONFIG;
  const {planeBodyMargin, planeBodyWidth} = planeConfig;
  const rowWidth = SEATS_IN_ROW * (seatConfig.seatInPlaneWidth + seatConfig.seatGap) + NARROWEST_AISLE;
  const room = Math.floor((width - rowWidth - 2 * planeBodyWidth) / 4);
  const margin = Math.max(0, Math.min(planeBodyMargin, room));
  return {
    seatConfig,
    planeConfig: {...planeConfig, planeBodyMargin: margin},
    seatLetterConfig: {
      ...seatLetterConfig,
      paddingHorizontalContainer:
        seatLetterConfig.paddingHorizontalContainer - 2 * (planeBodyMargin - margin),
    },
  };
};
