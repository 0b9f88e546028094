/*
 * Draws a line as the border of an otherwise empty view, coloured by the theme unless told
 * otherwise.
 */
import {View, type ViewStyle} from 'react-native';
import {useThemeV2} from '../theme/ThemeProviderV2';

type Props = Omit<ViewStyle, 'borderWidth' | 'borderColor' | 'marginVertical' | 'marginHorizontal'> & {
  borderWidth?: number;
  borderColor?: string;
  marginVertical?: number;
  marginHorizontal?: number;
  testID?: string;
};

/** A thin rule; whatever else it is given changes its style. */
export const Divider = ({
  borderWidth = 1,
  borderColor,
  marginVertical = 0,
  marginHorizontal = 0,
  testID,
  ...style
}: Props) => {
  const {border} = useThemeV2().theme.semanticColors;
  // Top and left borders together make a line whether the view is stretched across or down. The
  // remaining style comes last, so it wins over these values.
  return (
    <View
      testID={testID}
      style={{
        borderTopWidth: borderWidth,
        borderLeftWidth: borderWidth,
        borderColor: borderColor ?? border.neutral.secondary,
        marginVertical,
        marginHorizontal,
        ...style,
      }}
    />
  );
};
