import type {NativeStackNavigationOptions} from '@react-navigation/native-stack';
import {type PropsWithChildren, type ReactElement, Suspense, useDeferredValue} from 'react';
import {useIsTimeUp} from '../../common/useIsTimeUp';
import {isFirstScreenShown} from '../../platform/firstScreen';
import {network} from '../../platform/network';
import {hideSplashScreen} from '../../platform/splashScreen';
import {Boundary} from '../../ui/controls/Boundary';
import {lazyScreen} from './lazyScreen';

const LostScreen = lazyScreen('lost-screen', () => import('../../ui/components/pages/LostScreen'));

/** In milliseconds. A screen that is there is drawn before that, on a slow phone too. */
const LATE = 2000;

/** Without a network the script of a screen may stay away. The browser asks for it until it comes. */
const LateScreen = ({hasHeader}: {hasHeader?: boolean}) => {
  const isOffline = network.useIsConnected() === false;
  return useIsTimeUp(LATE) && isOffline ? <LostScreen hasHeader={hasHeader} onRetry={() => {}} /> : null;
};

/**
 * A press is answered by the frame of its screen at once; what stands in it is drawn after that. At a start
 * nobody waits for an answer, only for the screen.
 */
const Screen = ({hasHeader, children}: PropsWithChildren<{hasHeader?: boolean}>) => {
  const isDue = useDeferredValue(true, isFirstScreenShown() ? false : undefined);
  const late = <LateScreen hasHeader={hasHeader} />;
  return (
    <Suspense fallback={null}>
      <Boundary
        // The first screen would have done it.
        onLost={hideSplashScreen}
        renderLost={retry => <LostScreen hasHeader={hasHeader} onRetry={retry} />}
      >
        {/* A tab is drawn only after the press, and has no frame that could stay until its script comes. */}
        <Suspense fallback={late}>{isDue === false ? late : children}</Suspense>
      </Boundary>
    </Suspense>
  );
};

type Layout = {children: ReactElement; options: Pick<NativeStackNavigationOptions, 'headerShown'>};

/** For the `screenLayout` of every navigator. */
export const layOutScreen = ({children, options}: Layout) => (
  <Screen hasHeader={options.headerShown}>{children}</Screen>
);
