import {useNavigation} from '@react-navigation/native';
import {LostPage} from './LostPage';
import {Page} from './Page';

type Props = {
  /** The navigator draws a header above the screen, which leads back. */
  hasHeader?: boolean;
  onRetry: () => void;
};

/** In the place of a screen that could not be drawn. */
const LostScreen = ({hasHeader, onRetry}: Props) => {
  const navigation = useNavigation();
  // From a tab the other tabs lead on.
  const isTab = navigation.getState()?.type === 'tab';
  return (
    <Page texts={[]} title={hasHeader || isTab || !navigation.canGoBack() ? undefined : ''}>
      <LostPage onRetry={onRetry} />
    </Page>
  );
};

export default LostScreen;
