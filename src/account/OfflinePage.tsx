import {useEffect} from 'react';
import {network} from '../platform/network';
import {restartApp} from '../platform/restart';
import {useTroubleTexts} from '../ui/components/messages/useTroubleTexts';
import {SplashHeader} from './SplashHeader';
import {SplashTrouble} from './SplashTrouble';

/** Where a start without a network ends. The next one begins by itself, with all that a start has to ask. */
const OfflinePage = () => {
  const isConnected = network.useIsConnected();
  const {connectionLost} = useTroubleTexts();
  useEffect(() => {
    if (isConnected) restartApp();
  }, [isConnected]);
  return (
    <SplashHeader isWhole>
      <SplashTrouble text={connectionLost} onRetry={restartApp} />
    </SplashHeader>
  );
};

export default OfflinePage;
