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
  const {connectionLost, loadingFailed, retry} = useTroubleTexts();
  const reason = network.useIsConnected() === false ? connectionLost : loadingFailed;
  useAnnouncement(reason);
  return (
    <View style={styles.place}>
      <TryAgain text={reason} buttonLabel={retry} handleTryAgain={() => dispatch(askForLostTexts())} />
    </View>
  );
};

const styles = StyleSheet.create({place: {flex: 1, justifyContent: 'center'}});
