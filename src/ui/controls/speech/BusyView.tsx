import type {ComponentProps} from 'react';
import {useIsTimeUp} from '../../../common/useIsTimeUp';
import {AccessibleView} from './AccessibleView';
import {useAnnouncement} from './useAnnouncement';
import {useBusyLabel} from './useBusyLabel';

/** In milliseconds. Of a shorter wait nobody needs to hear. */
const LONG_WAIT = 1000;

type Props = Omit<ComponentProps<typeof AccessibleView>, 'accessibilityLabel' | 'accessibilityState'> & {
  /** Stands beside it, and is what a long wait is told with. */
  text?: string;
};

/** What is drawn while something loads. */
export const BusyView = ({text, ...props}: Props) => {
  const busyLabel = useBusyLabel();
  useAnnouncement(useIsTimeUp(LONG_WAIT) ? text || busyLabel : undefined);
  return (
    <AccessibleView
      {...props}
      accessible={!text}
      accessibilityLabel={busyLabel}
      accessibilityState={{busy: true}}
    />
  );
};
