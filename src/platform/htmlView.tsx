import {useReducer} from 'react';
import {StyleSheet, View} from 'react-native';
import {WebView} from 'react-native-webview';
import type {HtmlView as Type} from './htmlView.types';

const ANY_ORIGIN = ['*'];

export const HtmlView: Type = ({html, title}) => {
  const [showings, showAgain] = useReducer((count: number) => count + 1, 0);
  return (
    <View pointerEvents="none" style={styles.whole}>
      <WebView
        key={showings}
        source={{html}}
        accessibilityLabel={title}
        originWhitelist={ANY_ORIGIN}
        scalesPageToFit
        scrollEnabled={false}
        // Android would enlarge the texts as its owner likes them, and the end of the document be cut off.
        textZoom={100}
        // A phone that needs memory takes it from such a view, and leaves it white.
        onRenderProcessGone={showAgain}
        onContentProcessDidTerminate={showAgain}
        style={styles.seeThrough}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  whole: {flex: 1},
  seeThrough: {backgroundColor: 'transparent'},
});
