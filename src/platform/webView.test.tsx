import {act, fireEvent, render, screen} from '@testing-library/react';
import {createRef} from 'react';
import type {WebViewProps as NativeProps} from 'react-native-webview';
import {links} from './links';
import type {WebViewControls} from './webView.types';

let native: NativeProps | undefined;
jest.mock('react-native-webview', () => ({
  WebView: (props: NativeProps) => {
    native = props;
    return null;
  },
}));

const {WebView} = jest.requireActual<typeof import('./webView')>('./webView.tsx');
const LOG_IN = 'korbelundapp://auth.code/?code=abc';

const open = (url: string) => {
  native = undefined;
  const owner = {
    mayLoad: jest.fn((address: string) => !address.startsWith('bank:')),
    onAddress: jest.fn(),
    onLoading: jest.fn(),
    onFirstPageLeft: jest.fn(),
  };
  const controls = createRef<WebViewControls>();
  render(
    <WebView
      ref={controls}
      source={{url}}
      loader={<progress />}
      renderLost={retry => <button type="button" onClick={retry} />}
      {...owner}
    />,
  );
  return {...owner, controls};
};

const ask = (url: string, isTopFrame = true) =>
  native?.onShouldStartLoadWithRequest?.({
    url,
    isTopFrame,
    loading: true,
    title: '',
    canGoBack: false,
    canGoForward: false,
    lockIdentifier: 1,
    navigationType: 'other',
  });

const change = (url: string, canGoBack = false) =>
  act(() =>
    native?.onNavigationStateChange?.({
      url,
      loading: true,
      title: '',
      canGoBack,
      canGoForward: false,
      lockIdentifier: 1,
      navigationType: 'other',
    }),
  );

test('a phone asks before its first load, and only once', () => {
  const {mayLoad} = open('https://a.example');
  expect(ask('https://a.example/')).toBe(true);
  expect(mayLoad.mock.calls).toEqual([['https://a.example']]);
  open('bank://pay');
  expect(native).toBeUndefined();
});

test('a phone reports the log-in redirect once and does not try to load it', () => {
  const {onAddress} = open('https://a.example/');
  expect(ask(LOG_IN)).toBe(false);
  change(LOG_IN);
  change(LOG_IN);
  expect(onAddress.mock.calls).toEqual([[LOG_IN]]);
});

test('"back" on a phone leads out of the first page, and of what comes in place of a later one', () => {
  const {controls, onFirstPageLeft} = open('https://a.example/');
  const leadsOut = () => {
    onFirstPageLeft.mockClear();
    controls.current?.goBack();
    return onFirstPageLeft.mock.calls.length === 1;
  };
  expect(leadsOut()).toBe(true);
  change('https://a.example/bank', true);
  expect(leadsOut()).toBe(false);
  act(() => native?.onRenderProcessGone?.({} as never));
  expect(leadsOut()).toBe(true);
});

test('a phone writes a mail where its web view would fail, and does not ask about embedded pages', () => {
  const openOutside = jest.spyOn(links, 'open').mockResolvedValue();
  const {mayLoad} = open('https://a.example/');
  expect(ask('mailto:help@a.example')).toBe(false);
  expect(openOutside).toHaveBeenCalledWith('mailto:help@a.example');
  expect(ask('https://advertisement.example/', false)).toBe(true);
  expect(mayLoad).not.toHaveBeenCalledWith('https://advertisement.example/');
});

test('a phone tells that the next page loads, until it has come, was given up or was taken away', () => {
  const {onLoading} = open('https://a.example/');
  const load = (...steps: number[]) => {
    for (const progress of steps) native?.onLoadProgress?.({nativeEvent: {progress}} as never);
    return onLoading.mock.lastCall?.[0];
  };
  const finish = () => act(() => native?.onLoad?.({nativeEvent: {url: 'https://a.example/'}} as never));
  expect(load(0.1, 0.8)).toBe(false);
  finish();
  expect(load(1, 0.1)).toBe(true);
  expect(load(1)).toBe(false);
  expect(load(0.1)).toBe(true);
  act(() => native?.onRenderProcessGone?.({} as never));
  expect(load(0.1)).toBe(false);
});

test.each([
  ['was taken from an iPhone', () => act(() => native?.onContentProcessDidTerminate?.({} as never))],
  ['was taken from an Android phone', () => act(() => native?.onRenderProcessGone?.({} as never))],
  [
    // The report has the address of the view, which an iPhone may still have from the page before.
    'did not come, and is asked for again',
    () => {
      native?.onError?.({nativeEvent: {url: 'https://a.example/'}} as never);
      render(native?.renderError?.(undefined, 0, '') ?? <hr />);
      fireEvent.click(screen.getByRole('button'));
    },
  ],
  [
    'came from a service that has broken down, and is asked for again',
    () => {
      const url = 'https://a.example/bank';
      native?.onHttpError?.({nativeEvent: {url, statusCode: 504}} as never);
      act(() => native?.onLoad?.({nativeEvent: {url}} as never));
      fireEvent.click(screen.getByRole('button'));
      expect(screen.queryByRole('button')).toBeNull();
    },
  ],
])('the page that a phone shows, and not its first one, is opened anew when it %s', (_, lose) => {
  open('https://a.example/');
  change('https://a.example/bank');
  change('bank://pay');
  lose();
  expect(native?.source).toMatchObject({uri: 'https://a.example/bank'});
});
