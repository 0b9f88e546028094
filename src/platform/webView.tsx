import {useEffect, useImperativeHandle, useLayoutEffect, useRef, useState} from 'react';
import {Platform, StyleSheet, View} from 'react-native';
import {WebView as NativeWebView} from 'react-native-webview';
import {belongsToApp, createAddressGate, isContact, isSameAddress} from './addressGate';
import {links} from './links';
import {useKeyboardHeight} from './useKeyboardHeight';
import type {WebView as Type, WebSource} from './webView.types';

/** Android sets the type of a form itself, and takes no headers beside one. */
const headersOf = ({body, headers}: WebSource) =>
  body === undefined
    ? headers
    : Platform.select({ios: {'Content-Type': 'application/x-www-form-urlencoded', ...headers}});

const ANY_ORIGIN = ['*'];

export const WebView: Type = props => {
  const {ref, source, loader, renderLost, isPrivate, scriptBefore, scriptAfter} = props;
  const owner = useRef(props);
  useLayoutEffect(() => {
    owner.current = props;
  });
  const [gate] = useState(() => createAddressGate(() => owner.current));
  const view = useRef<NativeWebView>(null);
  const hasPageBefore = useRef(false);
  useImperativeHandle(
    ref,
    () => ({
      goBack: () => (hasPageBefore.current ? view.current?.goBack() : owner.current.onFirstPageLeft?.()),
      reload: () => view.current?.reload(),
    }),
    [],
  );

  // Android does not ask about an address that the app itself loads.
  const [passed, setPassed] = useState<WebSource>();
  useEffect(() => {
    if (gate.passes(source.url)) setPassed(source);
  }, [gate, source]);

  const decide = ({url, isTopFrame}: {url: string; isTopFrame?: boolean}) => {
    // iPhones also ask about what a page embeds.
    if (isTopFrame === false && /^https?:/i.test(url)) return true;
    if (!gate.passes(url)) return false;
    if (!isContact.test(url)) return true;
    // A web view has an error page for it where a browser opens the app for mail or calls.
    links.open(url).catch(() => {});
    return false;
  };

  // Where a service has broken down the traveller would read what it says to its makers, if anything.
  const [isBroken, setIsBroken] = useState(false);
  const brokenAddress = useRef('');

  // A new view for each try: on a page that answered a form, "reload" does nothing on Android.
  const [tries, setTries] = useState(0);
  const address = useRef('');
  /** Until then the view has the loader. */
  const hasPage = useRef(false);
  const retry = () => {
    const url = address.current;
    if (url && passed && !isSameAddress(url, passed.url)) setPassed({url});
    setIsBroken(false);
    hasPage.current = false;
    hasPageBefore.current = false;
    setTries(tries + 1);
  };
  const showLost = () => <View style={styles.lost}>{renderLost(retry)}</View>;

  const paddingBottom = useKeyboardHeight();

  if (!passed) return loader;
  const {url: uri, method, body} = passed;
  return (
    <>
      <NativeWebView
        key={tries}
        ref={view}
        source={{uri, method, body, headers: headersOf(passed)}}
        containerStyle={{paddingBottom}}
        originWhitelist={ANY_ORIGIN}
        onShouldStartLoadWithRequest={decide}
        onNavigationStateChange={({url, canGoBack}) => {
          hasPageBefore.current = canGoBack;
          // When the answer takes too long Android tries to load even the address of an app.
          if (!belongsToApp.test(url)) address.current = url;
          gate.arrived(url);
        }}
        // Android reports a start once the answer is there, and iPhones no end of a load that was given up.
        onLoadProgress={({nativeEvent: {progress}}) => {
          owner.current.onLoading?.(hasPage.current && progress < 1);
        }}
        // A phone that needs memory takes it from pages, often while the traveller is in the bank's app.
        onRenderProcessGone={retry}
        onContentProcessDidTerminate={retry}
        // Without a listener it would be logged.
        onError={() => {}}
        renderError={showLost}
        onHttpError={({nativeEvent: {statusCode, url}}) => {
          if (statusCode >= 500) brokenAddress.current = url;
        }}
        onLoad={({nativeEvent: {url}}) => {
          hasPage.current = true;
          setIsBroken(isSameAddress(url, brokenAddress.current));
          brokenAddress.current = '';
        }}
        // Without a listener the scripts would not run.
        onMessage={({nativeEvent}) => owner.current.onMessage?.(nativeEvent.data)}
        injectedJavaScriptBeforeContentLoaded={scriptBefore}
        injectedJavaScript={scriptAfter}
        incognito={isPrivate}
        sharedCookiesEnabled
        thirdPartyCookiesEnabled
        // A new window would open out of sight.
        setSupportMultipleWindows={false}
        allowsBackForwardNavigationGestures
        allowsLinkPreview={false}
        startInLoadingState
        renderLoading={() => <View style={StyleSheet.absoluteFill}>{loader}</View>}
      />
      {isBroken && showLost()}
    </>
  );
};

const styles = StyleSheet.create({lost: {...StyleSheet.absoluteFill, backgroundColor: 'white'}});
