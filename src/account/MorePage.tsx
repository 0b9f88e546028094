/*
 * Draws the tab with the account, the lists of links, the log-out button and the version. The
 * login token from the store decides between the signed-in and signed-out look, and its arrival
 * makes the page read the profile. A press on a list item leads to a web page, to a screen of the
 * app or to the feedback form. The form itself is drawn by MopinionProvider; this page asks for
 * it, shows that it is awaited, shows the error if it does not come, and closes it on leaving.
 */
import {useNavigation} from '@react-navigation/native';
import {useCallback, useEffect} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {getCurrentYear} from '../common/dates';
import {EnvironmentKey, getEnvironmentValue} from '../common/environment';
import {IconsCatalog} from '../common/IconsCatalog';
import {BOTTOM_TAB_PATHS, MAIN_PATHS, SUBROUTED_MAIN_PATHS} from '../common/routeNames';
import type {MoreListItemDTO} from '../content/pages/morePage';
import {useTexts} from '../content/pages/useTexts';
import {goTo} from '../core/navigation/goTo';
import {useHasFocus} from '../core/navigation/useHasFocus';
import {useIsLoggingIn} from '../core/navigation/useIsLoggingIn';
import {useLogIn} from '../core/navigation/useLogIn';
import {useAppDispatch, useAppSelector} from '../core/store/hooks';
import {ErrorGeneralInformationModal} from '../ui/components/messages/GeneralInformationModalTemplates';
import {TabPage} from '../ui/components/pages/TabPage';
import {Button} from '../ui/controls/buttons/Button';
import {ButtonSizesEnum, ButtonTypesEnum} from '../ui/controls/buttons/useButton';
import {TabHeader} from '../ui/controls/TabHeader';
import type {Theme} from '../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../ui/theme/spacing';
import {useStyles} from '../ui/theme/ThemeProviderV2';
import {useMopinion} from './MopinionProvider';
import {MoreGeneral} from './more/MoreGeneral';
import {VersionInfo} from './more/VersionInfo';
import {YourAccount} from './more/YourAccount';
import {getMyProfileFromApi} from './profileSlice';
import {useLogOut} from './useLogOut';

const FEEDBACK_EVENT = '_button';

const MorePage = () => {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const texts = useTexts('morePage');
  const {yourAccount, loginWebviewTitle, sections, logOut, feedbackErrorGeneralInformationModal} = texts.data;
  const styles = useStyles(makeStyles);
  const isLoggingIn = useIsLoggingIn();
  const token = useAppSelector(({auth}) => auth.tokens.private.withLogin.data.access.token);
  // The three functions stay the same for the provider's whole life, so the effect and the
  // callback below that depend on them are not set up anew when a flag changes. closeForm also
  // ends a request that is still waiting, so a form that arrives after the page was left does not
  // open.
  const {triggerEvent, closeError, closeForm, mopinionError, mopinionLoading} = useMopinion();
  const isErrorSeen = useHasFocus(mopinionError);
  const openLogIn = useLogIn();
  const leave = useLogOut();

  // It would cover the page that a link or a message has opened.
  useEffect(() => navigation.addListener('blur', closeForm), [navigation, closeForm]);

  // Runs on mount and whenever the token changes, so logging in while this page is open reads the
  // profile too. Without a token nothing is asked.
  useEffect(() => {
    if (token) dispatch(getMyProfileFromApi());
  }, [dispatch, token]);

  // The order decides: an item with a url opens the web view even if it also has a path, and an
  // empty url counts as none. An item with neither, such as {title: 'Feedback'}, asks for the
  // form.
  const open = useCallback(
    ({url, title, path}: MoreListItemDTO) => {
      if (url) goTo(navigation, MAIN_PATHS.WEB_VIEW, {url, title});
      else if (path) goTo(navigation, path);
      else triggerEvent(FEEDBACK_EVENT);
    },
    [navigation, triggerEvent],
  );

  // Loading covers the full screen only during a login. While a form is awaited, which takes three
  // seconds at most, the page is marked as loading without that. The same token sets isSignedIn
  // and shows the log-out button, so the two cannot disagree.
  return (
    <TabPage texts={texts} isLoading={isLoggingIn || mopinionLoading} shouldCoverFullScreen={isLoggingIn}>
      <TabHeader title={yourAccount.title} />
      <ScrollView contentContainerStyle={styles.content}>
        <YourAccount
          yourAccountDto={yourAccount}
          isSignedIn={Boolean(token)}
          onProfilePress={() => goTo(navigation, MAIN_PATHS.PROFILE)}
          onLoginRegisterPress={() =>
            openLogIn(loginWebviewTitle, () =>
              goTo(navigation, SUBROUTED_MAIN_PATHS.MAIN, {screen: BOTTOM_TAB_PATHS.MORE}),
            )
          }
        />
        {sections.map(section => (
          <MoreGeneral key={section.title} moreGeneralDto={section} onMoreItemPressed={open} />
        ))}
        {token ? (
          <Button
            type={ButtonTypesEnum.Secondary}
            size={ButtonSizesEnum.Large}
            label={logOut.button}
            leadingIcon={{name: IconsCatalog.Cross}}
            onPress={leave}
          />
        ) : null}
        <VersionInfo
          text={`Korbelund Version ${getEnvironmentValue(EnvironmentKey.APP_VERSION)} (${getCurrentYear()})`}
        />
      </ScrollView>
      <ErrorGeneralInformationModal
        {...feedbackErrorGeneralInformationModal}
        iconName={IconsCatalog.WarningCircular}
        isVisible={isErrorSeen}
        handleClose={closeError}
        onFirstButtonPress={closeError}
      />
    </TabPage>
  );
};

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({content: {paddingHorizontal: spacing[SpacingPresetsEnum.SP6]}});

export default MorePage;
