import {render} from '@testing-library/react';
import type {ComponentProps} from 'react';
import {MAIN_PATHS} from '../common/routeNames';
import type {PaymentWebViewParams} from '../core/navigation/RootParamList';
import {links} from '../platform/links';
import type {WebViewProps} from '../platform/webView.types';
import PaymentWebView from './PaymentWebView';
import {PA_RES_SCRIPT} from './status/paResScript';

let pages: WebViewProps | undefined;
jest.mock('../platform/webView', () => ({
  WebView: (props: WebViewProps) => {
    pages = props;
    return null;
  },
}));
jest.mock('../core/navigation/useAndroidBackButton', () => ({useAndroidBackButton: () => false}));

const RETURN = 'korbelundapp://payment-result';

const open = (given: Partial<PaymentWebViewParams> = {}) => {
  const told: unknown[][] = [];
  const tell =
    (name: string) =>
    (...values: unknown[]) =>
      void told.push([name, ...values]);
  const params: PaymentWebViewParams = {
    url: 'https://bank.example/',
    title: '',
    selectedPaymentType: 'card',
    onUrlChange: tell('return'),
    setPaRes: tell('proof'),
    setFrictionlessPaRes: tell('frictionless'),
    onError: tell('error'),
    onDismiss: tell('dismissed'),
    ...given,
  };
  const navigation = {addListener: () => () => {}} as unknown as ComponentProps<
    typeof PaymentWebView
  >['navigation'];
  const draw = () => (
    <PaymentWebView
      navigation={navigation}
      route={{key: 'bank', name: MAIN_PATHS.PAYMENT_WEB_VIEW, params: {...params}}}
    />
  );
  const {rerender, unmount} = render(draw());
  return {told, redraw: () => rerender(draw()), unmount};
};

test('iDEAL comes back as soon as the bank says so', () => {
  const {told} = open({selectedPaymentType: 'ideal'});
  expect(pages?.mayLoad(`${RETURN}?redirectResult=a%2Fb`)).toBe(false);
  expect(told).toEqual([['return', `${RETURN}?redirectResult=a%2Fb`]]);
});

test('a card comes back with a proof alone, letter for letter', () => {
  const {told} = open();
  pages?.mayLoad(RETURN);
  for (const message of ['not JSON', '{"PaRes": "a"}', '""', 'null']) pages?.onMessage?.(message);
  expect(told).toEqual([]);
  pages?.onMessage?.(JSON.stringify('+/a b=='));
  expect(told).toEqual([
    ['proof', '+/a b=='],
    ['return', RETURN],
  ]);
});

test('a card comes back without a proof when the bank wants none', () => {
  const {told} = open();
  pages?.onAddress('https://bank.example/Frictionless/1');
  pages?.mayLoad(RETURN);
  expect(told).toEqual([['frictionless'], ['return', RETURN]]);
});

test('pages load, apps are opened, and one that is not there is an error', async () => {
  const openOutside = jest.spyOn(links, 'open').mockResolvedValueOnce().mockRejectedValueOnce(new Error());
  const {told, unmount} = open();
  expect(['https://a.example', 'about:blank'].map(url => pages?.mayLoad(url))).toEqual([true, true]);
  expect(pages?.mayLoad('bankapp://pay/1')).toBe(false);
  pages?.mayLoad('otherbank://pay/1');
  await new Promise(resolve => setTimeout(resolve));
  expect(openOutside.mock.calls).toEqual([['bankapp://pay/1'], ['otherbank://pay/1']]);
  unmount();
  expect(told).toEqual([['error'], ['dismissed']]);
});

test('the same page is not loaded again for new listeners', () => {
  const {redraw} = open({method: 'POST', body: 'PaReq=1'});
  const source = pages?.source;
  expect(source).toMatchObject({method: 'POST', body: 'PaReq=1'});
  redraw();
  expect(pages?.source).toBe(source);
});

test.each(['stands in the page from the start', 'is put into it later'])(
  'a proof that %s is found once',
  async when => {
    const postMessage = jest.fn();
    Object.assign(window, {ReactNativeWebView: {postMessage}, isPaResWatched: undefined});
    const field = Object.assign(document.createElement('input'), {name: 'PaRes', value: '+/='});
    if (when.startsWith('stands')) document.body.append(field);
    // biome-ignore lint/security/noGlobalEval: as the web view does it, before the page and after it.
    for (const _ of [1, 2]) window.eval(PA_RES_SCRIPT);
    document.body.append(field, document.createElement('p'));
    await new Promise(resolve => setTimeout(resolve));
    expect(postMessage.mock.calls).toEqual([['"+/="']]);
    field.remove();
  },
);
