import {View} from 'react-native';
import type {InertView as Type} from './inertView.types';

const filling = {flex: 1};

export const InertView: Type = ({isInert, children}) => (
  <View
    style={filling}
    pointerEvents={isInert ? 'none' : 'auto'}
    accessibilityElementsHidden={isInert}
    importantForAccessibility={isInert ? 'no-hide-descendants' : 'auto'}
  >
    {children}
  </View>
);
