import {Dimensions, useWindowDimensions} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {getOperatingSystem} from '../../platform/operatingSystem';

/** An Android window that is shorter than the screen ends above the system's own bar. */
export const useBottomSheetInsets = () => {
  const insets = useSafeAreaInsets();
  const {height} = useWindowDimensions();
  const isAboveBar = getOperatingSystem() === 'android' && height !== Dimensions.get('screen').height;
  return isAboveBar ? {...insets, bottom: 0} : insets;
};
