import {type RefObject, useEffectEvent, useLayoutEffect} from 'react';
import type {HostInstance, LayoutChangeEvent} from 'react-native';

type OnLayout = (event: LayoutChangeEvent) => void;

const measures = new WeakMap<Element, () => void>();
const observer = new ResizeObserver(entries => {
  for (const {target} of entries) measures.get(target)?.();
});

/**
 * In the place of the library's own, which every view and every text calls: there each of them is taken from an
 * observer when it goes, also the many that never told anybody their size.
 */
const useElementLayout = (view: RefObject<(Element & HostInstance) | null>, onLayout?: OnLayout) => {
  const tell = useEffectEvent((event: LayoutChangeEvent) => onLayout?.(event));
  const isAsked = Boolean(onLayout);
  useLayoutEffect(() => {
    const element = view.current;
    if (!element || !isAsked) return undefined;
    measures.set(element, () =>
      element.measure((x, y, width, height, left, top) => {
        const layout = {x, y, width, height, left, top};
        tell({nativeEvent: {layout, target: element}} as unknown as LayoutChangeEvent);
      }),
    );
    observer.observe(element);
    return () => observer.unobserve(element);
  }, [view, isAsked]);
};

export default useElementLayout;
