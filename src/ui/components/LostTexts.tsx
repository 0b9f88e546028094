import {StyleSheet, View} from 'react-native';
import {askForLostTexts} from '../../content/pages/useLostTexts';
import {useAppDispatch} from '../../core/store/hooks';
import {network} from '../../platform/network';
import {TryAgain} from '../controls/TryAgain';
import {useAnnouncement} from '../controls/useAnnouncement';
import {useTroubleTexts} from './useTroubleTexts';

/** In the place of a page whose texts did not come: says why, and asks for them on a press. */
export const LostTexts = () => {
  const dispatch = useAppDispatch();
  const texts = useTroubleTexts();
  const isOffline = network.useIsConnected() === false;
  const reason = isOffline ? texts.connectionLost : texts.loadingFailed;
  useAnnouncement(reason);
  return (
    <View style={styles.place}>
      <TryAgain
        title={reason}
        text={isOffline ? texts.connectionAdvice : texts.loadingAdvice}
        buttonLabel={texts.tryAgain}
        handleTryAgain={() => dispatch(askForLostTexts())}
      />
    </View>
  );
};

const styles = StyleSheet.create({place: {flex: 1, justifyContent: 'center'}});
