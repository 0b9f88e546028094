import type {ComponentType} from 'react';
import {StyleSheet, View} from 'react-native';
import {InertView} from '../../../platform/inertView';
import {Boundary} from '../Boundary';
import {dropSheet, hideSheet, SheetContext, useShownSheets} from './bottomSheets';
import {Modal} from './Modal';
import type {BottomSheetId} from './SheetPayloads';

/** Holds the sheets that are shown, all in one window: a phone does not open a second one from below the first. */
export const SheetProvider = ({sheets}: {sheets: Partial<Record<BottomSheetId, ComponentType>>}) => {
  const shownSheets = Object.values(useShownSheets());
  const top = shownSheets.at(-1);
  return (
    <Modal
      isVisible={top !== undefined}
      label={top?.label}
      animationType="none"
      onRequestClose={() => {
        if (top?.isCloseable) hideSheet(top.id);
      }}
    >
      {shownSheets.map(sheet => {
        const Sheet = sheets[sheet.id];
        return (
          Sheet && (
            <View key={sheet.opening} aria-hidden={sheet !== top} style={StyleSheet.absoluteFill}>
              {/* One that leaves has its answer: a second press would give it again. */}
              <InertView isInert={sheet !== top || sheet.isLeaving}>
                <SheetContext value={sheet}>
                  <Boundary onLost={() => dropSheet(sheet.id)}>
                    <Sheet />
                  </Boundary>
                </SheetContext>
              </InertView>
            </View>
          )
        );
      })}
    </Modal>
  );
};
