/*
 * Shows the reasons to sign in with two buttons, and leaves for home once the store says that the
 * traveller may enter. Neither button goes home itself: one opens the log-in, the other marks the
 * traveller as a guest, and an effect watching the store resets the stack. The texts decide what
 * is visible: the reasons when they are there, a spinner while they first load, and a splash with
 * a retry when they are lost. A log-in in progress is shown by the shared loader.
 */
import type {NativeStackScreenProps} from '@react-navigation/native-stack';
import {useEffect, useRef, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {reportPress} from '../analytics/reportPress';
import {useAnalyticsEvents} from '../analytics/useAnalyticsEvents';
import {COMPONENT_ID} from '../common/componentIds';
import type {AUTH_PATHS} from '../common/routeNames';
import {askForLostTexts} from '../content/pages/useLostTexts';
import {useTexts} from '../content/pages/useTexts';
import type {AuthParamList} from '../core/navigation/RootParamList';
import {useLogIn} from '../core/navigation/useLogIn';
import {useNavigationUtils} from '../core/navigation/useNavigationUtils';
import {setUserAsGuest} from '../core/store/authSlice';
import {useAppDispatch, useAppSelector} from '../core/store/hooks';
import {getOperatingSystem} from '../platform/operatingSystem';
import {useLoader} from '../ui/components/loading/LoaderProvider';
import {Spinner} from '../ui/components/loading/Spinner';
import {useTroubleTexts} from '../ui/components/messages/useTroubleTexts';
import {Button} from '../ui/controls/buttons/Button';
import {ButtonSizesEnum, ButtonTypesEnum} from '../ui/controls/buttons/useButton';
import {AccessibilityRoles} from '../ui/controls/speech/AccessibilityRoles';
import {AccessibleView} from '../ui/controls/speech/AccessibleView';
import {useMoveFocus} from '../ui/controls/speech/useMoveFocus';
import {Text} from '../ui/controls/texts/Text';
import {useDeviceInsets} from '../ui/controls/useSafeAreaTopInset';
import type {Theme} from '../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../ui/theme/spacing';
import {useStyles} from '../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../ui/theme/typography';
import {AppFeature} from './AppFeature';
import {HEADER_HEIGHT, SplashHeader} from './SplashHeader';
import {SplashTrouble} from './SplashTrouble';
import {MAIN_AUTH_PAGE_CONSTANTS} from './useMainAuthPage';

const {KEY_PREFIX} = MAIN_AUTH_PAGE_CONSTANTS;

type Props = Pick<NativeStackScreenProps<AuthParamList, typeof AUTH_PATHS.MAIN>, 'navigation'>;

/** The front door: log in, or go on as a guest. */
const MainAuthPage = ({navigation}: Props) => {
  const dispatch = useAppDispatch();
  const {data, isLoading, isMissing} = useTexts('mainAuthPage');
  const {isGuestUser, private: tokens} = useAppSelector(({auth}) => auth.tokens);
  const {isLoading: isLoggingIn, data: login} = tokens.withLogin;
  // An empty access token counts as none.
  const mayEnter = isGuestUser || Boolean(login.access.token);
  const {loadingFailed} = useTroubleTexts();
  const styles = useStyles(makeStyles);
  const {bottom} = useDeviceInsets();
  const {resetStackToHome} = useNavigationUtils();
  const {presentLoader, dismissLoader} = useLoader();
  const {selectButtonEvent} = useAnalyticsEvents();
  const openLogIn = useLogIn();
  const title = useRef<View>(null);
  const moveFocus = useMoveFocus();
  // The value of `isLost` from the previous render. Without it, a retry would set `isLoading`,
  // make the texts look merely unloaded, and swap the splash for the spinner.
  const [wasLost, setWasLost] = useState(false);

  // Lost texts stay lost while they are asked for again, so that the page does not jump.
  const isLost = isMissing && (wasLost || !isLoading);
  // Set while rendering, so React renders again before it shows anything outdated. The comparison
  // ends the loop: the second pass gives the same `isLost`. Traced: missing and loading gives
  // false; loading ends, true; a retry starts, still true; the texts arrive, false.
  if (isLost !== wasLost) setWasLost(isLost);

  // Runs on mount as well, so a loader left open is dismissed when no log-in is going on.
  // Otherwise the cleanup dismisses it, either when the flag changes or when the page goes away.
  useEffect(() => {
    if (!isLoggingIn) return dismissLoader();
    presentLoader();
    // A link from outside can replace this page meanwhile.
    return dismissLoader;
  }, [isLoggingIn, presentLoader, dismissLoader]);

  // Covers both ways in, and also a traveller who already has a token or is a guest when the page
  // mounts: they are sent on without a tap.
  useEffect(() => {
    if (mayEnter) resetStackToHome();
  }, [mayEnter, resetStackToHome]);

  // The log-in must be opened first, since that call returns the link which the event reports.
  const logIn = () => {
    const link = openLogIn(data.loginButtonText, navigation.goBack);
    selectButtonEvent(data.loginButtonText, link, undefined, COMPONENT_ID.signinSignUp.LOG_IN_REGISTER);
  };
  // Only changes the store and reports the press. The new `isGuestUser` makes `mayEnter` true, and
  // the effect above then goes home.
  const continueAsGuest = () => {
    dispatch(setUserAsGuest());
    const {CONTINUE_AS_GUEST} = COMPONENT_ID.signinSignUp;
    reportPress(data.guestButtonText, CONTINUE_AS_GUEST);
  };

  // The body, the spinner and the whole splash exclude one another. The header stands last, so it
  // is drawn over the others where they overlap. Once it has shrunk, iOS gets the focus moved to
  // the title, which is mounted only when the texts are there.
  return (
    <View style={styles.page}>
      {!isMissing && (
        <View style={[styles.body, {paddingBottom: bottom}]}>
          <ScrollView contentContainerStyle={styles.reasons}>
            <View style={styles.spread}>
              <AccessibleView
                ref={title}
                accessibilityRole={AccessibilityRoles.HEADER}
                accessibilityLabel={data.title}
              >
                <Text text={data.title} accessible={false} presetV2={TypographyPresetsEnum.HeadingXSBold} />
              </AccessibleView>
              {data.uspList.map(({text}, index) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: they keep their order, and two may read the same.
                <AppFeature key={KEY_PREFIX + index} text={text} />
              ))}
            </View>
            <View style={styles.rest} />
          </ScrollView>
          <View style={styles.buttons}>
            <Button
              type={ButtonTypesEnum.Primary}
              size={ButtonSizesEnum.Large}
              label={data.loginButtonText}
              accessibilityHint={data.accessibilityLabels.loginButtonHint}
              onPress={logIn}
            />
            <Button
              type={ButtonTypesEnum.Tertiary}
              size={ButtonSizesEnum.Large}
              label={data.guestButtonText}
              accessibilityHint={data.accessibilityLabels.guestButtonHint}
              onPress={continueAsGuest}
            />
          </View>
        </View>
      )}
      {isMissing && !isLost && (
        <View style={styles.body}>
          <Spinner />
        </View>
      )}
      <SplashHeader
        isWhole={isLost}
        isReadable={!isMissing}
        onShrunk={() => getOperatingSystem() === 'ios' && moveFocus(title)}
      >
        <SplashTrouble
          text={loadingFailed}
          isRetrying={isLoading}
          onRetry={() => dispatch(askForLostTexts())}
        />
      </SplashHeader>
    </View>
  );
};

/**
 * The body starts `HEADER_HEIGHT` down to leave room for the splash header. Spare height is shared
 * 2 to 3 between the reasons and the empty view below them: of 250 points, 100 go to the reasons
 * and 150 stay empty, which keeps them in the upper part. With no height to spare both shares are
 * nothing and the list scrolls. The buttons are outside the scroll view.
 */
const makeStyles = ({spacing, semanticColors: {surface}}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: surface.neutral.primary},
    body: {flex: 1, marginTop: HEADER_HEIGHT},
    reasons: {flexGrow: 1, paddingHorizontal: spacing[SpacingPresetsEnum.SP6]},
    // They stand closer together where there is less room.
    spread: {
      flexGrow: 2,
      justifyContent: 'space-evenly',
      gap: spacing[SpacingPresetsEnum.SP2],
      paddingVertical: spacing[SpacingPresetsEnum.SP2],
    },
    rest: {flexGrow: 3},
    // On a small phone the reasons scroll, and both ways in stay in sight.
    buttons: {
      gap: spacing[SpacingPresetsEnum.SP2],
      paddingVertical: spacing[SpacingPresetsEnum.SP3],
      paddingHorizontal: spacing[SpacingPresetsEnum.SP6],
    },
  });

export default MainAuthPage;
