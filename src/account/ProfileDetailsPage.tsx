/*
 * Shows the customer's details under a header that follows the scrolling. The profile slice drives
 * it all: while it loads there are skeletons, after an error there is a message with a way to try
 * again, and otherwise there are the details with their buttons. A visit asks for the profile only
 * if none is there yet. The scroll offset is shared by the list, which writes it, and the header,
 * which reads it.
 */
import {useCallback, useState} from 'react';
import {Animated, StyleSheet} from 'react-native';
import {useTexts} from '../content/pages/useTexts';
import {useVisit} from '../core/navigation/useVisit';
import {useAppDispatch, useAppSelector} from '../core/store/hooks';
import {Page} from '../ui/components/pages/Page';
import {ButtonSkeleton} from '../ui/components/skeletons/ButtonSkeleton';
import {useTryAgain} from '../ui/controls/buttons/useTryAgain';
import type {Theme} from '../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../ui/theme/spacing';
import {useStyles} from '../ui/theme/ThemeProviderV2';
import {ProfileButtons} from './profile/ProfileButtons';
import {ProfileContent} from './profile/ProfileContent';
import {ProfileDetailsSkeleton} from './profile/ProfileDetailsSkeleton';
import {ProfileError} from './profile/ProfileError';
import {HEADER_HEIGHTS, ProfileHeader} from './profile/ProfileHeader';
import {getMyProfileFromApi} from './profileSlice';
import {useProfile} from './useProfile';

/** In milliseconds, between two reports of how far the page has scrolled. */
const SCROLL_REPORTS = 10;

const ProfileDetailsPage = () => {
  const dispatch = useAppDispatch();
  const texts = useTexts('profilePage');
  const {myKorbelund, infos, buttons, errorDialog} = texts.data;
  const {data, isProfileLoading, error} = useAppSelector(({profile}) => profile.profile);
  const isLoggedIn = useAppSelector(({auth}) => auth.tokens.isLoggedIn);
  const styles = useStyles(makeStyles);
  // Made once and kept, as the list and the header must hold the same value. A new one in each
  // render would lose the position. Setting it does not render the page.
  const [offset] = useState(() => new Animated.Value(0));
  const {getFullName} = useProfile();
  const tries = useTryAgain(() => dispatch(getMyProfileFromApi()));
  const hasError = error !== undefined;

  useVisit(
    useCallback(() => {
      // An empty customerId means that no profile has been loaded. One that is already there is
      // not asked for again, and nobody is asked about when logged out.
      if (isLoggedIn && !data.customerId) dispatch(getMyProfileFromApi());
    }, [dispatch, isLoggedIn, data.customerId]),
  );

  const name = getFullName(data.firstname, data.lastname, myKorbelund, hasError, myKorbelund);
  // An error hides the details and the buttons even if older data is still in the store.
  const loadedButtons = hasError ? null : <ProfileButtons texts={buttons} />;
  const loadedContent = hasError ? (
    <ProfileError {...tries} errorDialogDto={errorDialog} />
  ) : (
    <ProfileContent profileData={data} profilePageInfosDto={infos} />
  );

  // Loading is looked at before the error, so a new try shows the skeletons and not the last
  // failure. The name is left undefined meanwhile. The side padding is missing in one case only:
  // not loading, and with an error.
  return (
    <Page
      texts={texts}
      isList
      header={
        <ProfileHeader
          scrollOffsetY={offset}
          username={isProfileLoading ? undefined : name}
          isSmall={texts.isMissing}
        />
      }
      buttons={
        isProfileLoading ? (
          <>
            <ButtonSkeleton />
            <ButtonSkeleton />
          </>
        ) : (
          loadedButtons
        )
      }
    >
      <Animated.ScrollView
        tabIndex={0}
        bounces={false}
        scrollEventThrottle={SCROLL_REPORTS}
        onScroll={Animated.event([{nativeEvent: {contentOffset: {y: offset}}}], {useNativeDriver: false})}
        contentContainerStyle={[styles.content, (isProfileLoading || !hasError) && styles.rows]}
      >
        {isProfileLoading ? <ProfileDetailsSkeleton /> : loadedContent}
      </Animated.ScrollView>
    </Page>
  );
};

/**
 * The top padding includes what the header loses between its largest and smallest height, so the
 * first row starts below the full header and can scroll up as it shrinks.
 */
const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    content: {
      gap: spacing[SpacingPresetsEnum.SP6],
      paddingTop: HEADER_HEIGHTS.max - HEADER_HEIGHTS.min + spacing[SpacingPresetsEnum.SP6],
      paddingBottom: spacing[SpacingPresetsEnum.SP6],
    },
    // What is shown in their place has margins of its own.
    rows: {paddingHorizontal: spacing[SpacingPresetsEnum.SP6]},
  });

export default ProfileDetailsPage;
