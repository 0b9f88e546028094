import {type PropsWithChildren, useEffect, useEffectEvent, useState} from 'react';
import {Modal as PlatformModal} from 'react-native';
import {holdScreenBehind} from '../../../platform/screenBehind';
import {useWindowTurn} from './windowTurns';

type Props = PropsWithChildren<{
  /** Once it is, the window opens as soon as no other one is open. */
  isVisible: boolean;
  /** What the screen reader calls the window. */
  label?: string;
  animationType?: 'fade' | 'none';
  /** The back button or the Escape key. */
  onRequestClose?: () => void;
  testID?: string;
}>;

/** A window over the whole screen. Focus stays in it, and goes back to where it was. */
export const Modal = ({
  isVisible,
  label,
  animationType = 'fade',
  onRequestClose,
  testID,
  children,
}: Props) => {
  const isOpen = useWindowTurn(isVisible);
  const goBack = useEffectEvent(() => onRequestClose?.());
  useEffect(() => (isOpen ? holdScreenBehind(() => goBack()) : undefined), [isOpen]);
  // Most are never needed, and once there it has to fade away when it closes.
  const [wasOpen, setWasOpen] = useState(isOpen);
  if (isOpen && !wasOpen) setWasOpen(true);
  if (!wasOpen) return null;
  return (
    <PlatformModal
      visible={isOpen}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType={animationType}
      onRequestClose={onRequestClose}
      testID={testID}
      aria-label={label}
    >
      {children}
    </PlatformModal>
  );
};
