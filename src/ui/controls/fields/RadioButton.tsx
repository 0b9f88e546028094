/*
 * Draws a radio circle, with a dot inside when it is selected. It handles no presses and sets no
 * accessibility role or state, so the row around it has to provide both.
 */
import {StyleSheet, View} from 'react-native';
import type {Theme} from '../../theme/createTheme';
import {RadiusPresetsEnum} from '../../theme/radius';
import {useStyles, useThemeV2} from '../../theme/ThemeProviderV2';

type Props = {isSelected: boolean; isErrorVisible?: boolean; testID?: string};

/** The circle beside a choice. What is pressed is the row that holds it. */
export const RadioButton = ({isSelected, isErrorVisible = false, testID = 'radio-button'}: Props) => {
  const styles = useStyles(makeStyles);
  // The error colours the border alone and is independent of the selection, so a selected circle
  // can show an error too.
  const {border} = useThemeV2().theme.semanticColors;
  return (
    <View
      testID={testID}
      style={[
        styles.circle,
        {borderColor: isErrorVisible ? border.system.error.accent : border.neutral.primary},
      ]}
    >
      {isSelected && <View testID="radio-button-selected" style={styles.dot} />}
    </View>
  );
};

/**
 * The border of 1 leaves 18 of the circle's 20 inside, so the centred dot of 12 has 3 free on each
 * side.
 */
const makeStyles = ({radius, semanticColors: {surface}}: Theme) =>
  StyleSheet.create({
    circle: {
      width: 20,
      height: 20,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderRadius: radius[RadiusPresetsEnum.Full],
      backgroundColor: surface.neutral.primary,
    },
    dot: {
      width: 12,
      height: 12,
      borderRadius: radius[RadiusPresetsEnum.Full],
      backgroundColor: surface.product.green,
    },
  });
