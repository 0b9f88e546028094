import {type CSSProperties, type PointerEvent as Press, useImperativeHandle, useRef} from 'react';
import type {SnappingRow as Type} from './snappingRow.types';

const SNAPPING = 'x mandatory';
/** A mouse trembles when it is pressed. */
const LEAST_WAY = 5;

const glideTo = (row: HTMLElement, left: number) => {
  const isMotionUnwanted = matchMedia('(prefers-reduced-motion: reduce)').matches;
  row.scrollTo({left, behavior: isMotionUnwanted ? 'instant' : 'smooth'});
};

/** A short pull moves on by one. */
const intervalsOf = (way: number, interval: number) =>
  Math.abs(way) < interval / 8 ? 0 : Math.sign(way) * Math.max(1, Math.round(Math.abs(way) / interval));

const swallow = (event: Event) => event.stopPropagation();

/** Browsers let a finger pull the row. This does the same for a mouse. */
const followMouse = (press: Press<HTMLElement>, interval: number) => {
  if (press.pointerType !== 'mouse' || press.button !== 0) return;
  const {currentTarget: row, clientX} = press;
  const start = row.scrollLeft;
  const hold = new AbortController();
  let way = 0;
  let isPulled = false;
  const move = (event: PointerEvent) => {
    way = clientX - event.clientX;
    isPulled ||= Math.abs(way) > LEAST_WAY;
    if (!isPulled) return;
    row.style.scrollSnapType = 'none';
    row.scrollLeft = start + way;
  };
  const letGo = () => {
    hold.abort();
    if (!isPulled) return;
    // What lies under the mouse then has not been pressed.
    row.addEventListener('click', swallow, {capture: true, once: true});
    setTimeout(() => row.removeEventListener('click', swallow, true));
    // Snapping again at once would cut the way short.
    row.addEventListener('scrollend', () => (row.style.scrollSnapType = SNAPPING), {once: true});
    glideTo(row, (Math.round(start / interval) + intervalsOf(way, interval)) * interval);
  };
  const {signal} = hold;
  window.addEventListener('pointermove', move, {signal});
  window.addEventListener('pointerup', letGo, {signal});
  window.addEventListener('pointercancel', letGo, {signal});
};

export const SnappingRow: Type = ({ref, testID, interval, stops, onScroll, children}) => {
  const row = useRef<HTMLDivElement>(null);
  useImperativeHandle(
    ref,
    () => ({
      scrollTo: (offset, isAnimated) => {
        if (!row.current) return;
        if (isAnimated) glideTo(row.current, offset);
        else row.current.scrollLeft = offset;
      },
    }),
    [],
  );
  const isMovable = stops > 1;
  return (
    <div
      ref={row}
      data-testid={testID}
      tabIndex={isMovable ? 0 : undefined}
      onScroll={({currentTarget}) => onScroll(currentTarget.scrollLeft)}
      onPointerDown={isMovable ? press => followMouse(press, interval) : undefined}
      style={styles.row}
    >
      {children}
      {Array.from({length: stops}, (_, stop) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a place is nothing but its number.
        <div key={stop} style={{...styles.stop, left: stop * interval}} />
      ))}
    </div>
  );
};

const styles = {
  row: {
    position: 'relative',
    display: 'flex',
    overflow: 'auto hidden',
    scrollSnapType: SNAPPING,
    scrollbarWidth: 'none',
    userSelect: 'none',
  },
  stop: {position: 'absolute', width: 1, height: 1, scrollSnapAlign: 'start'},
} satisfies Record<string, CSSProperties>;
