import {type ColorValue, type StyleProp, View, type ViewStyle} from 'react-native';

type Props = {width: number; height: number; backgroundColor: ColorValue; style?: StyleProp<ViewStyle>};

/** The upper left half of a box, drawn by the borders of a view without a size. */
export const Triangle = ({width, height, backgroundColor, style}: Props) => (
  <View
    style={[
      {
        width: 0,
        height: 0,
        borderStyle: 'solid',
        borderRightWidth: width,
        borderRightColor: 'transparent',
        borderTopWidth: height,
        borderTopColor: backgroundColor,
      },
      style,
    ]}
  />
);
