import {type ColorValue, type DimensionValue, View} from 'react-native';
import {RadiusPresetsEnum} from '../../theme/radius';
import {useThemeV2} from '../../theme/ThemeProviderV2';

type Props = {
  width?: DimensionValue;
  height: DimensionValue;
  borderRadius?: RadiusPresetsEnum;
  /** The colour of things that load, unless told otherwise. */
  color?: ColorValue;
  isCentered?: boolean;
  marginVertical?: number;
};

/** A filled shape in the place of something that loads. It stands still: movement costs time on a slow phone. */
export const SkeletonBar = ({
  width = '100%',
  height,
  borderRadius = RadiusPresetsEnum.R2,
  color,
  isCentered = false,
  marginVertical,
}: Props) => {
  const {radius, componentColors} = useThemeV2().theme;
  return (
    <View
      style={{
        width,
        height,
        maxWidth: '100%',
        marginVertical,
        alignSelf: isCentered ? 'center' : 'auto',
        borderRadius: radius[borderRadius],
        backgroundColor: color ?? componentColors.textInput.icon.default.loading,
      }}
    />
  );
};
