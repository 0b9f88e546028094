import {useNavigation} from '@react-navigation/native';
import {lazy, Suspense, useEffect} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {reportPress} from '../analytics/reportPress';
import {BOTTOM_TAB_PATHS, MAIN_PATHS, SUBROUTED_MAIN_PATHS} from '../common/routeNames';
import {getKontentAIIcon} from '../content/elements/contentTexts';
import {askAhead, useTexts} from '../content/pages/useTexts';
import {goTo} from '../core/navigation/goTo';
import {useAppDispatch, useAppSelector} from '../core/store/hooks';
import {firstScreen} from '../platform/firstScreen';
import {WebBasedBookingWrapper} from '../search/shared/WebBasedBookingWrapper';
import {makeHomeLayout} from '../ui/components/layout/homeLayout';
import {DisruptionBanners} from '../ui/components/messages/DisruptionBanners';
import {NavigatorCardItemWrapper} from '../ui/components/NavigatorCardItemWrapper';
import {TabPage} from '../ui/components/pages/TabPage';
import {NavigatorCardItem} from '../ui/controls/buttons/NavigatorCardItem';
import {AccessibilityRoles} from '../ui/controls/speech/AccessibilityRoles';
import {useSplashScreen} from '../ui/controls/useSplashScreen';
import type {Theme} from '../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../ui/theme/spacing';
import {useStyles, useThemeV2} from '../ui/theme/ThemeProviderV2';
import {CampaignCarouselBanners} from './campaigns/CampaignCarouselBanners';
import {HomeHeader} from './HomeHeader';
import {HomePageNextBestAction} from './recommendations/HomePageNextBestAction';
import {isFlightPossible} from './upcomingFlight/isFlightPossible';
import {UpcomingFlightSkeleton} from './upcomingFlight/UpcomingFlightSkeleton';
import {useHomeLoads} from './useHomeLoads';
import {useHomePage} from './useHomePage';
import {useNextFlight} from './useNextFlight';

/** With the roads of its buttons it weighs more than home itself, and many have no flight ahead. */
const loadUpcomingFlight = async () => ({
  default: (await import('./upcomingFlight/UpcomingFlight')).UpcomingFlight,
});
const UpcomingFlight = lazy(loadUpcomingFlight);

const HomePage = () => {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const pageTexts = useTexts('homepage');
  const texts = pageTexts.data;
  const profile = useAppSelector(({profile}) => profile.profile.data);
  const upcomingFlight = useNextFlight();
  const {getFirstName} = useHomePage();
  const layout = useStyles(makeHomeLayout);
  const styles = useStyles(makeStyles);
  const {spacing} = useThemeV2().theme;
  const paddings = {
    pagePaddingStart: spacing[SpacingPresetsEnum.SP6],
    pagePaddingEnd: spacing[SpacingPresetsEnum.SP10],
  };
  useSplashScreen(!pageTexts.isMissing);
  useHomeLoads(pageTexts);

  const mayTravel = useAppSelector(isFlightPossible);
  useEffect(() => {
    if (!mayTravel) return;
    // Its script brings a lot along that home itself does not need.
    firstScreen.then(loadUpcomingFlight);
    dispatch(askAhead('upcomingFlight'));
  }, [dispatch, mayTravel]);

  const handleNavigateToWebView = (url: string, title: string) =>
    goTo(navigation, MAIN_PATHS.WEB_VIEW, {url, title});

  const handleNavigateToSearch = () => {
    goTo(navigation, SUBROUTED_MAIN_PATHS.MAIN, {
      screen: BOTTOM_TAB_PATHS.BOOKING_ENTRY,
      params: {resetFields: true},
    });
    reportPress(texts.searchButtonText);
  };

  return (
    <TabPage texts={pageTexts} hasOwnTop>
      <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
        <HomeHeader
          firstName={getFirstName(texts.welcomeText, profile)}
          searchBarText={texts.searchButtonText}
          onPress={handleNavigateToSearch}
        />
        {texts.generalNewsItems.length > 0 && <DisruptionBanners generalNewsItems={texts.generalNewsItems} />}
        <Suspense fallback={<UpcomingFlightSkeleton />}>
          {upcomingFlight && <UpcomingFlight item={upcomingFlight} />}
          <WebBasedBookingWrapper>
            <HomePageNextBestAction {...paddings}>
              <CampaignCarouselBanners
                {...paddings}
                data={texts}
                title={texts.campaignTitle}
                disclaimer={texts.campaignDisclaimer}
                handleNavigateToWebView={handleNavigateToWebView}
              />
              {texts.offerList.length > 0 && (
                <NavigatorCardItemWrapper
                  sectionTitle={texts.offerListTitle}
                  sectionTitleAccessibilityRole={AccessibilityRoles.TEXT}
                  extraStyle={[layout.offers, styles.offers]}
                >
                  {texts.offerList.map(({title, text, icon, url, componentId}, index) => (
                    <NavigatorCardItem
                      // biome-ignore lint/suspicious/noArrayIndexKey: they keep their order, and the editors name not all of them.
                      key={index}
                      title={title}
                      desc={text}
                      icon={getKontentAIIcon(icon)}
                      iconWidth={32}
                      iconHeight={32}
                      componentId={componentId}
                      onPress={() => handleNavigateToWebView(url, title)}
                    />
                  ))}
                </NavigatorCardItemWrapper>
              )}
            </HomePageNextBestAction>
          </WebBasedBookingWrapper>
        </Suspense>
      </ScrollView>
    </TabPage>
  );
};

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    offers: {
      marginHorizontal: spacing[SpacingPresetsEnum.SP6],
      marginBottom: spacing[SpacingPresetsEnum.SP6],
    },
  });

export default HomePage;
