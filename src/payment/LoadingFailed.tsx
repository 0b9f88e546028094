import {StyleSheet, View} from 'react-native';
import type {GeneralDialogDTO} from '../content/elements/generalItems';
import {TryAgain} from '../ui/controls/buttons/TryAgain';
import type {useTryAgain} from '../ui/controls/buttons/useTryAgain';

type Props = ReturnType<typeof useTryAgain> & {
  texts: Pick<GeneralDialogDTO, 'title' | 'text' | 'primaryButtonText'>;
};

/** In the place of a page that takes payments, when one could not be begun. */
export const LoadingFailed = ({texts, ...tryAgain}: Props) => (
  <View style={styles.middle}>
    <TryAgain {...tryAgain} title={texts.title} text={texts.text} buttonLabel={texts.primaryButtonText} />
  </View>
);

const styles = StyleSheet.create({middle: {flex: 1, justifyContent: 'center'}});
