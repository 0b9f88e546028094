/*
 * Offers two tables of corner radii, looked up first by scheme and then by preset.
 */
import {ThemeRadiusScheme} from './themeSchemes';

export enum RadiusPresetsEnum {
  R0,
  R1,
  R2,
  R3,
  R4,
  R5,
  R6,
  /**
   * Far more than half the side of a usual control, so its ends become fully round.
   */
  Full,
}

const defaultRadius: Record<RadiusPresetsEnum, number> = {
  [RadiusPresetsEnum.R0]: 0,
  [RadiusPresetsEnum.R1]: 4,
  [RadiusPresetsEnum.R2]: 8,
  [RadiusPresetsEnum.R3]: 12,
  [RadiusPresetsEnum.R4]: 16,
  [RadiusPresetsEnum.R5]: 20,
  [RadiusPresetsEnum.R6]: 24,
  [RadiusPresetsEnum.Full]: 9999,
};

/**
 * Half the default at each step, such as 12 for R3 instead of 24 / 2 = 12 at R6; Full stays 9999.
 */
const sharpRadius: Record<RadiusPresetsEnum, number> = {
  [RadiusPresetsEnum.R0]: 0,
  [RadiusPresetsEnum.R1]: 2,
  [RadiusPresetsEnum.R2]: 4,
  [RadiusPresetsEnum.R3]: 6,
  [RadiusPresetsEnum.R4]: 8,
  [RadiusPresetsEnum.R5]: 10,
  [RadiusPresetsEnum.R6]: 12,
  [RadiusPresetsEnum.Full]: 9999,
};

export const radiusFactories = {
  [ThemeRadiusScheme.default]: defaultRadius,
  [ThemeRadiusScheme.sharp]: sharpRadius,
};
