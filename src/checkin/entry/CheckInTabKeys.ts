/** What the tab shows: flights of now, or later ones. */
export const CheckInTabKeys = {CheckIn: 'Check-in', Upcoming: 'Upcoming'} as const;
export type CheckInTabKey = (typeof CheckInTabKeys)[keyof typeof CheckInTabKeys];
