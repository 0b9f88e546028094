import type {PropsWithChildren} from 'react';
import {TouchCover} from '../../../platform/touchCover';
import {useBusyLabel} from '../../controls/speech/useBusyLabel';

/** While it is up, the screens beneath can be seen and nothing else. */
export const TransparentLoader = ({isUp, children}: PropsWithChildren<{isUp: boolean}>) => (
  <TouchCover isUp={isUp} label={useBusyLabel()}>
    {children}
  </TouchCover>
);
