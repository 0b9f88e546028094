/*
 * Builds the styles of the month list, and of the screens around it, from the current theme.
 * Months are positioned absolutely at offsets added up from the title and week heights, so the
 * styles take their heights from the same constants. A month of five weeks is 56 + 5 * 52 = 316
 * high, and a style that drew it higher would run into the next month.
 */
import {StyleSheet} from 'react-native';
import type {Theme} from '../../theme/createTheme';
import {RadiusPresetsEnum} from '../../theme/radius';
import {SpacingPresetsEnum} from '../../theme/spacing';
import {DAYS_OF_WEEK, TITLE_HEIGHT, WEEK_HEIGHT} from './listedMonths';

/**
 * The width is an upper limit: a column is at most 7 * 52 = 364 wide, and on a narrower screen the
 * seven days share what there is. The height leaves 4 of the 52 of a week as the space between
 * rows.
 */
const DAY = {width: 52, height: 48};

/** The looks of the month list. */
export const makeCalendarTheme = ({spacing, radius, semanticColors: {text, surface}}: Theme) => {
  // Rounds the left side of the start and the right side of the end. A single chosen day is both,
  // and so gets four round corners.
  const corner = radius[RadiusPresetsEnum.R3];
  return StyleSheet.create({
    list: {flex: 1},
    column: {width: '100%', maxWidth: DAYS_OF_WEEK * DAY.width, alignSelf: 'center'},
    padding: {paddingHorizontal: spacing[SpacingPresetsEnum.SP6]},
    end: {paddingBottom: spacing[SpacingPresetsEnum.SP6]},
    weekdays: {flexDirection: 'row'},
    week: {flexDirection: 'row', height: WEEK_HEIGHT},
    month: {position: 'absolute', width: '100%'},
    monthTitle: {height: TITLE_HEIGHT, justifyContent: 'flex-end'},
    monthTitleTextStyle: {marginBottom: spacing[SpacingPresetsEnum.SP2]},
    weekColumnStyle: {flex: 1, paddingVertical: spacing[SpacingPresetsEnum.SP2]},
    weekColumnTextStyle: {textAlign: 'center'},
    dayContainerStyle: {flex: 1, height: DAY.height},
    activeDayContainerStyle: {backgroundColor: surface.neutral.tertiary},
    day: {flex: 1, alignItems: 'center', justifyContent: 'center'},
    dayOutOfRangeTextStyle: {color: text.neutral.disabled},
    chosenDay: {backgroundColor: surface.system.success.highlighted},
    chosenDayText: {color: text.neutral.white},
    startDate: {borderTopLeftRadius: corner, borderBottomLeftRadius: corner},
    endDate: {borderTopRightRadius: corner, borderBottomRightRadius: corner},
  });
};

/** The looks of the screens around it. */
export const makeStyles = ({spacing, semanticColors: {surface}}: Theme) =>
  StyleSheet.create({
    safeAreaView: {flex: 1, backgroundColor: surface.neutral.primary},
    headerContainer: {padding: spacing[SpacingPresetsEnum.SP4]},
    segmentedButtonContainer: {marginTop: spacing[SpacingPresetsEnum.SP2]},
    calendarContainer: {flex: 1, paddingTop: spacing[SpacingPresetsEnum.SP6]},
    buttonContainer: {
      paddingHorizontal: spacing[SpacingPresetsEnum.SP6],
      paddingTop: spacing[SpacingPresetsEnum.SP6],
    },
  });
