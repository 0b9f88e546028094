import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {initialWindowMetrics, SafeAreaProvider, SafeAreaView} from 'react-native-safe-area-context';
import {IconsCatalog} from '../../common/IconsCatalog';
import {WebView} from '../../platform/webView';
import {Spinner} from '../../ui/components/loading/Spinner';
import {BareAppBar} from '../../ui/components/pages/AppBar';
import {LostPage} from '../../ui/components/pages/LostPage';
import {useInSpokenLanguage} from '../../ui/controls/speech/useInSpokenLanguage';
import {Modal} from '../../ui/controls/windows/Modal';
import type {Theme} from '../../ui/theme/createTheme';
import {useStyles} from '../../ui/theme/ThemeProviderV2';

const TEXTS = {
  nl: {title: 'Feedback', close: 'Sluiten'},
  en: {title: 'Feedback', close: 'Close'},
  fr: {title: 'Votre avis', close: 'Fermer'},
};

/** What a form says when its reader is done with it. */
const CLOSED = 'closed';

const isWebPage = (url: string) => /^(https?|about):/.test(url);

/** A form of the feedback service, in a window of its own. */
const FeedbackForm = ({url, onClosed}: {url: string; onClosed: () => void}) => {
  const {title, close} = useInSpokenLanguage(TEXTS);
  const styles = useStyles(makeStyles);
  const [source] = useState({url});
  return (
    <Modal isVisible label={title} onRequestClose={onClosed}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <SafeAreaView edges={['bottom']} style={styles.page}>
          <BareAppBar title={title} leftIcon={IconsCatalog.Cross} backLabel={close} goBack={onClosed} />
          <WebView
            source={source}
            mayLoad={isWebPage}
            onAddress={() => {}}
            onMessage={message => message === CLOSED && onClosed()}
            loader={<Spinner />}
            renderLost={retry => <LostPage onRetry={retry} />}
          />
        </SafeAreaView>
      </SafeAreaProvider>
    </Modal>
  );
};

const makeStyles = ({semanticColors: {canvas}}: Theme) =>
  StyleSheet.create({page: {flex: 1, backgroundColor: canvas.primary}});

export default FeedbackForm;
