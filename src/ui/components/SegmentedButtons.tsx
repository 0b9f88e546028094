/*
 * Draws a row of equally wide tabs whose selection belongs to the parent. A press marks its tab
 * optimistically and calls the parent within one transition, and is then reported to analytics.
 * When the transition is over the row shows the key the parent holds, so the mark goes back if the
 * parent did not take the new one.
 */
import {startTransition, useOptimistic} from 'react';
import {StyleSheet, View} from 'react-native';
import {reportPress} from '../../analytics/reportPress';
import {getKontentAITextWithParameter} from '../../content/elements/contentTexts';
import {Pressable} from '../controls/buttons/Pressable';
import {AccessibilityRoles} from '../controls/speech/AccessibilityRoles';
import {Text} from '../controls/texts/Text';
import type {Theme} from '../theme/createTheme';
import {RadiusPresetsEnum} from '../theme/radius';
import {SpacingPresetsEnum} from '../theme/spacing';
import {useStyles, useThemeV2} from '../theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../theme/typography';

/**
 * The ids for subtext and placeholder are endings, put after the test id of the button.
 */
const testIDs = {
  container: 'segmented-buttons',
  subtext: 'segmented-buttons-button-subtext',
  placeholder: 'segmented-buttons-button-placeholder',
};

type SegmentedButtonItem = {
  /**
   * Identifies the tab to React, to `onChange` and in the report, so it has to be unique in the
   * row. Two tabs with the same key would both look selected.
   */
  key: string;
  text: string;
  subtext?: string;
  /** In the place of a missing subtext. */
  placeHolder?: string;
  testId?: string;
  componentId?: string;
};

type Props = {
  buttons: readonly SegmentedButtonItem[];
  /**
   * A key that matches no button leaves every tab unselected.
   */
  selectedButtonKey: string;
  onChange: (key: string) => void;
  /** Tells the position of a segment, with a place for each number. */
  accessibilityHint?: string;
};

/** The tabs of a screen. A press is answered at once, and what the screen shows for it follows. */
export const SegmentedButtons = ({buttons, selectedButtonKey, onChange, accessibilityHint}: Props) => {
  const styles = useStyles(makeStyles);
  const {text: colors} = useThemeV2().theme.semanticColors;
  const [shownKey, setShownKey] = useOptimistic(selectedButtonKey);
  // React wants an optimistic value set inside a transition. Because `onChange` runs in the same
  // one, the mark holds until the parent's state updates have rendered, and a slow screen does not
  // delay it.
  const choose = (key: string) =>
    startTransition(() => {
      setShownKey(key);
      onChange(key);
    });
  return (
    <View testID={testIDs.container} role="tablist" style={styles.row}>
      {buttons.map(({key, text, subtext, placeHolder, testId, componentId}, index) => {
        // Compared with the optimistic key, not the prop, or the mark would wait for the parent.
        const isSelected = key === shownKey;
        // An empty subtext gives way to the placeholder as well, and with neither no second line
        // is drawn.
        const detail = subtext || placeHolder;
        return (
          <Pressable
            key={key}
            testID={testId}
            accessibilityRole={AccessibilityRoles.TAB}
            accessibilityLabel={text}
            accessibilityHint={getKontentAITextWithParameter(accessibilityHint, {
              current_order: index + 1,
              total_count: buttons.length,
            })}
            accessibilityState={{selected: isSelected}}
            onPress={() => {
              // The parent is told before the press is reported. Nothing checks for the current
              // key, so a press on the selected tab does both as well.
              choose(key);
              reportPress(key, componentId);
            }}
            style={({pressed}) => [styles.button, pressed && styles.pressed]}
          >
            <View style={[styles.segment, isSelected && styles.selected]}>
              <Text
                text={text}
                accessible={false}
                presetV2={TypographyPresetsEnum.BodySBold}
                color={isSelected ? colors.neutral.primary : colors.neutral.tertiary}
                extraStyle={styles.text}
              />
              {detail && (
                <Text
                  text={detail}
                  accessible={false}
                  testID={`${testId}-${subtext ? testIDs.subtext : testIDs.placeholder}`}
                  presetV2={TypographyPresetsEnum.BodyXSRegular}
                  color={colors.neutral.tertiary}
                  extraStyle={styles.text}
                />
              )}
            </View>
          </Pressable>
        );
      })}
    </View>
  );
};

/**
 * The negative margin of a button takes back the vertical padding of the row, and its own padding
 * puts the segment back in place. All three use the same spacing and have to change together.
 */
const makeStyles = ({spacing, radius, semanticColors: {surface}}: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      padding: spacing[SpacingPresetsEnum.SP1],
      borderRadius: radius[RadiusPresetsEnum.R4],
      backgroundColor: surface.neutral.tertiary,
    },
    // A finger may hit the frame around them.
    button: {
      flex: 1,
      marginVertical: -spacing[SpacingPresetsEnum.SP1],
      paddingVertical: spacing[SpacingPresetsEnum.SP1],
    },
    segment: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      padding: spacing[SpacingPresetsEnum.SP2],
      borderRadius: radius[RadiusPresetsEnum.R3],
    },
    selected: {backgroundColor: surface.neutral.primary},
    pressed: {opacity: 0.8},
    text: {textAlign: 'center'},
  });
