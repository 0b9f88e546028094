/*
 * Offers two tables of distances, looked up first by scheme and then by preset. The theme exposes
 * the chosen table as it is, so a distance is read by indexing it with the enum.
 */
import {ThemeSpacingScheme} from './themeSchemes';

/** The names count steps of 4, the numbers have no gaps: `SP8` is 7. */
export enum SpacingPresetsEnum {
  SP0,
  SP1,
  SP2,
  SP3,
  SP4,
  SP5,
  SP6,
  SP8,
  SP10,
  SP12,
  SP16,
  SP20,
}

/**
 * The value is the number in the name times 4: SP10 gives 40. Calculating with the enum itself
 * would fail from SP8 on, as its number is 7 and not 8.
 */
const defaultSpacing: Record<SpacingPresetsEnum, number> = {
  [SpacingPresetsEnum.SP0]: 0,
  [SpacingPresetsEnum.SP1]: 4,
  [SpacingPresetsEnum.SP2]: 8,
  [SpacingPresetsEnum.SP3]: 12,
  [SpacingPresetsEnum.SP4]: 16,
  [SpacingPresetsEnum.SP5]: 20,
  [SpacingPresetsEnum.SP6]: 24,
  [SpacingPresetsEnum.SP8]: 32,
  [SpacingPresetsEnum.SP10]: 40,
  [SpacingPresetsEnum.SP12]: 48,
  [SpacingPresetsEnum.SP16]: 64,
  [SpacingPresetsEnum.SP20]: 80,
};

/**
 * Two for each step instead of four, so SP8 gives 16.
 */
const compactSpacing: Record<SpacingPresetsEnum, number> = {
  [SpacingPresetsEnum.SP0]: 0,
  [SpacingPresetsEnum.SP1]: 2,
  [SpacingPresetsEnum.SP2]: 4,
  [SpacingPresetsEnum.SP3]: 6,
  [SpacingPresetsEnum.SP4]: 8,
  [SpacingPresetsEnum.SP5]: 10,
  [SpacingPresetsEnum.SP6]: 12,
  [SpacingPresetsEnum.SP8]: 16,
  [SpacingPresetsEnum.SP10]: 20,
  [SpacingPresetsEnum.SP12]: 24,
  [SpacingPresetsEnum.SP16]: 32,
  [SpacingPresetsEnum.SP20]: 40,
};

export const spacingFactories = {
  [ThemeSpacingScheme.default]: defaultSpacing,
  [ThemeSpacingScheme.compact]: compactSpacing,
};
