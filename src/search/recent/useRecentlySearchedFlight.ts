import {isAllUpperCase, removeParenthesesAndApostrophes} from '../../common/general';
import type {Theme} from '../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles} from '../../ui/theme/ThemeProviderV2';

export const IMAGE_WIDTH = 76;

/** Of a letter, in points: a text is measured before it is drawn. */
const LETTER_WIDTH = {capital: 16, small: 11};

/** How the names of two airports share the line beside the picture. */
const makeRules = ({spacing}: Theme) => {
  const getTextWidth = (text: string) => {
    const letters = removeParenthesesAndApostrophes(text);
    return letters.length * (isAllUpperCase(letters) ? LETTER_WIDTH.capital : LETTER_WIDTH.small);
  };
  const calculateComponentWidthWithoutIconAndSpacing = (componentWidth: number) => {
    const [icon, padding] = [spacing[SpacingPresetsEnum.SP4], spacing[SpacingPresetsEnum.SP4]];
    const margins = 2 * spacing[SpacingPresetsEnum.SP1];
    return componentWidth - (icon + padding + margins + IMAGE_WIDTH + spacing[SpacingPresetsEnum.SP3]);
  };
  return {
    getTextWidth,
    calculateComponentWidthWithoutIconAndSpacing,
    /** A short text leaves its room to the other one. */
    calculateTextContainerMaxWidth: (text: string, otherText: string, componentWidth: number) => {
      const available = calculateComponentWidthWithoutIconAndSpacing(componentWidth);
      const [width, otherWidth] = [getTextWidth(text), getTextWidth(otherText)];
      if (width <= available / 2) return width;
      return otherWidth > available / 2 ? available / 2 : available - otherWidth;
    },
  };
};

export const useRecentlySearchedFlight = () => useStyles(makeRules);
