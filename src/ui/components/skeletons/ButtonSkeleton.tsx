/*
 * Draws a fully rounded bar 48 high, in the color of the caller if given.
 */
import type {ColorValue} from 'react-native';
import {RadiusPresetsEnum} from '../../theme/radius';
import {SkeletonBar} from './SkeletonBar';

export const ButtonSkeleton = ({color}: {color?: ColorValue}) => (
  <SkeletonBar height={48} borderRadius={RadiusPresetsEnum.Full} color={color} />
);
