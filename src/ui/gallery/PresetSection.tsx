/*
 * Draws the spacing, radius and shadow presets of the current theme as shelves of labelled
 * samples. The enums decide which samples there are and the theme decides their measures, so a new
 * enum member appears here by itself. A change of theme redraws the samples and makes their styles
 * anew.
 */
import {StyleSheet, View} from 'react-native';
import type {Theme} from '../theme/createTheme';
import {RadiusPresetsEnum} from '../theme/radius';
import {ShadowPresetsEnum} from '../theme/shadows';
import {SpacingPresetsEnum} from '../theme/spacing';
import {useStyles, useThemeV2} from '../theme/ThemeProviderV2';
import {Shelf, Specimen} from './Specimen';

/**
 * A numeric enum holds both directions at run time: a member `A = 0` gives the entries ['0', 'A']
 * and ['A', 0]. Keeping those with a number as value leaves each name once, beside the number that
 * indexes the theme.
 */
const presetsOf = <Preset extends number>(presets: Record<string, string | Preset>) =>
  Object.entries(presets).filter((entry): entry is [string, Preset] => typeof entry[1] === 'number');

export const PresetSection = () => {
  const {theme} = useThemeV2();
  const styles = useStyles(makeStyles);
  return (
    <>
      <Shelf title="Spacing">
        {presetsOf<SpacingPresetsEnum>(SpacingPresetsEnum).map(([name, preset]) => (
          <Specimen key={name} name={`${name} ${theme.spacing[preset]}`}>
            <View style={[styles.bar, {width: theme.spacing[preset]}]} />
          </Specimen>
        ))}
      </Shelf>
      <Shelf title="Corners">
        {presetsOf<RadiusPresetsEnum>(RadiusPresetsEnum).map(([name, preset]) => (
          <Specimen key={name} name={`${name} ${theme.radius[preset]}`}>
            <View style={[styles.box, {borderRadius: theme.radius[preset]}]} />
          </Specimen>
        ))}
      </Shelf>
      <Shelf title="Shadows">
        {presetsOf<ShadowPresetsEnum>(ShadowPresetsEnum).map(([name, preset]) => (
          <Specimen key={name} name={name} width={104}>
            <View style={[styles.raised, theme.shadows[preset][0]]} />
          </Specimen>
        ))}
      </Shelf>
    </>
  );
};

const makeStyles = ({semanticColors: {surface}}: Theme) =>
  StyleSheet.create({
    bar: {height: 16, backgroundColor: surface.product.green},
    box: {width: 64, height: 64, backgroundColor: surface.product.green},
    raised: {width: 72, height: 72, margin: 16, borderRadius: 8, backgroundColor: surface.neutral.primary},
  });
