import {Dimensions, useWindowDimensions} from 'react-native';
import {getOperatingSystem} from '../../../platform/operatingSystem';
import {useDeviceInsets} from '../useSafeAreaTopInset';

/** An Android window that is shorter than the screen ends above the system's own bar. */
export const useBottomSheetInsets = () => {
  const insets = useDeviceInsets();
  const {height} = useWindowDimensions();
  const isAboveBar = getOperatingSystem() === 'android' && height !== Dimensions.get('screen').height;
  return isAboveBar ? {...insets, bottom: 0} : insets;
};
