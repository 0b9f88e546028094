import {StyleSheet} from 'react-native';
import {Pressable} from '../../controls/buttons/Pressable';
import {Icon, type IconProps} from '../../controls/pictures/Icon';

type Props = Pick<IconProps, 'name' | 'color' | 'width' | 'height'> & {
  label: string;
  /** It looks disabled and is said to be. Presses are still heard. */
  isDisabled?: boolean;
  onPress?: () => void;
  testID?: string;
};

export const AlertIconButton = ({label, isDisabled, onPress, testID, ...icon}: Props) => (
  <Pressable
    testID={testID}
    accessibilityLabel={label}
    accessibilityState={{disabled: isDisabled}}
    onPress={onPress}
    style={styles.touchArea}
  >
    <Icon {...icon} />
  </Pressable>
);

const styles = StyleSheet.create({
  // Larger than the icon for a finger, not for what stands around it.
  touchArea: {padding: 12, margin: -12},
});
