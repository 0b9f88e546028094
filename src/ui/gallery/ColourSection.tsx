/*
 * Draws a swatch for each colour of the current theme, with one shelf per top-level group. The
 * colours are read through the theme hook, so the swatches follow a change of scheme.
 */
import {StyleSheet, View} from 'react-native';
import {useThemeV2} from '../theme/ThemeProviderV2';
import {Shelf, Specimen} from './Specimen';

type Colours = {[key: string]: string | Colours};

/**
 * Walks the groups depth first and adds each key to the path: {neutral: {primary: 'red'}} becomes
 * [['neutral primary', 'red']].
 */
const flatten = (colours: Colours, path = ''): [string, string][] =>
  Object.entries(colours).flatMap(([key, value]): [string, string][] =>
    typeof value === 'string' ? [[path + key, value]] : flatten(value, `${path}${key} `),
  );

export const ColourSection = () => {
  const {theme} = useThemeV2();
  // Where both sets have a group of the same name, the component colours replace the semantic ones
  // whole.
  const groups: Colours = {...theme.semanticColors, ...theme.componentColors};
  return Object.entries(groups).map(([title, colours]) => (
    <Shelf key={title} title={title}>
      {typeof colours !== 'string' &&
        flatten(colours).map(([name, colour]) => (
          <Specimen key={name} name={name}>
            <View style={[styles.swatch, {backgroundColor: colour}]} />
          </Specimen>
        ))}
    </Shelf>
  ));
};

const styles = StyleSheet.create({
  swatch: {width: 64, height: 40, borderRadius: 8, borderWidth: 1, borderColor: 'rgba(128, 128, 128, 0.4)'},
});
