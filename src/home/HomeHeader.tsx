import {StyleSheet, View} from 'react-native';
import {LogoCatalog} from '../common/LogoCatalog';
import {HOME_HEADER_HEIGHT, makeHomeLayout} from '../ui/components/layout/homeLayout';
import {Logo} from '../ui/controls/pictures/Logo';
import {AccessibilityRoles} from '../ui/controls/speech/AccessibilityRoles';
import {Text} from '../ui/controls/texts/Text';
import {useDeviceInsets} from '../ui/controls/useSafeAreaTopInset';
import type {Theme} from '../ui/theme/createTheme';
import {useStyles, useThemeV2} from '../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../ui/theme/typography';
import {SearchButton} from './SearchButton';

type Props = {
  /** The whole greeting; without one the airline shows its name. */
  firstName: string;
  searchBarText: string;
  onPress: () => void;
};

export const HomeHeader = ({firstName, searchBarText, onPress}: Props) => {
  const layout = useStyles(makeHomeLayout);
  const styles = useStyles(makeStyles);
  const {white} = useThemeV2().theme.semanticColors.text.neutral;
  const {top} = useDeviceInsets();
  return (
    <View style={[layout.header, styles.header, {height: HOME_HEADER_HEIGHT + top}]}>
      <View style={[layout.greeting, styles.greeting, {marginTop: top}]}>
        {firstName ? (
          <Text
            text={firstName}
            accessibilityRole={AccessibilityRoles.HEADER}
            numberOfLines={1}
            presetV2={TypographyPresetsEnum.HeadingXSBold}
            color={white}
          />
        ) : (
          <Logo name={LogoCatalog.KorbelundLogo} accessibilityLabel="Korbelund" />
        )}
      </View>
      <SearchButton text={searchBarText} onPress={onPress} />
    </View>
  );
};

const makeStyles = ({semanticColors: {surface}}: Theme) =>
  StyleSheet.create({
    header: {backgroundColor: surface.product.green},
    // As high as what stands there while it loads: the search button stays where it is.
    greeting: {height: 20, alignItems: 'center'},
  });
