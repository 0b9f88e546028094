/*
 * Shows a text bubble with a pointer in a modal, at a place given by the caller, who also keeps
 * whether it is visible. One pressable fills the modal, so a touch on the bubble or beside it asks
 * the caller to hide it, as does the system's request to close.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {Pressable} from '../controls/buttons/Pressable';
import {Text} from '../controls/texts/Text';
import {useDeviceInsets} from '../controls/useSafeAreaTopInset';
import {Modal} from '../controls/windows/Modal';
import type {Theme} from '../theme/createTheme';
import {TextPresetsEnum} from '../theme/legacyTextStyles';
import {SpacingPresetsEnum} from '../theme/spacing';
import {useStyles, useThemeV2} from '../theme/ThemeProviderV2';
import {Triangle} from './Triangle';

export const testIDs = {container: 'tooltip', touchableArea: 'tooltip-touchable-area'};

const POINTER = 24;

type Props = {
  text: string;
  isVisible: boolean;
  /** Called with false by a touch anywhere. */
  setIsVisible: (isVisible: boolean) => void;
  /**
   * The wished width; a narrow screen may reduce it.
   */
  width: number;
  /** From the right edge of the screen. */
  right: number;
  /** From the top of the safe area. */
  modalTop: number;
  /** From the right edge of the bubble to its pointer. */
  triangleRight: number;
};

/** Explains what its pointer points at. */
export const ToolTip = ({text, isVisible, setIsVisible, width, right, modalTop, triangleRight}: Props) => {
  const styles = useStyles(makeStyles);
  const {black} = useThemeV2().theme.semanticColors.text.neutral;
  const {top} = useDeviceInsets();
  // Leaves the margin `right` on both sides. On a screen 360 wide with `right` 16 at most 360 - 32
  // = 328 is left: a width of 400 becomes 328, one of 200 stays.
  const mostWidth = useWindowDimensions().width - 2 * right;
  const close = () => setIsVisible(false);
  return (
    <Modal isVisible={isVisible} onRequestClose={close} testID={testIDs.container}>
      <Pressable
        testID={testIDs.touchableArea}
        accessibilityLabel={text}
        onPress={close}
        style={styles.layer}
      >
        <View style={[styles.bubble, {width: Math.min(width, mostWidth), right, top: top + modalTop}]}>
          <Triangle
            width={POINTER}
            height={POINTER}
            backgroundColor={black}
            style={[styles.pointer, {right: triangleRight}]}
          />
          <View style={[styles.box, {backgroundColor: black}]}>
            <Text text={text} accessible={false} preset={TextPresetsEnum.TextSm} isSemiBold color="white" />
          </View>
        </View>
      </Pressable>
    </Modal>
  );
};

/**
 * The pointer stands out above the box by a quarter of its size, 24 / 4 = 6. The box comes later
 * in the tree and covers what overlaps it.
 */
const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    layer: {flex: 1},
    bubble: {position: 'absolute'},
    pointer: {position: 'absolute', top: -POINTER / 4, transform: [{rotate: '45deg'}]},
    box: {padding: spacing[SpacingPresetsEnum.SP4], borderRadius: 5},
  });
