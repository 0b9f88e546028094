import type {PropsWithChildren} from 'react';
import {Pressable, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

type Props = PropsWithChildren<{onPress?: () => void; style?: StyleProp<ViewStyle>; testID?: string}>;

/** Takes touches only: keys and screen reader pass it over, and reach what it holds. */
export const SilentPressable = ({onPress, style, ...others}: Props) => (
  <Pressable
    {...others}
    accessible={false}
    tabIndex={-1}
    // In a browser it gets the focus when a window opens, and after its last control: Enter would press it.
    onPress={onPress && (({type}) => type !== 'keyup' && onPress())}
    style={[styles.plain, style]}
  />
);

const styles = StyleSheet.create({plain: {cursor: 'auto', outlineStyle: 'solid', outlineWidth: 0}});
