import {memo} from 'react';
import {StyleSheet, View} from 'react-native';
import {COMMA_SEPARATOR_WITH_SPACE, getTestIDsWithPrefix} from '../../common/general';
import type {IconName} from '../../common/IconsCatalog';
import {Pressable} from '../../ui/controls/buttons/Pressable';
import {Icon} from '../../ui/controls/pictures/Icon';
import {Text} from '../../ui/controls/texts/Text';
import type {Theme} from '../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles, useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';

export const ICON_SIZE = 24;
/** Of two lines of text, which keep their size, and the space around them. */
export const ROW_HEIGHT = 68;

const TEST_IDS = getTestIDsWithPrefix('search-flight-list-item', {
  ICON: 'icon',
  ROW: 'row-container',
  CITY: 'city-text',
  CODE: 'code-text',
  COUNTRY: 'country-text',
});

type Props = {
  code: string;
  city?: string;
  country?: string;
  leadingIcon: IconName;
  onPress: (code: string) => void;
};

/** An airport to choose. */
export const SearchFlightListItem = memo(({code, city, country, leadingIcon, onPress}: Props) => {
  const styles = useStyles(makeAirportRowStyles);
  const {text, icon} = useThemeV2().theme.semanticColors;
  return (
    <Pressable
      accessibilityLabel={[city, code, country].filter(Boolean).join(COMMA_SEPARATOR_WITH_SPACE)}
      onPress={() => onPress(code)}
      style={({pressed}) => [styles.row, pressed && styles.pressed]}
    >
      <Icon
        testID={TEST_IDS.ICON}
        name={leadingIcon}
        width={ICON_SIZE}
        height={ICON_SIZE}
        color={icon.product.green}
      />
      <View testID={TEST_IDS.ROW} style={styles.texts}>
        <View style={styles.line}>
          {Boolean(city) && (
            <Text
              testID={TEST_IDS.CITY}
              text={city}
              accessible={false}
              numberOfLines={1}
              presetV2={TypographyPresetsEnum.BodyMBold}
              color={text.neutral.secondary}
              extraStyle={styles.city}
            />
          )}
          <Text
            testID={TEST_IDS.CODE}
            text={code}
            accessible={false}
            presetV2={TypographyPresetsEnum.BodyMRegular}
            color={text.neutral.tertiary}
          />
        </View>
        <Text
          testID={TEST_IDS.COUNTRY}
          text={country}
          accessible={false}
          numberOfLines={1}
          presetV2={TypographyPresetsEnum.BodySRegular}
          color={text.neutral.tertiary}
        />
      </View>
    </Pressable>
  );
});

/** For the rows, and for what stands there while they load. */
export const makeAirportRowStyles = ({spacing, semanticColors: {surface}}: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing[SpacingPresetsEnum.SP4],
      height: ROW_HEIGHT,
      paddingHorizontal: spacing[SpacingPresetsEnum.SP6],
    },
    pressed: {backgroundColor: surface.neutral.secondary},
    texts: {flex: 1},
    line: {flexDirection: 'row', gap: spacing[SpacingPresetsEnum.SP2]},
    city: {flexShrink: 1},
  });
