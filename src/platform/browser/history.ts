/**
 * Pages in a frame leave steps in the browser's history that stay when the frame is gone. Going back by a
 * number would land among them, so the app's own steps are counted here.
 */
if (globalThis.navigation) {
  history.go = (delta = 0) => {
    const target = navigation.entries()[(navigation.currentEntry?.index ?? 0) + delta];
    if (target) navigation.traverseTo(target.key);
  };
}
