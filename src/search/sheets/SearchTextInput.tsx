import {EMPTY_STRING} from '../../common/general';
import {IconsCatalog} from '../../common/IconsCatalog';
import {TextInput} from '../../ui/controls/fields/TextInput';
import {TextInputVariantEnum} from '../../ui/controls/fields/useTextInput';
import {useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {useSpokenTexts} from '../spokenTexts';

type Props = {
  searchText: string;
  placeholder: string;
  onValueChange: (text: string) => void;
  onClear: () => void;
  testID?: string;
};

export const SearchTextInput = ({searchText, placeholder, onValueChange, onClear, testID}: Props) => {
  const {icon, border} = useThemeV2().theme.semanticColors;
  const {clearSearch} = useSpokenTexts();
  const color = icon.neutral.tertiary;
  return (
    <TextInput
      testID={testID}
      variant={TextInputVariantEnum.SEARCH}
      value={searchText}
      onValueChange={onValueChange}
      placeholder={placeholder}
      autoCorrect={false}
      selectionColor={border.neutral.primary}
      leadingIcon={{name: IconsCatalog.Search, width: 16, height: 16, color}}
      trailingIcon={
        searchText === EMPTY_STRING
          ? undefined
          : {name: IconsCatalog.Cross, width: 20, height: 20, color, accessibilityLabel: clearSearch}
      }
      handleTrailingIconPress={onClear}
    />
  );
};
