/*
 * Shows the options of the current payload in a BottomSheet and hands the chosen one back. The
 * payload comes from whoever opened the sheet; a press calls its onOptionSelected at once, and the
 * sheet hides a moment later. Closing by the header, by the backdrop or after a choice ends in the
 * same onClose, which BottomSheet calls after sliding out.
 */
import {ScrollView, StyleSheet, View} from 'react-native';
import {getTestIDsWithPrefix} from '../../common/general';
import type {IconName} from '../../common/IconsCatalog';
import type {Theme} from '../theme/createTheme';
import {SpacingPresetsEnum} from '../theme/spacing';
import {useStyles} from '../theme/ThemeProviderV2';
import {BottomSheet} from './BottomSheet';
import {BottomSheetHeader} from './BottomSheetHeader';
import {DropdownFieldItem, type DropdownOption} from './DropdownFieldItem';
import {BottomSheetType} from './SheetPayloads';
import {useBottomSheetV2} from './useBottomSheetV2';
import {useDropdownFieldSelector} from './useDropdownFieldSelector';

export type DropdownFieldSelectorPayload = {
  title: string;
  selectedOption?: DropdownOption;
  options: readonly DropdownOption[];
  /**
   * Runs while the sheet is still open, before onClose.
   */
  onOptionSelected: (option: DropdownOption) => void;
  /** Called whenever the sheet has closed, with a choice or without one. */
  onClose?: () => void;
  icon?: IconName;
  iconColor?: string;
  subtitle?: string;
  /** The header stays while the options scroll. */
  isStickyHeader?: boolean;
  isLogoDataType?: boolean;
  optionSelectComponentId?: string;
};

const TEST_IDS = getTestIDsWithPrefix('dropdown-field-selector', {
  SHEET: 'action-sheet',
  CONTAINER: 'container',
  HEADER: 'header-container',
  LIST: 'scroll-view',
});

/** Lets the press on an option be seen. */
const HIDE_DELAY = 200;

/** The sheet in which the user picks an option. */
export const DropdownFieldSelector = () => {
  const styles = useStyles(makeStyles);
  const {payload, hideSheet} = useBottomSheetV2(BottomSheetType.DROPDOWN_FIELD_SELECTOR);
  const {isOptionSelected} = useDropdownFieldSelector();
  // Stands below the hooks, which must run on every render. The payload has to outlast the slide
  // out: returning null takes BottomSheet away, which stops its animation and with it the call to
  // onClose.
  if (!payload) return null;
  const {title, icon, iconColor, subtitle, options, selectedOption, ...others} = payload;
  // The choice is reported first and the hiding waits 200 ms. With the 250 ms slide of
  // BottomSheet, onClose follows about 450 ms after the press.
  const choose = (option: DropdownOption) => {
    payload.onOptionSelected(option);
    setTimeout(hideSheet, HIDE_DELAY);
  };
  // The sticky index 0 points at the header, so the header must stay the first child of the
  // ScrollView. Keys join value and label, so options may share one of the two but not both.
  return (
    <BottomSheet
      id={BottomSheetType.DROPDOWN_FIELD_SELECTOR}
      label={title}
      maxHeight="75%"
      onClose={others.onClose}
      testID={TEST_IDS.SHEET}
    >
      <View testID={TEST_IDS.CONTAINER} style={styles.content}>
        <ScrollView
          testID={TEST_IDS.LIST}
          bounces={false}
          stickyHeaderIndices={others.isStickyHeader ? [0] : undefined}
        >
          <View testID={TEST_IDS.HEADER} style={styles.header}>
            <BottomSheetHeader
              title={title}
              icon={icon}
              iconColor={iconColor}
              subtitle={subtitle}
              onClose={hideSheet}
            />
          </View>
          {options.map(option => (
            <DropdownFieldItem
              key={`${option.value} ${option.label}`}
              option={option}
              isOptionSelected={isOptionSelected(option, selectedOption)}
              onOptionSelected={() => choose(option)}
              isLogoDataType={others.isLogoDataType}
              optionSelectComponentId={others.optionSelectComponentId}
            />
          ))}
        </ScrollView>
      </View>
    </BottomSheet>
  );
};

/**
 * The content may shrink, so that a long list scrolls within the 75% limit instead of running out
 * of the panel. The header needs its own background, or the options would show through it while it
 * sticks.
 */
const makeStyles = ({spacing, semanticColors: {surface}}: Theme) =>
  StyleSheet.create({
    content: {
      flexShrink: 1,
      paddingTop: spacing[SpacingPresetsEnum.SP6],
      paddingBottom: spacing[SpacingPresetsEnum.SP3],
    },
    header: {paddingHorizontal: spacing[SpacingPresetsEnum.SP6], backgroundColor: surface.neutral.primary},
  });
