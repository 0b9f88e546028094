import {useNavigation} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import type {Theme} from '../../theme/createTheme';
import {useStyles} from '../../theme/ThemeProviderV2';
import {AppBar} from './AppBar';
import {LostPage} from './LostPage';

type Props = {
  /** The navigator draws a header above the screen, which leads back. */
  hasHeader?: boolean;
  onRetry: () => void;
};

/**
 * In the place of a screen that could not be drawn, or that does not come. It is no `Page`: what that holds is
 * drawn only with whatever else is still awaited.
 */
const LostScreen = ({hasHeader, onRetry}: Props) => {
  const navigation = useNavigation();
  const styles = useStyles(makeStyles);
  // From a tab the other tabs lead on.
  const isTab = navigation.getState()?.type === 'tab';
  return (
    <View style={styles.page}>
      {!hasHeader && !isTab && navigation.canGoBack() && <AppBar title="" />}
      <LostPage onRetry={onRetry} />
    </View>
  );
};

export default LostScreen;

const makeStyles = ({semanticColors: {surface}}: Theme) =>
  StyleSheet.create({page: {flex: 1, backgroundColor: surface.neutral.primary}});
