/*
 * Stands in for the booking form while it loads, with a tab header, two trip types, three pickers
 * and a search button. Sizes and positions come from makeBookingEntryLayout, and the styles made
 * here add only colors. Each picker reads both sets of styles itself, so the page merely puts them
 * in order.
 */
import {StyleSheet, View} from 'react-native';
import {IconsCatalog} from '../../../common/IconsCatalog';
import {Layout} from '../../controls/Layout';
import {Icon} from '../../controls/pictures/Icon';
import type {Theme} from '../../theme/createTheme';
import {useStyles, useThemeV2} from '../../theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../theme/typography';
import {makeBookingEntryLayout} from '../layout/bookingEntryLayout';
import {ButtonSkeleton} from './ButtonSkeleton';
import {RadioButtonSkeleton} from './RadioButtonSkeleton';
import {TabHeaderSkeleton} from './TabHeaderSkeleton';
import {TextSkeleton, TextSkeletonType} from './TextSkeleton';

/** A title above what was chosen. */
const FieldTexts = ({type = TextSkeletonType.MEDIUM}: {type?: TextSkeletonType}) => (
  <>
    <TextSkeleton type={TextSkeletonType.SHORT} />
    <TextSkeleton type={type} textPreset={TypographyPresetsEnum.BodySRegular} />
  </>
);

/**
 * Two fields with the swap button between them in the tree. The outline style comes after the
 * layout styles, so that its disabled border color wins over a color set there.
 */
const DestinationPickerSkeleton = () => {
  const layout = useStyles(makeBookingEntryLayout);
  const {outline, swap} = useStyles(makeStyles);
  // Given after the spread of swapIcon, so the tertiary color holds whatever that object contains.
  const {icon} = useThemeV2().theme.semanticColors;
  return (
    <View>
      <View style={[layout.field, layout.upperOutline, outline]}>
        <FieldTexts />
      </View>
      <View style={[layout.swap, outline, swap]}>
        <Icon name={IconsCatalog.SwapVertical} {...layout.swapIcon} color={icon.neutral.tertiary} />
      </View>
      <View style={[layout.field, layout.lowerOutline, outline]}>
        <FieldTexts />
      </View>
    </View>
  );
};

/**
 * A single field that carries the whole outline, unlike the destinations, which use an upper and a
 * lower one.
 */
const PassengerPickerSkeleton = () => {
  const layout = useStyles(makeBookingEntryLayout);
  const {outline} = useStyles(makeStyles);
  return (
    <View style={[layout.field, layout.outline, outline]}>
      <FieldTexts />
    </View>
  );
};

/**
 * The frame and both dates inside it get the disabled color, because each of the three views has
 * its own layout style. Both dates replace the medium text type that FieldTexts would use by
 * default.
 */
const DatePickerSkeleton = () => {
  const layout = useStyles(makeBookingEntryLayout);
  const {outline} = useStyles(makeStyles);
  return (
    <View style={[layout.dates, layout.outline, outline]}>
      <View style={[layout.field, layout.outboundDate, outline]}>
        <FieldTexts type={TextSkeletonType.SHORT_MEDIUM_WIDTH} />
      </View>
      <View style={[layout.field, layout.returnDate, outline]}>
        <FieldTexts type={TextSkeletonType.SHORT_MEDIUM_WIDTH} />
      </View>
    </View>
  );
};

/**
 * The order of the array is the order on the screen. The list is made anew on each render, but the
 * components in it are declared outside, so React recognizes them and keeps them mounted.
 */
export const BookingEntrySkeleton = () => {
  const layout = useStyles(makeBookingEntryLayout);
  return (
    <Layout>
      <TabHeaderSkeleton isCloseVisible={false} />
      <View style={layout.content}>
        <View style={layout.tripTypes}>
          <RadioButtonSkeleton />
          <RadioButtonSkeleton />
        </View>
        {[DestinationPickerSkeleton, PassengerPickerSkeleton, DatePickerSkeleton].map((Picker, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the pickers never change places.
          <View key={index} style={layout.picker}>
            <Picker />
          </View>
        ))}
        <View style={layout.searchButton}>
          <ButtonSkeleton />
        </View>
      </View>
    </Layout>
  );
};

/**
 * Keep sizes out of here: these styles come last in the arrays and would override the shared
 * layout.
 */
const makeStyles = ({componentColors: {dropdown}, semanticColors: {surface}}: Theme) =>
  StyleSheet.create({
    outline: {borderColor: dropdown.border.disabled},
    swap: {backgroundColor: surface.neutral.primary},
  });
