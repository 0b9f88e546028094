import {Pressable} from '../../controls/buttons/Pressable';
import {reach} from '../../controls/buttons/reach';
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
    style={reach(12)}
  >
    <Icon {...icon} />
  </Pressable>
);
