/**
 * Pairs flag keys with literal texts, whose union is the type FlagName.
 */
export const FlagCatalog = {
  Belgium: 'belgium',
  France: 'france',
  Netherlands: 'netherlands',
  RestOfTheWorld: 'restOfTheWorld',
  UnitedKingdom: 'unitedKingdom',
} as const;

export type FlagName = (typeof FlagCatalog)[keyof typeof FlagCatalog];
