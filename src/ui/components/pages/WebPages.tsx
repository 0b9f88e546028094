import type {NativeStackScreenProps} from '@react-navigation/native-stack';
import {type ComponentProps, type RefObject, useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import type {RootParamList} from '../../../core/navigation/RootParamList';
import {useAndroidBackButton} from '../../../core/navigation/useAndroidBackButton';
import {WebView} from '../../../platform/webView';
import type {WebViewControls} from '../../../platform/webView.types';
import {useDeviceInsets} from '../../controls/useSafeAreaTopInset';
import type {Theme} from '../../theme/createTheme';
import {useStyles} from '../../theme/ThemeProviderV2';
import {Spinner} from '../loading/Spinner';
import {LostPage} from './LostPage';

type Props = Omit<ComponentProps<typeof WebView>, 'ref' | 'loader' | 'renderLost'> & {
  controls: RefObject<WebViewControls | null>;
  navigation: Pick<NativeStackScreenProps<RootParamList>['navigation'], 'addListener'>;
};

/** Web pages that fill a screen and leave with it. The phone's back button leads back in them. */
export const WebPages = ({controls, navigation, ...others}: Props) => {
  const styles = useStyles(makeStyles);
  const {bottom} = useDeviceInsets();
  const [isShown, setIsShown] = useState(true);
  useEffect(() => navigation.addListener('beforeRemove', () => setIsShown(false)), [navigation]);

  const isBackPressed = useAndroidBackButton();
  useEffect(() => {
    if (isBackPressed) controls.current?.goBack();
  }, [isBackPressed, controls]);

  return (
    <View style={[styles.page, {paddingBottom: bottom}]}>
      {isShown && (
        <WebView
          {...others}
          ref={controls}
          loader={<Spinner />}
          renderLost={retry => <LostPage onRetry={retry} />}
        />
      )}
    </View>
  );
};

const makeStyles = ({semanticColors: {surface}}: Theme) =>
  StyleSheet.create({page: {flex: 1, backgroundColor: surface.neutral.primary}});
