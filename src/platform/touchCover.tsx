import {StyleSheet, View} from 'react-native';
import {InertView} from './inertView';
import type {TouchCover as Type} from './touchCover.types';

export const TouchCover: Type = ({isUp, label, children}) => (
  <>
    {isUp && (
      <View
        accessible
        accessibilityViewIsModal
        accessibilityRole="progressbar"
        accessibilityLabel={label}
        accessibilityState={{busy: true}}
        accessibilityLiveRegion="polite"
        style={styles.cover}
      />
    )}
    <InertView isInert={isUp}>{children}</InertView>
  </>
);

const styles = StyleSheet.create({
  cover: {...StyleSheet.absoluteFill, width: '100%', height: '100%', zIndex: 1000},
});
