import {type RefObject, useEffect} from 'react';
import {
  addNode,
  attachListeners,
  removeNode,
} from 'react-native-web/dist/modules/useResponderEvents/ResponderSystem';

type Config = Record<string, unknown>;

const takesPart = (config: Config) =>
  Object.entries(config).some(([name, ask]) => ask && name.includes('ShouldSetResponder'));

/**
 * In the place of the library's own, which every view and every text calls: there each of them does something at
 * every drawing, also the many that never hear of a touch.
 */
const useResponderEvents = (view: RefObject<Element | null>, config: Config) => {
  const taken = takesPart(config) ? config : undefined;
  useEffect(() => {
    if (!taken) return removeNode(view);
    attachListeners();
    addNode(view, view.current, taken);
    return () => {
      // Only with the view itself: at every other drawing, a touch that has begun would end.
      if (!view.current) removeNode(view);
    };
  }, [view, taken]);
};

export default useResponderEvents;
