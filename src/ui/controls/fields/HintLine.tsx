/*
 * Draws the hint or error below a field and has it read out when it appears or its text changes.
 * Reading works by asking for the focus to move to the line, which would go wrong if several lines
 * asked at once. A flag shared by all lines in the module therefore lets one request through at a
 * time.
 */
import {useEffect, useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {IconsCatalog} from '../../../common/IconsCatalog';
import type {Theme} from '../../theme/createTheme';
import {TextPresetsEnum} from '../../theme/legacyTextStyles';
import {SpacingPresetsEnum} from '../../theme/spacing';
import {useStyles, useThemeV2} from '../../theme/ThemeProviderV2';
import {Icon} from '../pictures/Icon';
import {AccessibleView} from '../speech/AccessibleView';
import {useMoveFocus} from '../speech/useMoveFocus';
import {Text} from '../texts/Text';
import {useTextInput} from './useTextInput';

/**
 * Outside the component on purpose: state inside it would be separate for each line and couldn't
 * hold the others back.
 */
let isReading = false;

/** Of several lines that come at once the first is read out: the others stand below it. */
const readFirst = (read: () => void) => {
  if (isReading) return;
  isReading = true;
  // The microtask runs after the current synchronous work. When three fields fail together and
  // their effects run in one go, the first line reads, the other two return early, and the flag is
  // free again for the next message. It is queued before `read`, so an error there can't leave the
  // flag set.
  queueMicrotask(() => {
    isReading = false;
  });
  read();
};

/** What a field says below itself. */
export const HintLine = ({text, isError}: {text: string; isError: boolean}) => {
  const styles = useStyles(makeStyles);
  const {textInput} = useThemeV2().theme.componentColors;
  const {hintMessageColor} = useTextInput().getHintMessageProperties({isErrorOccurred: isError});
  const line = useRef<View>(null);
  const moveFocus = useMoveFocus();
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new text is read out.
  useEffect(() => readFirst(() => moveFocus(line)), [text]);
  return (
    <AccessibleView ref={line} accessibilityLabel={text} style={styles.hint}>
      {isError && (
        <Icon name={IconsCatalog.WarningCircle} width={20} height={20} color={textInput.icon.error} />
      )}
      <View style={styles.text}>
        <Text text={text} accessible={false} preset={TextPresetsEnum.TextSm} color={hintMessageColor} />
      </View>
    </AccessibleView>
  );
};

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    hint: {flexDirection: 'row', alignItems: 'flex-start', gap: spacing[SpacingPresetsEnum.SP2]},
    text: {flexShrink: 1},
  });
