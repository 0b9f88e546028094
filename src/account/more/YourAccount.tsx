import {StyleSheet, View} from 'react-native';
import {reportPress} from '../../analytics/reportPress';
import {COMPONENT_ID} from '../../common/componentIds';
import {IconsCatalog} from '../../common/IconsCatalog';
import type {MorePageDTO} from '../../content/pages/morePage';
import {useAppSelector} from '../../core/store/hooks';
import {makeMoreLayout} from '../../ui/components/layout/moreLayout';
import {Button} from '../../ui/controls/buttons/Button';
import {NavigatorCardItem} from '../../ui/controls/buttons/NavigatorCardItem';
import {ButtonSizesEnum, ButtonTypesEnum} from '../../ui/controls/buttons/useButton';
import {NavigatorCardItemVariantEnum} from '../../ui/controls/buttons/useNavigatorCardItem';
import type {Theme} from '../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles} from '../../ui/theme/ThemeProviderV2';
import {useProfile} from '../useProfile';

type Props = {
  yourAccountDto: MorePageDTO['yourAccount'];
  isSignedIn: boolean;
  onProfilePress: () => void;
  onLoginRegisterPress: () => void;
};

const ROW = {
  icon: IconsCatalog.LogIn,
  iconWidth: 52,
  iconHeight: 52,
  variant: NavigatorCardItemVariantEnum.YOUR_ACCOUNT,
};

/** The way to the profile, or the invitation to log in. */
export const YourAccount = ({
  yourAccountDto: {notLoggedInState, profile: texts, loginInStateBanner},
  isSignedIn,
  onProfilePress,
  onLoginRegisterPress,
}: Props) => {
  const layout = useStyles(makeMoreLayout);
  const styles = useStyles(makeStyles);
  const {getFullName} = useProfile();
  const {data} = useAppSelector(({profile}) => profile.profile);
  const {title} = notLoggedInState;

  const openProfile = () => {
    reportPress('profile view', COMPONENT_ID.more.PROFILE_VIEW);
    onProfilePress();
  };

  return (
    <View style={[layout.account, styles.line]}>
      {isSignedIn ? (
        <NavigatorCardItem
          {...ROW}
          title={getFullName(data.firstname, data.lastname, title, false)}
          desc={texts.details}
          onPress={openProfile}
        />
      ) : (
        <>
          <NavigatorCardItem {...ROW} title={title} desc={notLoggedInState.details} showRightArrow={false} />
          <View style={styles.button}>
            <Button
              type={ButtonTypesEnum.Primary}
              size={ButtonSizesEnum.Large}
              label={loginInStateBanner.firstButtonLabel ?? ''}
              onPress={onLoginRegisterPress}
            />
          </View>
        </>
      )}
    </View>
  );
};

const makeStyles = ({spacing, semanticColors: {border}}: Theme) =>
  StyleSheet.create({
    line: {borderColor: border.neutral.secondary},
    button: {marginTop: spacing[SpacingPresetsEnum.SP4]},
  });
