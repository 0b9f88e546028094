import type {Ref} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {getKontentAITextWithParameter} from '../../content/elements/contentTexts';
import {Gliding} from '../../platform/gliding';
import {AccessibilityRoles} from '../../ui/controls/speech/AccessibilityRoles';
import {AccessibleView} from '../../ui/controls/speech/AccessibleView';
import type {Theme} from '../../ui/theme/createTheme';
import {RadiusPresetsEnum} from '../../ui/theme/radius';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles} from '../../ui/theme/ThemeProviderV2';

const FILL_TIME = 300;

type Props = {
  ref: Ref<View>;
  totalPages: number;
  /** Counted from 0. */
  currentPage: number;
  stepCounterAnnouncement: string;
};

/** How far the welcome has come: a bar for each page, filled up to the one that is shown. */
export const Pagination = ({ref, totalPages, currentPage, stepCounterAnnouncement}: Props) => {
  const styles = useStyles(makeStyles);
  const barWidth = useWindowDimensions().width / totalPages;
  return (
    <AccessibleView
      ref={ref}
      testID="pagination-container"
      accessibilityRole={AccessibilityRoles.MENU}
      accessibilityLabel={getKontentAITextWithParameter(stepCounterAnnouncement, {
        current_order: currentPage + 1,
        total_count: totalPages,
      })}
      style={styles.row}
    >
      {Array.from({length: totalPages}, (_, page) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a bar is nothing but its place.
        <View key={page} testID={`pagination-item-${page}`} style={styles.bar}>
          <Gliding
            isSideways
            offset={page <= currentPage ? 0 : -barWidth}
            duration={FILL_TIME}
            style={styles.filling}
          />
        </View>
      ))}
    </AccessibleView>
  );
};

const makeStyles = ({radius, spacing, semanticColors: {surface}}: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      gap: spacing[SpacingPresetsEnum.SP1],
      paddingTop: spacing[SpacingPresetsEnum.SP4],
      paddingHorizontal: spacing[SpacingPresetsEnum.SP6],
    },
    bar: {
      flex: 1,
      height: 4,
      overflow: 'hidden',
      borderRadius: radius[RadiusPresetsEnum.Full],
      backgroundColor: surface.neutral.disabled,
    },
    filling: {flex: 1, backgroundColor: surface.product.green},
  });
