/*
 * Lays out a scrolling page with disruption banners on top, if there are any news items, and the
 * children centred in the height that remains. The same count decides both whether the banners are
 * drawn and how much room is left above the children.
 */
import type {PropsWithChildren} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import type {GeneralNewsItemDTO} from '../../../content/elements/newsItems';
import type {Theme} from '../../theme/createTheme';
import {SpacingPresetsEnum} from '../../theme/spacing';
import {useStyles} from '../../theme/ThemeProviderV2';
import {DisruptionBanners} from './DisruptionBanners';

const PREFIX = 'info-section-wrapper-with-disruption-banners';
export const testIDs = {
  container: PREFIX,
  disruptionBannersContainer: `${PREFIX}-disruption-banners-container`,
  childrenContainer: `${PREFIX}-children-container`,
};

type Props = PropsWithChildren<{generalNewsItems: readonly GeneralNewsItemDTO[]}>;

/** For a page that has nothing to list: says so in the middle, below the news. */
const InfoSectionWrapperWithDisruptionBanners = ({generalNewsItems, children}: Props) => {
  const styles = useStyles(makeStyles);
  // A real boolean, since it is used with `&&` in the JSX: a bare length of 0 would be rendered as
  // a child of the View, where React Native does not accept text.
  const hasNews = generalNewsItems.length > 0;
  return (
    <ScrollView testID={testIDs.container} style={styles.page} contentContainerStyle={styles.content}>
      {hasNews && (
        <View testID={testIDs.disruptionBannersContainer}>
          <DisruptionBanners generalNewsItems={generalNewsItems} />
        </View>
      )}
      <View testID={testIDs.childrenContainer} style={[styles.middle, hasNews && styles.belowNews]}>
        {children}
      </View>
    </ScrollView>
  );
};

/**
 * `content` grows to at least the height of the page, which gives `middle` room to centre in,
 * while longer children still scroll. `belowNews` comes later in the style array, so its margin
 * replaces the one of `middle` and does not add to it.
 */
const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    page: {flex: 1},
    content: {flexGrow: 1},
    middle: {
      flexGrow: 1,
      justifyContent: 'center',
      marginTop: spacing[SpacingPresetsEnum.SP10],
      paddingHorizontal: spacing[SpacingPresetsEnum.SP6],
    },
    belowNews: {marginTop: spacing[SpacingPresetsEnum.SP6]},
  });

export default InfoSectionWrapperWithDisruptionBanners;
