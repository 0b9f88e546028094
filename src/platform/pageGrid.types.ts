/** Properties that make a grid of a page, of which the tab key reaches one cell and other keys the rest. */
export type PageGrid = {
  /** For the view around one grid or several. `take` says whether the key meant something to it. */
  keys: (take: (key: string) => boolean) => object;
  grid: (titleId: string) => object;
  row: object;
  cell: object;
  /** For what is pressed in a cell. */
  button: (isReached: boolean) => object;
};
