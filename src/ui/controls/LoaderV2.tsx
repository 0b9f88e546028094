/*
 * Draws a turning ring from two circles of one colour: a bright arc that fades out, over a faint
 * full track. The gradients inside the drawing give the fading, and Turning moves the whole
 * drawing, so the fade travels with the arc.
 */
import {useId} from 'react';
import {View} from 'react-native';
import {accessibility} from '../../platform/accessibility';
import {Turning} from '../../platform/turning';
import {vectorShapes} from '../../platform/vectorShapes';
import {AccessibilityRoles} from './speech/AccessibilityRoles';

export enum LoaderSize {
  S,
  M,
  L,
  XL,
  XXL,
}

/**
 * Width and height of the square; the ring scales with it through the viewBox.
 */
const sizeMap: Record<LoaderSize, number> = {
  [LoaderSize.S]: 16,
  [LoaderSize.M]: 20,
  [LoaderSize.L]: 24,
  [LoaderSize.XL]: 32,
  [LoaderSize.XXL]: 48,
};

const {Svg, LinearGradient, Stop, Circle} = vectorShapes;
/**
 * The radius plus half the stroke, 42.5 + 7.5, is 50, so the ring just touches the edge of the 100
 * by 100 viewBox.
 */
const RING = {cx: 50, cy: 50, r: 42.5, strokeWidth: 15, fill: 'none'};
const silent = accessibility.hide(AccessibilityRoles.IMAGE);
/** How opaque the colour is on its way from the left edge to the right one. */
const ARC = [
  [0, 0.9],
  [0.7, 0.4],
  [1, 0],
] as const;
const TRACK = [
  [0, 0.08],
  [1, 0.15],
] as const;

type FadeProps = {id: string; color: string; stops: typeof ARC | typeof TRACK};

/**
 * Offsets serve as keys, so they must differ within one list.
 */
const Fade = ({id, color, stops}: FadeProps) => (
  <LinearGradient id={id} x1="0%" x2="100%" y1="0%" y2="0%">
    {stops.map(([offset, opacity]) => (
      <Stop key={offset} offset={offset} stopColor={color} stopOpacity={opacity} />
    ))}
  </LinearGradient>
);

type Props = {size?: LoaderSize; color: string};

/** The spinner. What waits says so itself. */
export const LoaderV2 = ({size = LoaderSize.M, color}: Props) => {
  // Loaders on one page must not take each other's colours.
  const id = useId();
  // These ids tie each circle's stroke to its gradient.
  const [arc, track] = [`gradient-1-${id}`, `gradient-2-${id}`];
  const side = sizeMap[size];
  // The circle is about 267 round. A dash of 280 shifted by 145 leaves 135 visible, roughly half
  // the ring, and the gap hides the rest.
  return (
    <View {...silent} style={{width: side, height: side}}>
      <Turning duration={1200}>
        <Svg width={side} height={side} viewBox="0 0 100 100">
          <Fade id={arc} color={color} stops={ARC} />
          <Fade id={track} color={color} stops={TRACK} />
          <Circle
            {...RING}
            stroke={`url(#${arc})`}
            strokeLinecap="round"
            strokeDasharray="280"
            strokeDashoffset={145}
          />
          <Circle {...RING} stroke={`url(#${track})`} />
        </Svg>
      </Turning>
    </View>
  );
};
