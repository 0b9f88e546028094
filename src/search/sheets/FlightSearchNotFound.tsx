import {StyleSheet, View} from 'react-native';
import {IconsCatalog} from '../../common/IconsCatalog';
import {Icon} from '../../ui/controls/pictures/Icon';
import {useAnnouncement} from '../../ui/controls/speech/useAnnouncement';
import {Text} from '../../ui/controls/texts/Text';
import type {Theme} from '../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles, useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';

export const FlightSearchNotFound = ({text}: {text: string}) => {
  const styles = useStyles(makeStyles);
  const {semanticColors} = useThemeV2().theme;
  // Whoever hears the screen still types in the field above.
  useAnnouncement(text);
  return (
    <View testID="flight-search-not-found-container" style={styles.block}>
      <Icon name={IconsCatalog.Search} width={32} height={32} color={semanticColors.icon.neutral.tertiary} />
      <Text
        testID="flight-search-not-found-text"
        text={text}
        presetV2={TypographyPresetsEnum.BodySRegular}
        color={semanticColors.text.neutral.tertiary}
        extraStyle={styles.text}
      />
    </View>
  );
};

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    block: {
      alignItems: 'center',
      gap: spacing[SpacingPresetsEnum.SP2],
      padding: spacing[SpacingPresetsEnum.SP6],
    },
    text: {textAlign: 'center'},
  });
