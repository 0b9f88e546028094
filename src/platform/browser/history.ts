type Place = {
  /** The app's entry in the history that a frame stood on. */
  key: string;
  /** How many steps the frame had gone from its first page. */
  steps: number;
};

let left: Place | undefined;

/** Remembers where a frame was when it went. */
export const leaveSteps = (place: Place) => {
  left = place;
};

// Pages in a frame leave steps in the browser's history that stay when the frame is gone.
if (globalThis.navigation) {
  const go = history.go.bind(history);
  const replaceState = history.replaceState.bind(history);

  // Going back by a number would land among them, so only the app's own steps count.
  history.go = (delta = 0) => {
    const target = navigation.entries()[(navigation.currentEntry?.index ?? 0) + delta];
    if (target) navigation.traverseTo(target.key);
  };

  // A screen that takes the place of the frame's keeps its entry. "Back" would have to walk through all the
  // pages that are gone, and seem dead.
  history.replaceState = (...state) => {
    replaceState(...state);
    if (left?.steps && left.key === navigation.currentEntry?.key) go(-left.steps);
    left = undefined;
  };
}
