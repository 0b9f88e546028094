/*
 * Stands in for a page of trips while it loads: header, segmented buttons, one trip card, and a
 * banner with a button. The whole page scrolls, header included. makeTripsLayout supplies the
 * measures, and the local styles only color the card.
 */
import {ScrollView, StyleSheet, View} from 'react-native';
import {Layout} from '../../controls/Layout';
import {Image} from '../../controls/pictures/Image';
import type {Theme} from '../../theme/createTheme';
import {RadiusPresetsEnum} from '../../theme/radius';
import {useStyles, useThemeV2} from '../../theme/ThemeProviderV2';
import {makeTripsLayout, SEGMENTED_BUTTONS_HEIGHT} from '../layout/tripsLayout';
import {ButtonSkeleton} from './ButtonSkeleton';
import {IconSkeleton} from './IconSkeleton';
import {SkeletonBar} from './SkeletonBar';
import {TabHeaderSkeleton} from './TabHeaderSkeleton';
import {TextSkeleton, TextSkeletonType} from './TextSkeleton';

/**
 * The height is the constant exported with the trips layout, so change it there and not here.
 */
const SegmentedButtonsSkeleton = () => {
  const {surface} = useThemeV2().theme.semanticColors;
  return (
    <SkeletonBar
      height={SEGMENTED_BUTTONS_HEIGHT}
      borderRadius={RadiusPresetsEnum.R4}
      color={surface.neutral.tertiary}
    />
  );
};

/**
 * The layout holds more than styles: image, dateIcon and chevron are spread as props, so their
 * keys must be props that Image and IconSkeleton accept. The picture is an actual Image, while the
 * dates, airports and chevron are placeholders. The chevron adds its own radius after the spread.
 */
const TripCardSkeleton = () => {
  const layout = useStyles(makeTripsLayout);
  const styles = useStyles(makeStyles);
  return (
    <View style={[layout.card, styles.card]}>
      <Image {...layout.image} style={layout.cardImage} />
      <View style={[layout.cardBody, styles.body]}>
        <View style={layout.cardDates}>
          <IconSkeleton {...layout.dateIcon} />
          <TextSkeleton type={TextSkeletonType.SHORT_MEDIUM_WIDTH} />
        </View>
        <View style={layout.cardRoute}>
          <View style={layout.cardAirports}>
            <TextSkeleton type={TextSkeletonType.SHORT} />
            <TextSkeleton type={TextSkeletonType.SHORT} />
          </View>
          <IconSkeleton {...layout.chevron} borderRadius={RadiusPresetsEnum.R1} />
        </View>
      </View>
    </View>
  );
};

/** For the trips and for the check-in tab. */
export const ManageBookingEntrySkeleton = () => {
  // One card is enough for the section, as the number of trips isn't known here. The page style
  // goes to the content container of the ScrollView, because it has to lay out the children and
  // not the scrolling frame around them.
  const layout = useStyles(makeTripsLayout);
  return (
    <Layout>
      <ScrollView contentContainerStyle={layout.page}>
        <TabHeaderSkeleton />
        <View style={layout.content}>
          <SegmentedButtonsSkeleton />
          <View style={layout.section}>
            <TextSkeleton type={TextSkeletonType.SHORT_MEDIUM_WIDTH} />
            <TripCardSkeleton />
          </View>
          <View style={layout.banner}>
            <TextSkeleton type={TextSkeletonType.MEDIUM} isCentered />
            <View style={layout.bannerTexts}>
              <TextSkeleton type={TextSkeletonType.LONG} isCentered isFilled />
              <TextSkeleton type={TextSkeletonType.LONG} isCentered isFilled />
              <TextSkeleton type={TextSkeletonType.LONG} isCentered isFilled />
            </View>
          </View>
          <View style={layout.bannerButton}>
            <ButtonSkeleton />
          </View>
        </View>
      </ScrollView>
    </Layout>
  );
};

/**
 * The border belongs to the whole card, but the background only to the body, so the image above
 * isn't part of the colored area.
 */
const makeStyles = ({semanticColors: {surface, border}}: Theme) =>
  StyleSheet.create({
    card: {borderColor: border.neutral.secondary},
    body: {backgroundColor: surface.neutral.primary},
  });
