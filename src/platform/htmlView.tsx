import {StyleSheet, View} from 'react-native';
import {WebView} from 'react-native-webview';
import type {HtmlView as Type} from './htmlView.types';

const ANY_ORIGIN = ['*'];

export const HtmlView: Type = ({html, title}) => (
  <View pointerEvents="none" style={styles.whole}>
    <WebView
      source={{html}}
      accessibilityLabel={title}
      originWhitelist={ANY_ORIGIN}
      scalesPageToFit
      scrollEnabled={false}
      style={styles.seeThrough}
    />
  </View>
);

const styles = StyleSheet.create({
  whole: {flex: 1},
  seeThrough: {backgroundColor: 'transparent'},
});
