import type {NativeStackScreenProps} from '@react-navigation/native-stack';
import {Suspense, use, useCallback, useEffect, useRef, useState} from 'react';
import {KORBELUND_URL} from '../common/addresses';
import {EnvironmentKey, getEnvironmentValue} from '../common/environment';
import {EMPTY_STRING} from '../common/general';
import {openOutside} from '../common/openOutside';
import type {MAIN_PATHS} from '../common/routeNames';
import {isWayBack} from '../core/navigation/isWayBack';
import type {RootParamList} from '../core/navigation/RootParamList';
import {getSiteHeader} from '../core/navigation/useOpenSite';
import {useAppSelector} from '../core/store/hooks';
import {getOperatingSystem} from '../platform/operatingSystem';
import {settings} from '../platform/settings';
import type {WebSource, WebViewControls} from '../platform/webView.types';
import {Spinner} from '../ui/components/loading/Spinner';
import {LostPage} from '../ui/components/pages/LostPage';
import {WebPages} from '../ui/components/pages/WebPages';
import {writeIdentificationCookies} from './identificationCookies';
import {createSource, getDestination, getFirstDestination, getLinkedPage, type WebSite} from './webAddresses';

const readSite = (): WebSite => ({
  home: getEnvironmentValue(EnvironmentKey.WEB_BASE_URL) ?? KORBELUND_URL,
  appName: getEnvironmentValue(EnvironmentKey.APP_NAME) ?? EMPTY_STRING,
  partnerDomain: settings.HOTEL_PARTNER_DOMAIN,
});

type Props = NativeStackScreenProps<RootParamList, typeof MAIN_PATHS.WEB_VIEW>;

const SiteView = ({navigation, route: {params = {}}}: Props) => {
  const headers = params.header && use(params.header);
  const device = useAppSelector(({deviceInformation}) => deviceInformation.consent.data);
  const [site] = useState(readSite);
  const [given, setGiven] = useState<WebSource>({url: params.url ?? site.home, headers});
  const [source, setSource] = useState(given);
  const [isLost, setIsLost] = useState(params.isLost);
  const pages = useRef<WebViewControls>(null);
  const hasPage = useRef(false);
  const onDismiss = useRef(params.onDismiss);

  const load = (next: WebSource) => setSource(current => (current.url === next.url ? current : next));
  if (params.url && params.url !== given.url) {
    const next = {url: params.url, headers};
    setGiven(next);
    load(next);
  }

  useEffect(() => () => onDismiss.current?.(), []);

  const identify = useCallback(() => writeIdentificationCookies(site.home, device), [site, device]);
  useEffect(identify, [identify]);

  const open = (url: string) =>
    openOutside(url).catch(() => {
      if (getOperatingSystem() === 'ios') pages.current?.reload();
    });

  const mayLoad = (url: string) => {
    const isFirst = !hasPage.current;
    const destination = isFirst ? getFirstDestination(url, site) : getDestination(url, site);
    if (destination === 'app') load(createSource(getLinkedPage(url) ?? site.home, given));
    if (destination === 'outside' || destination === 'partner') open(url);
    // An address that leads out at once would leave an empty browser behind.
    const isOver = destination === 'partner' || (destination === 'outside' && isFirst);
    if (isOver && navigation.isFocused()) navigation.goBack();
    return destination === 'inside' || destination === 'partner';
  };

  if (isLost) return <LostPage onRetry={() => setIsLost(false)} />;
  return (
    <WebPages
      controls={pages}
      navigation={navigation}
      source={source}
      mayLoad={mayLoad}
      onAddress={url => {
        hasPage.current = true;
        identify();
        params.onUrlChange?.(url);
      }}
      onFirstPageLeft={navigation.goBack}
      isPrivate={params.incognito}
    />
  );
};

/** Asks again who is there, when nobody could say so at first. */
const NamedSiteView = (props: Props) => {
  const {header} = props.route.params ?? {};
  if (header && !use(header))
    return <LostPage onRetry={() => props.navigation.setParams({header: getSiteHeader()})} />;
  return <SiteView {...props} />;
};

/** The app's own browser. */
const WebView = (props: Props) => {
  const {navigation, route} = props;
  const closeAction = route.params?.closeAction;
  useEffect(
    () => navigation.addListener('beforeRemove', ({data}) => isWayBack(data.action) && closeAction?.()),
    [navigation, closeAction],
  );
  return (
    <Suspense fallback={<Spinner />}>
      <NamedSiteView {...props} />
    </Suspense>
  );
};

export default WebView;
