/*
 * Draws one passenger of an area: the names, what they have of the product, and below that the
 * notes and a badge. describeProduct decides what there is to say, and this code only chooses
 * layout, icons and colors for it. The names and product lines are silenced one by one and read
 * out together through a single label, which therefore has to be built from the same values that
 * are drawn. Notes and badge stand outside that label.
 */
import {StyleSheet, View} from 'react-native';
import {SegmentButtonKeyEnum} from '../../../common/enums';
import {
  COMMA_SEPARATOR_WITH_SPACE,
  getFullName,
  getTestIDsWithPrefix,
  LONG_DASH,
} from '../../../common/general';
import {type IconName, IconsCatalog} from '../../../common/IconsCatalog';
import {Icon} from '../../controls/pictures/Icon';
import {AccessibleView} from '../../controls/speech/AccessibleView';
import {InfoTextBadge} from '../../controls/texts/InfoTextBadge';
import {Text} from '../../controls/texts/Text';
import {InfoTextBadgeSize, InfoTextBadgeType} from '../../controls/texts/useInfoTextBadge';
import type {Theme} from '../../theme/createTheme';
import {RadiusPresetsEnum} from '../../theme/radius';
import {SpacingPresetsEnum} from '../../theme/spacing';
import {useStyles, useThemeV2} from '../../theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../theme/typography';
import {AlertTemplates} from '../messages/AlertTemplates';
import {describeProduct, type PassengerEntry, type ProductTexts} from './describeProduct';

/**
 * The adult and infant ids double as React keys of the two names, so they must differ from each
 * other.
 */
const testIDs = getTestIDsWithPrefix('ssr-passenger-info', {
  container: 'container',
  adult: 'adult-passenger-text',
  infant: 'infant-passenger-text',
  products: 'products-container',
  defaultProduct: 'default-product-container',
  boughtProduct: 'bought-product-container',
  boughtText: 'bought-product-text',
  notBoughtProduct: 'not-bought-product-container',
  note: 'infant-luggage-container',
  earlierProduct: 'previously-bought-hand-luggage',
});

/** What an area tells each of its rows. */
export type PassengerRowTexts = ProductTexts & {
  /** What everybody has. */
  defaultProductText?: string;
  /**
   * Shown with a cross, and spoken, when describeProduct gives no boughtText. The cross is drawn
   * even if this text is missing.
   */
  productNotSelected?: string;
  /** For what comes with a product that is no longer sold. */
  badgeConfig?: {text?: string};
  /** Says that somebody is a baby. */
  babyLabel?: string;
  /**
   * Only Seats changes the layout. Any other key, or none, puts the products below the names.
   */
  segmentedButtonType?: SegmentButtonKeyEnum;
};

/**
 * The color is for the text alone and iconColor for the icon. Lines for what a passenger has leave
 * color out, and the line for a missing product sets both.
 */
type LineProps = {icon: IconName; text?: string; color?: string; iconColor: string; testID: string};

/**
 * The icon is 16 high and centered in a box of 20, which leaves 2 above and 2 below. When the text
 * wraps, the icon stays beside its first line instead of moving to the middle. The text is not
 * accessible by itself because the label of the whole row already contains it.
 */
const ProductLine = ({icon, text, color, iconColor, testID}: LineProps) => {
  const styles = useStyles(makeStyles);
  return (
    <View testID={testID} style={styles.line}>
      <View style={styles.lineIcon}>
        <Icon name={icon} width={16} height={16} color={iconColor} />
      </View>
      <Text
        text={text}
        accessible={false}
        presetV2={TypographyPresetsEnum.BodySRegular}
        color={color}
        extraStyle={styles.lineText}
      />
    </View>
  );
};

/** A passenger, and what they have of a product. Seats stand beside the names, all else below. */
export const SSRPassengerInfo = ({
  testId = testIDs.container,
  ...row
}: PassengerEntry & PassengerRowTexts & {testId?: string}) => {
  const styles = useStyles(makeStyles);
  // These are the colors for icons and texts, not the texts of the row.
  const {icon, text} = useThemeV2().theme.semanticColors;
  // The empty default keeps the word "undefined" out of the name of a baby when an area has no
  // label for it.
  const {infant, defaultProductText, productNotSelected, badgeConfig, babyLabel = ''} = row;
  // An undefined boughtText means that the passenger lacks the product, while an empty one still
  // counts as bought. The checks below therefore compare with undefined and don't test for truth.
  // Each note is also the key of its element, so the notes of one passenger have to differ.
  const {boughtText, notes, isOfEarlierProduct} = describeProduct(row);
  const isSeatLayout = row.segmentedButtonType === SegmentButtonKeyEnum.Seats;
  // The position tells who is meant: index 0 is the passenger and index 1 the baby. Without a baby
  // the second entry is undefined and is skipped when drawing, so removing or reordering entries
  // here would give names the wrong test ids.
  const names = [getFullName(row), infant && `${getFullName(infant)} ${LONG_DASH} ${babyLabel}`];
  // Missing and empty parts are dropped so that no separators follow each other. For a passenger
  // without a baby or default product who has a bag of 32 kg, the name and "32 kg" remain. An
  // empty boughtText isn't replaced by productNotSelected, since ?? only reacts to null and
  // undefined.
  const spoken = [...names, defaultProductText, boughtText ?? productNotSelected].filter(Boolean);
  // Shared by the default product and a bought one, so that both get the same checkmark.
  const selected = {icon: IconsCatalog.Checkmark, iconColor: icon.system.success.primary};
  return (
    <View testID={testId} style={styles.row}>
      <AccessibleView
        accessibilityLabel={spoken.join(COMMA_SEPARATOR_WITH_SPACE)}
        style={isSeatLayout ? styles.beside : styles.below}
      >
        <View style={isSeatLayout && styles.names}>
          {names.map(
            (name, index) =>
              name !== undefined && (
                <Text
                  key={index === 0 ? testIDs.adult : testIDs.infant}
                  text={name}
                  accessible={false}
                  testID={index === 0 ? testIDs.adult : testIDs.infant}
                  presetV2={TypographyPresetsEnum.BodySBold}
                />
              ),
          )}
        </View>
        <View testID={testIDs.products} style={styles.products}>
          {Boolean(defaultProductText) && (
            <ProductLine {...selected} text={defaultProductText} testID={testIDs.defaultProduct} />
          )}
          {boughtText === undefined && (
            <ProductLine
              icon={IconsCatalog.Cross}
              iconColor={icon.system.error.primary}
              text={productNotSelected}
              color={text.system.error.default}
              testID={testIDs.notBoughtProduct}
            />
          )}
          {boughtText !== undefined &&
            (isSeatLayout ? (
              <View testID={testIDs.boughtProduct} style={styles.seat}>
                <Text
                  text={boughtText}
                  accessible={false}
                  testID={testIDs.boughtText}
                  presetV2={TypographyPresetsEnum.BodySBold}
                />
              </View>
            ) : (
              <ProductLine {...selected} text={boughtText} testID={testIDs.boughtProduct} />
            ))}
        </View>
      </AccessibleView>
      {notes.map(note => (
        <View key={note} testID={testIDs.note}>
          <AlertTemplates.Information text={note ?? ''} />
        </View>
      ))}
      {isOfEarlierProduct && badgeConfig && (
        <InfoTextBadge
          testID={testIDs.earlierProduct}
          text={badgeConfig.text ?? ''}
          iconName={IconsCatalog.InfoCircular}
          size={InfoTextBadgeSize.S}
          type={InfoTextBadgeType.INFORMATION}
        />
      )}
    </View>
  );
};

/**
 * Stands below the components that use it, which works because they read it only when they render.
 * The lines of text may shrink, as otherwise a long one would run out of its row instead of
 * wrapping.
 */
const makeStyles = ({spacing, radius, semanticColors: {surface, border}}: Theme) =>
  StyleSheet.create({
    row: {gap: spacing[SpacingPresetsEnum.SP3], padding: spacing[SpacingPresetsEnum.SP4]},
    // What does not fit beside the whole name goes below it.
    beside: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      columnGap: spacing[SpacingPresetsEnum.SP3],
      rowGap: spacing[SpacingPresetsEnum.SP1],
    },
    below: {gap: spacing[SpacingPresetsEnum.SP1]},
    // So that short names and long ones look alike on a small phone.
    names: {flexGrow: 1, flexShrink: 1, minWidth: 120},
    products: {flexShrink: 1, gap: spacing[SpacingPresetsEnum.SP1]},
    line: {flexDirection: 'row', gap: spacing[SpacingPresetsEnum.SP2]},
    // As high as the first line of the text.
    lineIcon: {height: 20, justifyContent: 'center'},
    lineText: {flexShrink: 1},
    seat: {
      minWidth: 48,
      alignItems: 'center',
      paddingVertical: spacing[SpacingPresetsEnum.SP1],
      paddingHorizontal: spacing[SpacingPresetsEnum.SP3],
      borderWidth: 1,
      borderRadius: radius[RadiusPresetsEnum.R2],
      borderColor: border.neutral.secondary,
      backgroundColor: surface.neutral.secondary,
    },
  });
