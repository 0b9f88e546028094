/** Who travels, by number: infants sit on an adult's lap. */
export type PassengerCounts = {adultCount: number; childCount: number; infantCount: number};
