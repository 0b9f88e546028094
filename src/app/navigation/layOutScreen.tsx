import {type PropsWithChildren, type ReactElement, Suspense, useDeferredValue} from 'react';
import {isFirstScreenShown} from '../../platform/firstScreen';

/**
 * A press is answered by the frame of its screen at once; what stands in it is drawn after that. At a start
 * nobody waits for an answer, only for the screen.
 */
const Screen = ({children}: PropsWithChildren) => {
  const isDue = useDeferredValue(true, isFirstScreenShown() ? false : undefined);
  return <Suspense fallback={null}>{isDue && children}</Suspense>;
};

/** For the `screenLayout` of every stack. */
export const layOutScreen = ({children}: {children: ReactElement}) => <Screen>{children}</Screen>;
