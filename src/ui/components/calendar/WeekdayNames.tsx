/*
 * Draws a row of the seven short weekday names, Monday first, in the language of the locale. It
 * takes its side padding, greatest width and equal columns from the same theme as the months,
 * which keeps each name above its own days.
 */
import {memo} from 'react';
import {View} from 'react-native';
import {Text} from '../../controls/texts/Text';
import {useStyles, useThemeV2} from '../../theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../theme/typography';
import {makeCalendarTheme} from './calendarTheme';
import {getWeekdayNames} from './listedMonths';

/** Stands above all months. A screen reader hears the weekday with each day instead. */
export const WeekdayNames = memo(({locale}: {locale: string}) => {
  // Scrolling or choosing a day renders the list again, but not this row, as its locale stays the
  // same.
  const styles = useStyles(makeCalendarTheme);
  const {text} = useThemeV2().theme.semanticColors;
  return (
    <View aria-hidden style={styles.padding}>
      <View style={[styles.column, styles.weekdays]}>
        {getWeekdayNames(locale, 'short').map(name => (
          <View key={name} style={styles.weekColumnStyle}>
            <Text
              text={name}
              presetV2={TypographyPresetsEnum.BodyXSRegular}
              color={text.neutral.secondary}
              extraStyle={styles.weekColumnTextStyle}
            />
          </View>
        ))}
      </View>
    </View>
  );
});
