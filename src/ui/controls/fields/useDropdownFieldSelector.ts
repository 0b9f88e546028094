/*
 * Matches dropdown options by value, so equal copies count as selected.
 */
import type {DropdownOption} from './DropdownFieldItem';

const selector = {
  isOptionSelected: (option: DropdownOption, selected?: DropdownOption) => selected?.value === option.value,
};

export const useDropdownFieldSelector = () => selector;
