/*
 * Shows a header with a close button above a list of months, in which no day before today can be
 * chosen. The title, the day already chosen and the callback come in through the route, and a
 * pressed day leaves through that callback. The screen keeps no choice of its own: its one state
 * tells whether the list may be mounted yet.
 */
import type {NativeStackScreenProps} from '@react-navigation/native-stack';
import {useEffect, useState} from 'react';
import {View} from 'react-native';
import {getTestIDsWithPrefix} from '../../../common/general';
import type {RootParamList} from '../../../core/navigation/RootParamList';
import {useAppSelector} from '../../../core/store/hooks';
import {Divider} from '../../controls/Divider';
import {BottomSheetHeader} from '../../controls/windows/BottomSheetHeader';
import {useStyles} from '../../theme/ThemeProviderV2';
import {CalendarScreen} from './CalendarScreen';
import {makeStyles} from './calendarTheme';
import {MonthList} from './MonthList';
import {useDateSelector} from './useDateSelector';

const DEFAULT_TEST_ID_PREFIX = 'calender-item';

const testIDs = getTestIDsWithPrefix(DEFAULT_TEST_ID_PREFIX, {
  safeAreaView: 'safe-area-view',
  headerContainer: 'header-container',
  calendarContainer: 'calendarContainer',
});

type Props = Pick<NativeStackScreenProps<RootParamList, 'calendar-item'>, 'route' | 'navigation'>;

/** Asks for one day. The form that opens it gets the day and keeps it. */
const CalenderItem = ({route: {params}, navigation}: Props) => {
  // An empty text stands for no chosen day. It equals no day's id, so nothing is marked, and the
  // keyboard then starts at the earliest day.
  const {title, selectedDates = '', onHandleDaySelection, testID = testIDs.safeAreaView} = params;
  const {languageCode} = useAppSelector(({localization}) => localization.locale.data);
  const styles = useStyles(makeStyles);
  const {currentDay, getLocaleFromLanguageCode} = useDateSelector();

  // The screen is there before its list.
  const [isCalendarReady, setIsCalendarReady] = useState(false);
  // Even without a delay the timeout runs after the first render is done, so the header does not
  // wait for the months. Clearing it keeps a screen that is closed at once from setting state
  // later.
  useEffect(() => {
    const timer = setTimeout(() => setIsCalendarReady(true));
    return () => clearTimeout(timer);
  }, []);

  return (
    <CalendarScreen testID={testID}>
      <View testID={testIDs.headerContainer} style={styles.headerContainer}>
        <BottomSheetHeader title={title} onClose={navigation.goBack} />
      </View>
      <Divider />
      <View testID={testIDs.calendarContainer} style={styles.calendarContainer}>
        {isCalendarReady && (
          <MonthList
            locale={getLocaleFromLanguageCode(languageCode)}
            earliestDay={currentDay}
            startDay={selectedDates}
            onDayPress={({id}) => {
              // The form gets the "yyyy-MM-dd" text before the screen goes back. The close button
              // only goes back, which leaves the form's day as it was.
              onHandleDaySelection(id);
              navigation.goBack();
            }}
          />
        )}
      </View>
    </CalendarScreen>
  );
};

export default CalenderItem;
