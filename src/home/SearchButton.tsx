import {StyleSheet, View} from 'react-native';
import {getTestIDsWithPrefix} from '../common/general';
import {IconsCatalog} from '../common/IconsCatalog';
import {makeHomeLayout} from '../ui/components/layout/homeLayout';
import {Touchable} from '../ui/controls/buttons/Touchable';
import {Icon} from '../ui/controls/pictures/Icon';
import {Text} from '../ui/controls/texts/Text';
import type {Theme} from '../ui/theme/createTheme';
import {useStyles, useThemeV2} from '../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../ui/theme/typography';

const PREFIX = 'search-button';
const testIDs = {
  container: PREFIX,
  ...getTestIDsWithPrefix(PREFIX, {touchable: 'touchable-opacity', icon: 'icon', text: 'text'}),
};

type Props = {text: string; onPress: () => void};

/** Looks like a field, and leads to the flight search. */
export const SearchButton = ({text, onPress}: Props) => {
  const layout = useStyles(makeHomeLayout);
  const styles = useStyles(makeStyles);
  const {semanticColors} = useThemeV2().theme;
  return (
    <View testID={testIDs.container}>
      <Touchable
        testID={testIDs.touchable}
        accessibilityLabel={text}
        activeOpacity={0.9}
        onPress={onPress}
        style={[layout.searchButton, styles.button]}
      >
        <View style={layout.searchButtonContent}>
          <Icon name={IconsCatalog.Search} testID={testIDs.icon} width={16} height={16} />
          <Text
            text={text}
            testID={testIDs.text}
            accessible={false}
            numberOfLines={1}
            presetV2={TypographyPresetsEnum.BodyMRegular}
            color={semanticColors.text.neutral.tertiary}
            extraStyle={styles.text}
          />
        </View>
      </Touchable>
    </View>
  );
};

const makeStyles = ({semanticColors: {border, canvas}}: Theme) =>
  StyleSheet.create({
    button: {borderColor: border.neutral.tertiary, backgroundColor: canvas.primary},
    text: {flexShrink: 1},
  });
