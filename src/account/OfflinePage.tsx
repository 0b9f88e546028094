import {useEffect} from 'react';
import {network} from '../platform/network';
import {restartApp} from '../platform/restart';
import {useTroubleTexts} from '../ui/components/messages/useTroubleTexts';
import {SplashHeader} from './SplashHeader';
import {SplashTrouble} from './SplashTrouble';

type Props = {
  /** The page of the site whose link has started the app. */
  path?: string;
};

/** Where a start without a network ends. The next one begins by itself, with all that a start has to ask. */
const OfflinePage = ({path}: Props) => {
  const isConnected = network.useIsConnected();
  const {connectionLost} = useTroubleTexts();
  useEffect(() => {
    if (isConnected) restartApp(path);
  }, [isConnected, path]);
  return (
    <SplashHeader isWhole>
      <SplashTrouble text={connectionLost} onRetry={() => restartApp(path)} />
    </SplashHeader>
  );
};

export default OfflinePage;
