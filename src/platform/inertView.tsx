import {View} from 'react-native';
import type {InertView as Type} from './inertView.types';

const filling = {flex: 1};

export const InertView: Type = ({isInert, children}) => (
  <View
    // Else a phone has this view only while it is inert, and each change takes all that it holds out of the window
    // for a moment. A dialog closes then without a word, and no other one opens after it.
    collapsable={false}
    style={filling}
    pointerEvents={isInert ? 'none' : 'auto'}
    accessibilityElementsHidden={isInert}
    importantForAccessibility={isInert ? 'no-hide-descendants' : 'auto'}
  >
    {children}
  </View>
);
