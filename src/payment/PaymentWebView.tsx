import type {NativeStackScreenProps} from '@react-navigation/native-stack';
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {KORBELUND_URL} from '../common/addresses';
import {EnvironmentKey, getEnvironmentValue} from '../common/environment';
import {EMPTY_STRING} from '../common/general';
import {openOutside} from '../common/openOutside';
import type {MAIN_PATHS} from '../common/routeNames';
import type {RootParamList} from '../core/navigation/RootParamList';
import {getOperatingSystem} from '../platform/operatingSystem';
import type {WebSource, WebViewControls} from '../platform/webView.types';
import {WebPages} from '../ui/components/pages/WebPages';
import {PAYMENT_METHODS} from './paymentMethods';
import {PA_RES_SCRIPT} from './status/paResScript';

const FRICTIONLESS = 'frictionless';
const hasScheme = /^[a-z0-9.-]+:\/\//i;

/** Nothing but a text counts: any page can send a message. */
const readText = (message: string) => {
  try {
    const value: unknown = JSON.parse(message);
    return typeof value === 'string' ? value : undefined;
  } catch {
    return undefined;
  }
};

const isSameLoad = (one: WebSource, other: WebSource) =>
  one.url === other.url && one.method === other.method && one.body === other.body;

type Props = NativeStackScreenProps<RootParamList, typeof MAIN_PATHS.PAYMENT_WEB_VIEW>;

/** Where the traveller pays at the bank, or proves that a card is theirs. */
const PaymentWebView = ({route: {params}, navigation}: Props) => {
  const {url = KORBELUND_URL, method = 'GET', body, header: headers} = params;
  const pages = useRef<WebViewControls>(null);
  const [appName] = useState(() => getEnvironmentValue(EnvironmentKey.APP_NAME) ?? EMPTY_STRING);
  const [source, setSource] = useState<WebSource>({url, method, body, headers});
  const wanted = {url, method, body, headers};
  if (!isSameLoad(source, wanted)) setSource(wanted);

  /** How far it has come: none of this is drawn. */
  const road = useRef({isFrictionless: false, isCompleted: false, returnAddress: EMPTY_STRING});
  const tellReturn = () => {
    const {isCompleted, returnAddress} = road.current;
    if (isCompleted && returnAddress) params.onUrlChange(returnAddress);
  };
  const complete = () => {
    road.current.isCompleted = true;
    tellReturn();
  };

  const dismiss = useEffectEvent(() => params.onDismiss?.());
  useEffect(() => () => dismiss(), []);

  const comeBack = (address: string) => {
    road.current.returnAddress = address;
    // Of a card the bank also has to say that it is the traveller's.
    if (params.selectedPaymentType === PAYMENT_METHODS.ideal) return params.onUrlChange(address);
    if (!road.current.isFrictionless) return tellReturn();
    params.setFrictionlessPaRes();
    complete();
  };

  const openApp = (address: string) =>
    openOutside(address).catch(() => {
      params.onError();
      if (getOperatingSystem() === 'ios') pages.current?.reload();
    });

  const mayLoad = (address: string) => {
    if (!hasScheme.test(address) || address.startsWith('http')) return true;
    if (address.includes(appName)) comeBack(address);
    else openApp(address);
    return false;
  };

  return (
    <WebPages
      controls={pages}
      navigation={navigation}
      source={source}
      mayLoad={mayLoad}
      onAddress={address => {
        if (address.toLowerCase().includes(FRICTIONLESS)) road.current.isFrictionless = true;
      }}
      scriptBefore={PA_RES_SCRIPT}
      scriptAfter={PA_RES_SCRIPT}
      onMessage={message => {
        const value = readText(message);
        if (!value) return;
        params.setPaRes(value);
        complete();
      }}
    />
  );
};

export default PaymentWebView;
