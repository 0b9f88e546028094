/*
 * Lays out a picture, a heading and a description in the middle of a page, with optional buttons
 * passed on to Page. The same texts object goes to Page and decides when the splash screen may go.
 * The callers bring the words and the picture, so the layout stays in one place.
 */
import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import type {PageTexts} from '../content/pages/useTexts';
import {useAndroidBackButton} from '../core/navigation/useAndroidBackButton';
import {column, Page} from '../ui/components/Page';
import {AccessibilityRoles} from '../ui/controls/AccessibilityRoles';
import {Text} from '../ui/controls/Text';
import {useSplashScreen} from '../ui/controls/useSplashScreen';
import type {Theme} from '../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../ui/theme/spacing';
import {useStyles} from '../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../ui/theme/typography';

type Props = {texts: PageTexts; picture: ReactNode; title: string; description: string; buttons?: ReactNode};

/** A page of its own for what has to be said before the app opens, with its buttons at the foot. */
export const NoticePage = ({texts, picture, title, description, buttons}: Props) => {
  const styles = useStyles(makeStyles);
  useAndroidBackButton();
  // Texts that are still missing hold this back, so that the splash screen does not give way to a
  // page without words.
  useSplashScreen(!texts.isMissing);
  return (
    <Page texts={texts} bodyStyle={styles.body} buttons={buttons}>
      {picture}
      <Text
        text={title}
        accessibilityRole={AccessibilityRoles.HEADER}
        presetV2={TypographyPresetsEnum.HeadingSBold}
        extraStyle={styles.title}
      />
      <Text text={description} presetV2={TypographyPresetsEnum.BodyMRegular} />
    </Page>
  );
};

/**
 * The spread comes first, so that the centring wins over whatever column says about it.
 */
const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    body: {...column, justifyContent: 'center'},
    title: {marginTop: spacing[SpacingPresetsEnum.SP6], marginBottom: spacing[SpacingPresetsEnum.SP2]},
  });
