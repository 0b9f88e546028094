/*
 * Draws a component for each shown sheet, stacked in one Modal that is open as long as there is an
 * id. Only the last sheet can be used or heard; those below stay mounted but inert. The Modal has
 * no animation since the sheets slide by themselves.
 */
import type {ComponentType} from 'react';
import {StyleSheet, View} from 'react-native';
import {InertView} from '../../platform/inertView';
import {getSheetIds, hideSheet, useShownSheets} from './bottomSheets';
import {Modal} from './Modal';
import type {BottomSheetId} from './SheetPayloads';

/** Holds the sheets that are shown, all in one window: a phone does not open a second one from below the first. */
export const SheetProvider = ({sheets}: {sheets: Partial<Record<BottomSheetId, ComponentType>>}) => {
  const shownSheets = useShownSheets();
  const ids = getSheetIds(shownSheets);
  const topId = ids.at(-1);
  const top = topId && shownSheets[topId];
  return (
    <Modal
      isVisible={topId !== undefined}
      label={top?.label}
      animationType="none"
      onRequestClose={() => {
        // The back button reaches the top sheet only, and does nothing if that one is not
        // closeable.
        if (topId && top?.isCloseable) hideSheet(topId);
      }}
    >
      {ids.map(id => {
        // An id without a component draws nothing.
        const Sheet = sheets[id];
        return (
          Sheet && (
            <View key={id} aria-hidden={id !== topId} style={StyleSheet.absoluteFill}>
              <InertView isInert={id !== topId}>
                <Sheet />
              </InertView>
            </View>
          )
        );
      })}
    </Modal>
  );
};
