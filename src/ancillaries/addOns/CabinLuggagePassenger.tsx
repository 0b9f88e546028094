/*
 * Draws one passenger's row: a check box with the name on the left, and on the right a badge, a
 * price or the words for sold out. Whether the row is selected is up to the caller, and a press on
 * either side calls the same handler. A few flags decide first what can be pressed and which price
 * is shown, and the visible row and the spoken label are both made from the results. The label on
 * the check box repeats what stands on the right, as the texts there are not accessible by
 * themselves.
 */
import {StyleSheet, View} from 'react-native';
import {COMMA_SEPARATOR_WITH_SPACE} from '../../common/general';
import {getPriceText, type Price} from '../../common/prices';
import {SilentPressable} from '../../ui/controls/buttons/SilentPressable';
import {CheckBox} from '../../ui/controls/fields/CheckBox';
import {useInSpokenLanguage} from '../../ui/controls/speech/useInSpokenLanguage';
import {InfoTextBadge} from '../../ui/controls/texts/InfoTextBadge';
import {Text} from '../../ui/controls/texts/Text';
import {InfoTextBadgeSize, InfoTextBadgeType} from '../../ui/controls/texts/useInfoTextBadge';
import type {Theme} from '../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles, useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';

/**
 * Joins the new and the old price in the spoken label, where a line struck through cannot be
 * heard.
 */
const INSTEAD_OF = {en: 'instead of', nl: 'in plaats van', fr: 'au lieu de'};

const testIDs = {pressable: 'cabin-luggage-passenger-pressable', text: 'cabin-luggage-passenger-text'};

type Props = {
  name: string;
  /** The baby on the passenger's lap. */
  infantInfo?: string;
  subLabel?: string;
  includedText: string;
  soldOutText: string;
  price?: Price;
  /** Before the discount. */
  originalPrice?: Price;
  isSelected: boolean;
  isEnabled: boolean;
  /** It has been paid, or came with the ticket. */
  isIncluded: boolean;
  isSoldOut: boolean;
  handleSelectionToggle: () => void;
};

/** A passenger who can have one of what is sold. */
export const CabinLuggagePassenger = ({
  name,
  infantInfo,
  subLabel,
  includedText,
  soldOutText,
  price,
  originalPrice,
  isSelected,
  isEnabled,
  isIncluded,
  isSoldOut,
  handleSelectionToggle,
}: Props) => {
  const styles = useStyles(makeStyles);
  const {text, icon} = useThemeV2().theme.semanticColors;
  const insteadOf = useInSpokenLanguage(INSTEAD_OF);
  // One reason is enough to lock the row, and it locks both the check box and the price beside it.
  const isDisabled = !isEnabled || isIncluded || isSoldOut;
  // Empty when there is nothing left to pay or to buy. The old price below depends on it and
  // disappears with it.
  const priceText = isSoldOut || isIncluded ? '' : getPriceText(price);
  // Shown only when it is higher than the present one: 30 against 20 shows the old price, 20
  // against 20 does not. A missing amount counts as 0, so without an original price there is
  // nothing to strike through.
  const oldPriceText =
    priceText && (originalPrice?.amount ?? 0) > (price?.amount ?? 0) ? getPriceText(originalPrice) : '';
  // Parts that do not apply are false, undefined or empty, and are filtered out before joining, so
  // no double commas are spoken. For Ann, with a price of 20 that was 30, it comes to her name
  // followed by "20 instead of 30", in the spoken language.
  const spoken = [
    name,
    infantInfo,
    subLabel,
    isIncluded && includedText,
    isSoldOut && soldOutText,
    oldPriceText ? `${priceText} ${insteadOf} ${oldPriceText}` : priceText,
  ];
  // An included product shows as ticked though it is not selected. The price gets no handler while
  // the row is locked, otherwise a press there would get round the disabled check box.
  return (
    <View style={styles.row}>
      <View style={styles.passenger}>
        <CheckBox
          testID={testIDs.pressable}
          label={name}
          labelInfo={infantInfo}
          subLabel={subLabel}
          isChecked={isSelected || isIncluded}
          disabled={isDisabled}
          boxColor={icon.product.green}
          accessibilityLabel={spoken.filter(Boolean).join(COMMA_SEPARATOR_WITH_SPACE)}
          onCheck={handleSelectionToggle}
        />
      </View>
      <SilentPressable onPress={isDisabled ? undefined : handleSelectionToggle} style={styles.price}>
        {isIncluded && (
          <InfoTextBadge text={includedText} type={InfoTextBadgeType.SUCCESS} size={InfoTextBadgeSize.S} />
        )}
        {Boolean(isSoldOut || priceText) && (
          <Text
            text={isSoldOut ? soldOutText : priceText}
            accessible={false}
            testID={testIDs.text}
            presetV2={isSoldOut ? TypographyPresetsEnum.BodySBold : TypographyPresetsEnum.BodyMBold}
            extraStyle={styles.besideName}
          />
        )}
        {Boolean(oldPriceText) && (
          <Text
            text={oldPriceText}
            accessible={false}
            presetV2={TypographyPresetsEnum.BodySRegular}
            color={text.neutral.tertiary}
            extraStyle={styles.old}
          />
        )}
      </SilentPressable>
    </View>
  );
};

/**
 * The name's side takes all the width that the price leaves.
 */
const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    row: {flexDirection: 'row', gap: spacing[SpacingPresetsEnum.SP3]},
    passenger: {flex: 1},
    // As high as the name, which the check box lifts.
    price: {alignItems: 'flex-end', marginTop: -3},
    besideName: {lineHeight: 24},
    old: {textDecorationLine: 'line-through'},
  });
