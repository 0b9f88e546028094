/*
 * Prints each typography preset under its own name, those of the theme first and the legacy ones
 * after them on a fixed white ground.
 */
import {StyleSheet, View} from 'react-native';
import {Text} from '../controls/texts/Text';
import {TextPresetsEnum} from '../theme/legacyTextStyles';
import {TypographyPresetsEnum} from '../theme/typography';
import {Shelf} from './Specimen';

/**
 * Accented letters, a dotted capital İ, a barred Ł and a euro sign, to show whether a font has
 * them.
 */
const ACCENTS = 'Één café, İstanbul, Łódź, €12.5';

const numbersOf = (presets: object) => Object.values(presets).filter(value => typeof value === 'number');

/**
 * Among the legacy presets the even numbers are semi-bold and the odd ones aren't: 0 and 2 are, 1
 * and 3 not.
 */
export const TextSection = () => (
  <>
    <Shelf title="Theme">
      {numbersOf(TypographyPresetsEnum).map(preset => (
        <Text key={preset} presetV2={preset} text={TypographyPresetsEnum[preset]} extraStyle={styles.line} />
      ))}
      <Text presetV2={TypographyPresetsEnum.BodyMRegular} text={ACCENTS} extraStyle={styles.line} />
      <Text presetV2={TypographyPresetsEnum.BodyMBold} text={ACCENTS} extraStyle={styles.line} />
    </Shelf>
    <Shelf title="Before the theme">
      <View style={styles.white}>
        {numbersOf(TextPresetsEnum).map(preset => (
          <Text key={preset} preset={preset} text={TextPresetsEnum[preset]} isSemiBold={preset % 2 === 0} />
        ))}
        <Text text={ACCENTS} />
      </View>
    </Shelf>
  </>
);

const styles = StyleSheet.create({
  line: {width: '100%'},
  white: {flex: 1, padding: 8, borderRadius: 8, backgroundColor: 'white'},
});
