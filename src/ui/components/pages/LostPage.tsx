import {StyleSheet, View} from 'react-native';
import {network} from '../../../platform/network';
import {useNetworkReturn} from '../../../platform/useNetworkReturn';
import {TryAgain} from '../../controls/buttons/TryAgain';
import {useTroubleTexts} from '../messages/useTroubleTexts';

/** In the place of a page that did not come: says why, and asks again on a press, or once the network is back. */
export const LostPage = ({onRetry}: {onRetry: () => void}) => {
  const texts = useTroubleTexts();
  const isOffline = network.useIsConnected() === false;
  useNetworkReturn(onRetry);

  return (
    <View style={styles.place}>
      <TryAgain
        title={isOffline ? texts.connectionLost : texts.loadingFailed}
        text={isOffline ? texts.connectionAdvice : texts.loadingAdvice}
        buttonLabel={texts.tryAgain}
        handleTryAgain={onRetry}
      />
    </View>
  );
};

const styles = StyleSheet.create({place: {flex: 1, justifyContent: 'center'}});
