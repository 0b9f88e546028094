import type {NativeStackScreenProps} from '@react-navigation/native-stack';
import {type ComponentProps, type RefObject, useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import type {RootParamList} from '../../../core/navigation/RootParamList';
import {useAndroidBackButton} from '../../../core/navigation/useAndroidBackButton';
import {WebView} from '../../../platform/webView';
import type {WebViewControls} from '../../../platform/webView.types';
import {LoaderSize, LoaderV2} from '../../controls/LoaderV2';
import {BusyView} from '../../controls/speech/BusyView';
import {useDeviceInsets} from '../../controls/useSafeAreaTopInset';
import type {Theme} from '../../theme/createTheme';
import {SpacingPresetsEnum} from '../../theme/spacing';
import {useStyles, useThemeV2} from '../../theme/ThemeProviderV2';
import {Spinner} from '../loading/Spinner';
import {LostPage} from './LostPage';

type Props = Omit<ComponentProps<typeof WebView>, 'ref' | 'onLoading' | 'loader' | 'renderLost'> & {
  controls: RefObject<WebViewControls | null>;
  navigation: Pick<NativeStackScreenProps<RootParamList>['navigation'], 'addListener'>;
};

/** Web pages that fill a screen and leave with it. The phone's back button leads back in them. */
export const WebPages = ({controls, navigation, ...others}: Props) => {
  const styles = useStyles(makeStyles);
  const {icon} = useThemeV2().theme.semanticColors;
  const {bottom} = useDeviceInsets();
  const [isShown, setIsShown] = useState(true);
  const [isLoading, setIsLoading] = useState(false);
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
          onLoading={setIsLoading}
          loader={<Spinner />}
          renderLost={retry => <LostPage onRetry={retry} />}
        />
      )}
      {isLoading && (
        <BusyView testID="web-pages-loading" style={styles.loading}>
          <LoaderV2 size={LoaderSize.L} color={icon.product.green} />
        </BusyView>
      )}
    </View>
  );
};

const makeStyles = ({spacing, semanticColors: {surface}}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: surface.neutral.primary},
    // Over the page, which may have all that is wanted before it has loaded to its end.
    loading: {
      position: 'absolute',
      top: spacing[SpacingPresetsEnum.SP2],
      alignSelf: 'center',
      padding: spacing[SpacingPresetsEnum.SP2],
      borderRadius: 20,
      backgroundColor: surface.neutral.primary,
      pointerEvents: 'none',
    },
  });
