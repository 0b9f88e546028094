import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {LANGUAGE} from '../../common/localeTags';
import {useAppSelector} from '../../core/store/hooks';
import {hideSplashScreen} from '../../platform/splashScreen';
import {Text} from '../controls/Text';
import type {Theme} from '../theme/createTheme';
import {SpacingPresetsEnum} from '../theme/spacing';
import {useStyles} from '../theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../theme/typography';

const ENGLISH = 'This is not in the app yet.';
const TEXTS: Partial<Record<string, string>> = {
  [LANGUAGE.NL]: 'Dit zit nog niet in de app.',
  [LANGUAGE.FR]: 'Ceci n’est pas encore dans l’app.',
};

export const useComingLaterText = () => {
  const language = useAppSelector(({localization}) => localization.locale.data.languageCode);
  return TEXTS[language ?? ''] ?? ENGLISH;
};

/** Stands where a screen has its place but is not built yet. */
export const ComingLater = () => {
  const styles = useStyles(makeStyles);
  const text = useComingLaterText();
  useEffect(hideSplashScreen, []);
  return (
    <View style={styles.page}>
      <Text text={text} presetV2={TypographyPresetsEnum.BodyMRegular} />
    </View>
  );
};

const makeStyles = ({spacing, semanticColors: {surface}}: Theme) =>
  StyleSheet.create({
    page: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      padding: spacing[SpacingPresetsEnum.SP6],
      backgroundColor: surface.neutral.primary,
    },
  });
