import {getTestIDsWithPrefix} from '../../../common/general';
import type {IconName} from '../../../common/IconsCatalog';
import {BottomSheet} from '../windows/BottomSheet';
import {BottomSheetType} from '../windows/SheetPayloads';
import {useBottomSheetV2} from '../windows/useBottomSheetV2';
import {DropdownFieldItem, type DropdownOption} from './DropdownFieldItem';
import {useDropdownFieldSelector} from './useDropdownFieldSelector';

export type DropdownFieldSelectorPayload = {
  title: string;
  selectedOption?: DropdownOption;
  options: readonly DropdownOption[];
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
  /** What analytics hears in the place of the chosen option. */
  reportedOption?: string;
};

const TEST_IDS = getTestIDsWithPrefix('dropdown-field-selector', {
  sheet: 'action-sheet',
  container: 'container',
  header: 'header-container',
  scrollView: 'scroll-view',
});

/** Lets the press on an option be seen. */
const HIDE_DELAY = 200;

/** The sheet in which the user picks an option. */
export const DropdownFieldSelector = () => {
  const {payload, hideSheet} = useBottomSheetV2(BottomSheetType.DROPDOWN_FIELD_SELECTOR);
  const {isOptionSelected} = useDropdownFieldSelector();
  const {
    title,
    icon,
    iconColor,
    subtitle,
    options,
    selectedOption,
    isStickyHeader = false,
    ...item
  } = payload;
  const choose = (option: DropdownOption) => {
    payload.onOptionSelected(option);
    setTimeout(hideSheet, HIDE_DELAY);
  };
  return (
    <BottomSheet
      title={title}
      icon={icon}
      iconColor={iconColor}
      subtitle={subtitle}
      isHeaderSticky={isStickyHeader}
      contents="rows"
      maxHeight="75%"
      testIDs={TEST_IDS}
    >
      {options.map(option => (
        <DropdownFieldItem
          key={`${option.value} ${option.label}`}
          option={option}
          isOptionSelected={isOptionSelected(option, selectedOption)}
          onOptionSelected={() => choose(option)}
          isLogoDataType={item.isLogoDataType}
          optionSelectComponentId={item.optionSelectComponentId}
          reportedOption={item.reportedOption}
        />
      ))}
    </BottomSheet>
  );
};
