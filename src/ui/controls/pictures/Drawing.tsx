import type {ImageRequireSource, ImageStyle, StyleProp} from 'react-native';
import type {SpokenProps} from '../speech/withAccessibility';
import {Picture} from './Picture';

export type DrawingProps = SpokenProps & {
  width?: number;
  height?: number;
  style?: StyleProp<ImageStyle>;
  testID?: string;
};

/** A small picture of the app, whole within its size. Silent unless it has a label. */
export const Drawing = ({
  picture,
  width,
  height,
  style,
  ...others
}: DrawingProps & {picture?: ImageRequireSource}) =>
  picture === undefined ? null : (
    <Picture
      accessible={Boolean(others.accessibilityLabel)}
      {...others}
      source={picture}
      resizeMode="contain"
      style={[{width, height}, style]}
    />
  );
