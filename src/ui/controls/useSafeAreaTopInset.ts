import {useContext} from 'react';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {getOperatingSystem} from '../../platform/operatingSystem';

const NO_INSETS = {top: 0, right: 0, bottom: 0, left: 0};

/** What the device keeps for itself at its edges; nothing outside the app's root. */
export const useDeviceInsets = () => useContext(SafeAreaInsetsContext) ?? NO_INSETS;

/** Stands for the device's own inset. */
const DEVICE = -1;

type SafeAreaTopValues = {android: number; ios: number};

/** Space above each kind of header. */
export const safeAreaEnumValues = {
  appBar: {android: 24, ios: DEVICE},
  sectionTitle: {android: 0, ios: 0},
  tabHeader: {android: 24, ios: 20},
  staticHeader: {android: 24, ios: 16},
  bottomSheetHeader: {android: 24, ios: 12},
  onboardingPages: {android: 20, ios: DEVICE},
} satisfies Record<string, SafeAreaTopValues>;

export const useSafeAreaTopInset = ({android, ios}: SafeAreaTopValues, isInsetAddedOnAndroid = false) => {
  const {top} = useDeviceInsets();
  if (getOperatingSystem() === 'android') return android + (isInsetAddedOnAndroid ? top : 0);
  return ios === DEVICE ? top : ios;
};
