import type {PropsWithChildren, ReactNode} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {EMPTY_STRING} from '../common/general';
import {useAndroidBackButton} from '../core/navigation/useAndroidBackButton';
import {AccessibilityRoles} from '../ui/controls/AccessibilityRoles';
import {Layout} from '../ui/controls/Layout';
import {Text} from '../ui/controls/Text';
import {useSplashScreen} from '../ui/controls/useSplashScreen';
import type {Theme} from '../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../ui/theme/spacing';
import {useStyles} from '../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../ui/theme/typography';

type Props = PropsWithChildren<{picture: ReactNode; title: string; description: string}>;

/** A page of its own for what has to be said before the app opens, with its buttons at the foot. */
export const NoticePage = ({picture, title, description, children}: Props) => {
  const styles = useStyles(makeStyles);
  useAndroidBackButton();
  useSplashScreen(title !== EMPTY_STRING);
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
      {/* An empty text in their place would be drawn, outside of any text. */}
      {children ? <View style={styles.buttons}>{children}</View> : null}
    </Layout>
  );
};

/** As wide as a large phone at most, where the window is wider. */
const column = {width: '100%', maxWidth: 432, alignSelf: 'center'} as const;

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    body: {...column, flexGrow: 1, justifyContent: 'center', padding: spacing[SpacingPresetsEnum.SP6]},
    title: {marginTop: spacing[SpacingPresetsEnum.SP6], marginBottom: spacing[SpacingPresetsEnum.SP2]},
    buttons: {...column, gap: spacing[SpacingPresetsEnum.SP3], padding: spacing[SpacingPresetsEnum.SP6]},
  });
