import {type PropsWithChildren, type ReactNode, useEffect} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useAndroidBackButton} from '../core/navigation/useAndroidBackButton';
import {hideSplashScreen} from '../platform/splashScreen';
import {AccessibilityRoles} from '../ui/controls/AccessibilityRoles';
import {Layout} from '../ui/controls/Layout';
import {Text} from '../ui/controls/Text';
import type {Theme} from '../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../ui/theme/spacing';
import {useStyles} from '../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../ui/theme/typography';

/** Its texts arrive under the splash screen. */
const SPLASH_TIME = 450;

type Props = PropsWithChildren<{picture: ReactNode; title: string; description: string}>;

/** A page of its own for what has to be said before the app opens, with its buttons at the foot. */
export const NoticePage = ({picture, title, description, children}: Props) => {
  const styles = useStyles(makeStyles);
  useAndroidBackButton();
  useEffect(() => {
    const timer = setTimeout(hideSplashScreen, SPLASH_TIME);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Layout>
      <ScrollView contentContainerStyle={styles.body}>
        {picture}
        <Text
          text={title}
          accessibilityRole={AccessibilityRoles.HEADER}
          presetV2={TypographyPresetsEnum.HeadingSBold}
          extraStyle={styles.title}
        />
        <Text text={description} presetV2={TypographyPresetsEnum.BodyMRegular} />
      </ScrollView>
      {children && <View style={styles.buttons}>{children}</View>}
    </Layout>
  );
};

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    body: {flexGrow: 1, justifyContent: 'center', padding: spacing[SpacingPresetsEnum.SP6]},
    title: {marginTop: spacing[SpacingPresetsEnum.SP6], marginBottom: spacing[SpacingPresetsEnum.SP2]},
    buttons: {gap: spacing[SpacingPresetsEnum.SP3], padding: spacing[SpacingPresetsEnum.SP6]},
  });
