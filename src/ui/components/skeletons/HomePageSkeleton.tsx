/*
 * Stands in for the home page while it loads: a header with greeting and search button, a carousel
 * of two image cards, and a list of three offers. Positions come from makeHomeLayout, colors from
 * the styles at the end or straight from the theme. A few sizes can't be fixed beforehand, since
 * the header depends on the inset of the device and the cards on the width of the window.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {IconsCatalog} from '../../../common/IconsCatalog';
import {
  NavigatorCardItemVariantEnum,
  useNavigatorCardItem,
} from '../../controls/buttons/useNavigatorCardItem';
import {Icon} from '../../controls/pictures/Icon';
import {useDeviceInsets} from '../../controls/useSafeAreaTopInset';
import type {Theme} from '../../theme/createTheme';
import {RadiusPresetsEnum} from '../../theme/radius';
import {SpacingPresetsEnum} from '../../theme/spacing';
import {useStyles, useThemeV2} from '../../theme/ThemeProviderV2';
import {getImageCardWidth, HOME_HEADER_HEIGHT, makeHomeLayout} from '../layout/homeLayout';
import {IconSkeleton} from './IconSkeleton';
import {NavigatorCardItemSkeleton} from './NavigatorCardItemSkeleton';
import {SkeletonBar} from './SkeletonBar';
import {TextSkeleton, TextSkeletonType} from './TextSkeleton';

const SearchButtonSkeleton = () => {
  const layout = useStyles(makeHomeLayout);
  const styles = useStyles(makeStyles);
  // Icon and text share this color, which replaces the defaults they would otherwise take.
  const {loading} = useThemeV2().theme.componentColors.textInput.icon.default;
  return (
    <View style={[layout.searchButton, styles.searchButton]}>
      <View style={layout.searchButtonContent}>
        <IconSkeleton width={20} height={20} color={loading} />
        <TextSkeleton type={TextSkeletonType.MEDIUM} color={loading} />
      </View>
    </View>
  );
};

/**
 * The inset is used twice, and both uses belong together. With an inset of 47 the header grows by
 * 47 and the greeting moves down by 47, so the part below the inset keeps HOME_HEADER_HEIGHT.
 * Dropping the margin would put the greeting under the status bar, and dropping the extra height
 * would squeeze the content.
 */
const HomeHeaderSkeleton = () => {
  const layout = useStyles(makeHomeLayout);
  const styles = useStyles(makeStyles);
  // The header is green, so its placeholders take a translucent white instead of their usual
  // color.
  const {white80} = useThemeV2().theme.semanticColors.surface.alpha;
  const {top} = useDeviceInsets();
  return (
    <View style={[layout.header, styles.header, {height: HOME_HEADER_HEIGHT + top}]}>
      <View style={[layout.greeting, {marginTop: top}]}>
        <TextSkeleton type={TextSkeletonType.SHORT_MEDIUM_WIDTH} color={white80} />
        <IconSkeleton width={20} height={20} color={white80} />
      </View>
      <SearchButtonSkeleton />
    </View>
  );
};

const NavigatorImageCardSkeleton = () => {
  const layout = useStyles(makeHomeLayout);
  const styles = useStyles(makeStyles);
  const {spacing, semanticColors} = useThemeV2().theme;
  // The hook renders the card again when the window changes, for instance on rotation, so the
  // width from getImageCardWidth stays current.
  const {width} = useWindowDimensions();
  // Applied above and below each bar. Margins don't collapse in React Native, so two bars in a row
  // stand twice this distance apart.
  const marginVertical = spacing[SpacingPresetsEnum.SP1];
  return (
    <View style={[layout.card, styles.line, {width: getImageCardWidth(width)}]}>
      <View style={[layout.cardImage, styles.image]}>
        <Icon
          name={IconsCatalog.ImageSquare}
          testID="navigator-image-card-skeleton-icon"
          width={36}
          height={36}
          color={semanticColors.icon.neutral.quaternary}
        />
      </View>
      <View style={layout.cardTexts}>
        <SkeletonBar width="80%" height={20} marginVertical={marginVertical} />
        <SkeletonBar width="100%" height={20} marginVertical={marginVertical} />
        <SkeletonBar width="70%" height={20} marginVertical={marginVertical} />
        <View style={layout.cardFooter}>
          <SkeletonBar width="20%" height={20} />
          <SkeletonBar width="30%" height={32} borderRadius={RadiusPresetsEnum.Full} />
        </View>
      </View>
    </View>
  );
};

/**
 * The two bars on top are a short title and a longer text, grouped in a view of their own so that
 * the layout of the carousel treats them as one item beside the cards.
 */
const CampaignCarouselBannersSkeleton = () => {
  const layout = useStyles(makeHomeLayout);
  const marginVertical = useThemeV2().theme.spacing[SpacingPresetsEnum.SP1];
  return (
    <View style={layout.carousel}>
      <View>
        <SkeletonBar width="30%" height={20} marginVertical={marginVertical} />
        <SkeletonBar height={20} marginVertical={marginVertical} />
      </View>
      <View style={layout.cards}>
        <NavigatorImageCardSkeleton />
        <NavigatorImageCardSkeleton />
      </View>
    </View>
  );
};

/**
 * The first two offers are wrapped in a view with a border and the last one is not, so the line
 * separates offers and doesn't close the list. An offer added at the end means wrapping the one
 * before it.
 */
export const HomePageSkeleton = () => {
  const layout = useStyles(makeHomeLayout);
  const styles = useStyles(makeStyles);
  const {getItemBorderPreset} = useNavigatorCardItem();
  // Taken from the hook of the navigator card items instead of being styled here, so the line
  // follows their preset.
  const line = getItemBorderPreset(NavigatorCardItemVariantEnum.DEFAULT, false);
  return (
    <View style={styles.page}>
      <HomeHeaderSkeleton />
      <View style={layout.content}>
        <CampaignCarouselBannersSkeleton />
        <View style={layout.offers}>
          <View style={layout.offersTitle}>
            <SkeletonBar width="30%" height={20} />
          </View>
          <View style={line}>
            <NavigatorCardItemSkeleton />
          </View>
          <View style={line}>
            <NavigatorCardItemSkeleton />
          </View>
          <NavigatorCardItemSkeleton />
        </View>
      </View>
    </View>
  );
};

/**
 * Only colors, and the background and flex of the page. The card and its image get their measures
 * from the shared layout, which comes first in the style arrays.
 */
const makeStyles = ({semanticColors: {canvas, surface, border}}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: surface.neutral.primary},
    header: {backgroundColor: surface.product.green},
    searchButton: {borderColor: border.neutral.tertiary, backgroundColor: canvas.primary},
    line: {borderColor: border.neutral.tertiary},
    image: {backgroundColor: surface.neutral.tertiary},
  });
