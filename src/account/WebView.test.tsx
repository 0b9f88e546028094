import {configureStore} from '@reduxjs/toolkit';
import {act, render, screen, waitFor} from '@testing-library/react';
import type {ComponentProps} from 'react';
import {Provider} from 'react-redux';
import {readToken} from '../../sandbox/tokens';
import {drawScreens} from '../../tools/jest/drawScreens';
import {playSandbox} from '../../tools/jest/playSandbox';
import {ContentStatusEnum} from '../common/enums';
import {MAIN_PATHS} from '../common/routeNames';
import type {WebViewParams} from '../core/navigation/RootParamList';
import {useOpenSite} from '../core/navigation/useOpenSite';
import {links} from '../platform/links';
import type {WebViewProps} from '../platform/webView.types';
import type {DeviceOnboardingDTO} from './convertDeviceInformation';
import deviceInformation, {getDeviceInformation} from './deviceInformationSlice';
import WebView from './WebView';

const site = 'http://sandbox';
const headers = {Authorization: 'Bearer secret'};
/** React takes it as one that was there at once. */
const settle = (value: Record<string, string>) =>
  Object.assign(Promise.resolve(value), {status: 'fulfilled', value});
const header = settle(headers);
const device = {
  krContents: [{name: 'statistics' as const, value: true}],
  krContentStatus: ContentStatusEnum.Initial,
  locale: '',
  recognized: false,
  krId: 'kr-1',
};

let pages: WebViewProps | undefined;
const getBearer = () => pages?.source.headers?.Authorization?.replace('Bearer ', '');
jest.mock('../platform/webView', () => ({
  WebView: (props: WebViewProps) => {
    pages = props;
    return null;
  },
}));
jest.mock('../core/navigation/useAndroidBackButton', () => ({useAndroidBackButton: () => false}));

const open = (params?: WebViewParams) => {
  const isFocused = jest.fn(() => true);
  const goBack = jest.fn(() => isFocused.mockReturnValue(false));
  const listeners: ((event: object) => void)[] = [];
  const addListener = (_: string, listener: (event: object) => void) => {
    listeners.push(listener);
    return () => {};
  };
  const navigation = {addListener, isFocused, goBack};
  const store = configureStore({reducer: {deviceInformation}});
  const learn = (known: DeviceOnboardingDTO) =>
    act(() => void store.dispatch(getDeviceInformation.fulfilled(known, '', undefined)));
  learn(device);
  const draw = (given?: WebViewParams) => (
    <Provider store={store}>
      <WebView
        navigation={navigation as unknown as ComponentProps<typeof WebView>['navigation']}
        route={{key: 'web-view', name: MAIN_PATHS.WEB_VIEW, params: given}}
      />
    </Provider>
  );
  const {rerender, unmount} = render(draw(params));
  return {
    goBack,
    change: (given: WebViewParams) => rerender(draw(given)),
    learn,
    close: unmount,
    remove: (type: string) =>
      act(() => {
        for (const listener of listeners) listener({data: {action: {type}}});
      }),
  };
};

let openSite: ReturnType<typeof useOpenSite>;
const SearchTab = () => {
  openSite = useOpenSite();
  return null;
};

const follow = (url: string) => act(() => pages?.mayLoad(url));
const linkTo = (page: string) => `korbelundapp://booking?paymentUrl=${encodeURIComponent(page)}`;

beforeEach(() => {
  jest.spyOn(links, 'open').mockResolvedValue();
});

test('begins on the web site when it is told no address, and keeps the headers there', () => {
  open({header});
  expect(pages?.source).toEqual({url: site, headers});
  follow(linkTo('https://elsewhere.example/'));
  expect(pages?.source).toEqual({url: 'https://elsewhere.example/'});
});

test('waits for a log-in that is being renewed, and tells the site who is there then', async () => {
  pages = undefined;
  let renew: (headers: Record<string, string>) => void = () => {};
  const renewed = new Promise<Record<string, string>>(resolve => {
    renew = resolve;
  });
  await act(async () => void open({url: site, header: renewed}));
  expect(screen.getByTestId('spinner')).toBeTruthy();
  expect(pages).toBeUndefined();
  await act(async () => renew(headers));
  expect(pages).toMatchObject({source: {url: site, headers}});
});

test.each([
  {answer: 'renewed', status: undefined, holder: 'sanne.devries'},
  {answer: 'refused', status: 400, holder: undefined},
])(
  'sells to nobody until it is known who is there: a log-in that is $answer at last',
  async ({status, holder}) => {
    pages = undefined;
    const {world, store, signIn} = playSandbox();
    world.tokenLifetimes.login = 0;
    await signIn();
    world.nextAnswers.push(
      {path: '/identity/token', status: 503, count: 1},
      {path: '/identity/token', status, count: 1},
    );
    drawScreens(store, {'booking-entry': SearchTab, 'web-view': WebView});
    await act(async () => openSite({url: site, isShop: true}));
    const tryAgain = await screen.findByText('Try again');
    expect(pages).toBeUndefined();
    await act(async () => tryAgain.click());
    await waitFor(() => expect(pages).toMatchObject({source: {url: site}}));
    expect(readToken(getBearer())?.holder).toBe(holder);
  },
);

test('loads again only for another address, and sends the headers nowhere else', () => {
  const {change} = open({url: `${site}/profile`, header});
  const first = pages?.source;
  expect(first).toEqual({url: `${site}/profile`, headers});
  change({url: `${site}/profile`, header: settle({Authorization: 'Bearer newer'})});
  change({title: 'Profile'});
  follow(linkTo(`${site}/profile`));
  expect(pages?.source).toBe(first);
  change({url: `${site}/profile`, header});
  follow(linkTo('https://elsewhere.example/'));
  expect(pages?.source).toEqual({url: 'https://elsewhere.example/'});
  change({url: `${site}/bookings`, header});
  expect(pages?.source).toEqual({url: `${site}/bookings`, headers});
});

test('hands the partner for hotels out and closes once, though the address is asked about twice', () => {
  const {goBack} = open({url: site});
  follow('https://hotels.example/faro');
  follow('https://hotels.example/faro/2');
  expect(links.open).toHaveBeenCalledWith('https://hotels.example/faro');
  expect(goBack).toHaveBeenCalledTimes(1);
});

test.each(['bankapp://pay/1', 'mailto:help@korbelund.example'])(
  'opened on %s it hands that out and leaves no empty browser behind',
  url => {
    const {goBack} = open({url});
    expect(pages?.mayLoad(url)).toBe(false);
    expect(links.open).toHaveBeenCalledWith(url);
    expect(goBack).toHaveBeenCalledTimes(1);
  },
);

test.each(['javascript:alert(1)', ' java\nscript:alert(1)', 'data:text/html,<script>alert(1)</script>'])(
  'opened on %j it opens nothing, here or outside',
  async url => {
    const {goBack} = open({url});
    expect(pages?.mayLoad(url)).toBe(false);
    await act(async () => {});
    expect(links.open).not.toHaveBeenCalledWith(url);
    expect(goBack).toHaveBeenCalledTimes(1);
  },
);

test('stays on its page when a link leads out', () => {
  const {goBack} = open({url: site});
  act(() => pages?.onAddress(site));
  follow('bankapp://pay/1');
  expect(links.open).toHaveBeenCalledWith('bankapp://pay/1');
  expect(pages?.mayLoad('mailto:help@korbelund.example')).toBe(true);
  expect(goBack).not.toHaveBeenCalled();
});

test('tells the site who is there before it tells the caller of a new page', () => {
  // biome-ignore lint/suspicious/noDocumentCookie: as the app writes them.
  document.cookie = 'krId=; path=/';
  const onUrlChange = jest.fn(() => document.cookie);
  open({onUrlChange});
  act(() => pages?.onAddress(site));
  expect(onUrlChange).toHaveBeenCalledWith(site);
  const cookies = onUrlChange.mock.results[0]?.value;
  expect(cookies).toContain('krConsent=1|preferences-false|statistics-true|marketing-false');
  expect(cookies).toContain('krId=kr-1');
});

test('tells the site at once what the app learns of the device, before the next page is asked for', () => {
  const {learn} = open({url: site});
  learn({...device, krId: 'kr-2'});
  expect(document.cookie).toContain('krId=kr-2');
});

test('tells whoever opened it first that it is gone', () => {
  const [first, later] = [jest.fn(), jest.fn()];
  const {change, close} = open({url: site, onDismiss: first});
  change({url: `${site}/bookings`, onDismiss: later});
  expect(first).not.toHaveBeenCalled();
  close();
  expect(first).toHaveBeenCalledTimes(1);
  expect(later).not.toHaveBeenCalled();
});

test.each([
  {action: 'GO_BACK', way: 'goes back by a button', times: 1},
  {action: 'POP', way: 'swipes it away', times: 1},
  {action: 'NAVIGATE', way: 'is called elsewhere', times: 0},
])(
  'tells whoever opened it $times times that the traveller is done when the traveller $way',
  ({action, times}) => {
    const closeAction = jest.fn();
    const {remove} = open({url: site, closeAction});
    remove(action);
    expect(closeAction).toHaveBeenCalledTimes(times);
  },
);
