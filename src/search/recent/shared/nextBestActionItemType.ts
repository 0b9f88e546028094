/** What the cards of the traveller's next steps can be. */
export enum NEXT_BEST_ACTION_ITEM_TYPE {
  RECENT_SEARCH,
  RECOMMENDATION,
}
