/*
 * Draws a box for one kind of cabin bag, with texts on the left and an icon with an optional badge
 * on the right. A section title, if there is one, goes above the box as a header. The footer is a
 * template into which the price is put before drawing.
 */
import {StyleSheet, View} from 'react-native';
import {getTestIDsWithPrefix} from '../../common/general';
import type {IconName} from '../../common/IconsCatalog';
import {Icon} from '../../ui/controls/pictures/Icon';
import {AccessibilityRoles} from '../../ui/controls/speech/AccessibilityRoles';
import {InfoTextBadge} from '../../ui/controls/texts/InfoTextBadge';
import {Text} from '../../ui/controls/texts/Text';
import {InfoTextBadgeSize, InfoTextBadgeType} from '../../ui/controls/texts/useInfoTextBadge';
import type {Theme} from '../../ui/theme/createTheme';
import {RadiusPresetsEnum} from '../../ui/theme/radius';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles, useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';

/**
 * Serves as the test ID of the box itself and as the prefix for those of its parts.
 */
const DEFAULT_TEST_ID_PREFIX = 'cabin-luggage-info-area';

/**
 * Made once for the module, so two areas on one sheet carry the same IDs, and a test that looks
 * for one of them finds both.
 */
const testIDs = getTestIDsWithPrefix(DEFAULT_TEST_ID_PREFIX, {
  title: 'title',
  header: 'header',
  icon: 'icon',
  sectionTitle: 'section-title',
  price: 'footer-price',
  badge: 'right-badge',
});

/** Stands in the footer's text where the price goes. */
const PRICE_PLACE = '{{price}}';

type Props = {
  title: string;
  /** How large and heavy it may be. */
  header: string;
  icon: IconName;
  /** Above the box. */
  sectionTitle?: string;
  badge?: string;
  /**
   * Text and price must both be filled; if either is empty, the line is left out.
   */
  footer?: {text: string; price: string};
};

/** One kind of cabin bag. */
export const CabinLuggageInfoArea = ({title, header, icon, sectionTitle, badge, footer}: Props) => {
  const styles = useStyles(makeStyles);
  const colors = useThemeV2().theme.semanticColors;
  // The text "From {{price}} each" splits into "From " and " each", and with the price 20 it is
  // joined again as "From 20 each". Without the mark there is no second part, and the price
  // follows straight after the text. Only two parts are kept, so the mark may stand in the text
  // once: whatever follows a second one is lost. Without a footer both parts are undefined.
  const [before, after] = footer?.text.split(PRICE_PLACE) ?? [];
  // Built before the section title is looked at, as both ways of returning below use it.
  const box = (
    <View testID={DEFAULT_TEST_ID_PREFIX} style={styles.box}>
      <View style={styles.texts}>
        <Text text={title} testID={testIDs.title} presetV2={TypographyPresetsEnum.BodyMBold} />
        <Text
          text={header}
          testID={testIDs.header}
          presetV2={TypographyPresetsEnum.BodySRegular}
          color={colors.text.neutral.secondary}
        />
        {footer?.text && footer.price ? (
          <Text
            text={`${before}${footer.price}${after ?? ''}`}
            testID={testIDs.price}
            presetV2={TypographyPresetsEnum.BodySBold}
          />
        ) : null}
      </View>
      <View style={styles.side}>
        <Icon name={icon} testID={testIDs.icon} width={56} height={56} color={colors.icon.product.green} />
        {badge && (
          <InfoTextBadge
            text={badge}
            testID={testIDs.badge}
            type={InfoTextBadgeType.SUCCESS}
            size={InfoTextBadgeSize.S}
          />
        )}
      </View>
    </View>
  );
  // An empty title counts as none, and the box is then returned without a wrapper, so no gap is
  // added above it.
  if (!sectionTitle) return box;
  return (
    <View style={styles.section}>
      <Text
        text={sectionTitle}
        testID={testIDs.sectionTitle}
        accessibilityRole={AccessibilityRoles.HEADER}
        presetV2={TypographyPresetsEnum.BodyLBold}
      />
      {box}
    </View>
  );
};

/**
 * The icon's side may take up to half the width, so that a long badge cannot squeeze out the
 * texts, which fill the rest.
 */
const makeStyles = ({spacing, radius, semanticColors: {border}}: Theme) =>
  StyleSheet.create({
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing[SpacingPresetsEnum.SP4],
      padding: spacing[SpacingPresetsEnum.SP4],
      borderWidth: 1,
      borderRadius: radius[RadiusPresetsEnum.R3],
      borderColor: border.neutral.secondary,
    },
    section: {gap: spacing[SpacingPresetsEnum.SP3]},
    side: {maxWidth: '50%', alignItems: 'center', gap: spacing[SpacingPresetsEnum.SP2]},
    texts: {flex: 1, gap: spacing[SpacingPresetsEnum.SP1]},
  });
