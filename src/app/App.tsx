import {createNavigationContainerRef} from '@react-navigation/native';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context';
import {Provider} from 'react-redux';
import {MopinionProvider} from '../account/MopinionProvider';
import {reportLater} from '../analytics/reportLater';
import {reportEventsTo} from '../analytics/useAnalyticsEvents';
import type {RootParamList} from '../core/navigation/RootParamList';
import {LoaderProvider} from '../ui/components/loading/LoaderProvider';
import {SpokenLanguageProvider} from '../ui/controls/speech/SpokenLanguage';
import {ThemeProviderV2} from '../ui/theme/ThemeProviderV2';
import {AppStateProvider} from './AppStateProvider';
import {Routes} from './navigation/Routes';
import {store} from './store/store';

reportEventsTo(reportLater);

export const App = () => {
  const [navigationRef] = useState(() => createNavigationContainerRef<RootParamList>());
  return (
    <Provider store={store}>
      <SpokenLanguageProvider>
        <MopinionProvider>
          <SafeAreaProvider initialMetrics={initialWindowMetrics}>
            <ThemeProviderV2>
              <AppStateProvider>
                <LoaderProvider>
                  <View role="main" style={styles.whole}>
                    <Routes navigationRef={navigationRef} />
                  </View>
                </LoaderProvider>
              </AppStateProvider>
            </ThemeProviderV2>
          </SafeAreaProvider>
        </MopinionProvider>
      </SpokenLanguageProvider>
    </Provider>
  );
};

const styles = StyleSheet.create({whole: {flex: 1}});
