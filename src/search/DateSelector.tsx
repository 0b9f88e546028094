import type {NativeStackScreenProps} from '@react-navigation/native-stack';
import {useCallback, useEffect, useRef, useState} from 'react';
import {View} from 'react-native';
import {reportPress} from '../analytics/reportPress';
import {useAnalyticsEvents} from '../analytics/useAnalyticsEvents';
import {COMPONENT_ID} from '../common/componentIds';
import type {RootParamList} from '../core/navigation/RootParamList';
import {useVisit} from '../core/navigation/useVisit';
import {useAppSelector} from '../core/store/hooks';
import {CalendarScreen} from '../ui/components/calendar/CalendarScreen';
import {makeStyles} from '../ui/components/calendar/calendarTheme';
import {toDayText} from '../ui/components/calendar/listedMonths';
import {MonthList, type MonthListHandle} from '../ui/components/calendar/MonthList';
import {useDateSelector} from '../ui/components/calendar/useDateSelector';
import {SegmentedButtons} from '../ui/components/SegmentedButtons';
import {Button} from '../ui/controls/buttons/Button';
import {ButtonSizesEnum, ButtonStatesEnum, ButtonTypesEnum} from '../ui/controls/buttons/useButton';
import {Divider} from '../ui/controls/Divider';
import {useDeviceInsets} from '../ui/controls/useSafeAreaTopInset';
import {BottomSheetHeader} from '../ui/controls/windows/BottomSheetHeader';
import {useStyles} from '../ui/theme/ThemeProviderV2';

const DEPARTURE = 'departure';
const RETURN = 'return';
const SCROLL_DELAY = 100;
const NO_PASSENGERS = {adultCount: 0, childCount: 0, infantCount: 0};
const NO_PRICE = '';
const {CALENDAR_DEPART_TAB, CALENDAR_RETURN_TAB, CALENDAR_MODAL_CLOSE} = COMPONENT_ID.flightSearch;

type Props = Pick<NativeStackScreenProps<RootParamList, 'date-selector'>, 'route' | 'navigation'>;

/** Asks for the day or days of a trip. Its opener hears of them when they are saved. */
const DateSelector = ({route: {params}, navigation}: Props) => {
  const {isReturnDatePressed, isRoundTrip, kontentAIData: texts, handleSaveDates, onClose} = params;
  const passengers = params.passengerData ?? NO_PASSENGERS;
  const {languageCode} = useAppSelector(({localization}) => localization.locale.data);
  const styles = useStyles(makeStyles);
  const {bottom} = useDeviceInsets();
  const events = useAnalyticsEvents();
  const {currentDay, checkReturnDayIsValid, isDatesInvalid, formatDateAsDMY, getLocaleFromLanguageCode} =
    useDateSelector();
  const [departureDate, setDepartureDate] = useState(params.departureDate ?? '');
  const [returnDate, setReturnDate] = useState(params.returnDate ?? '');
  const [segment, setSegment] = useState(
    isRoundTrip && departureDate && (isReturnDatePressed || !returnDate) ? RETURN : DEPARTURE,
  );
  const list = useRef<MonthListHandle>(null);

  useEffect(() => events.screenViewEvent('booking-entry/date-selection'), [events]);

  useEffect(() => {
    if (!departureDate) return;
    const timer = setTimeout(() => list.current?.scrollToDay(departureDate), SCROLL_DELAY);
    return () => clearTimeout(timer);
  }, [departureDate]);

  // It may have been left open since a day that is over.
  useVisit(
    useCallback(() => {
      if (!departureDate || departureDate >= toDayText(new Date())) return;
      setDepartureDate('');
      setSegment(DEPARTURE);
    }, [departureDate]),
  );

  const chooseDeparture = (day: string) => {
    events.selectDepartureDateEvent(passengers, NO_PRICE, day);
    reportPress('departure_date', CALENDAR_DEPART_TAB);
    if (!checkReturnDayIsValid(day, returnDate)) setReturnDate('');
    setDepartureDate(day);
    if (isRoundTrip) setSegment(RETURN);
  };

  const chooseReturn = (day: string) => {
    events.selectReturnDateEvent(passengers, NO_PRICE, day);
    reportPress('return_date', CALENDAR_RETURN_TAB);
    setReturnDate(day);
  };

  const close = () => {
    onClose();
    navigation.goBack();
  };

  const save = () => {
    events.confirmDateSelectionEvent(passengers, NO_PRICE, departureDate, returnDate);
    handleSaveDates({departureDate, returnDate});
    close();
  };

  const segments = [
    {key: DEPARTURE, text: texts.departureDateLabel, date: departureDate},
    ...(isRoundTrip ? [{key: RETURN, text: texts.returnDateLabel, date: returnDate}] : []),
  ].map(({date, ...button}) => ({
    ...button,
    subtext: formatDateAsDMY(date, languageCode),
    placeHolder: texts.selectDateLabel,
  }));
  const isReturning = segment === RETURN;
  const isInvalid = isDatesInvalid(departureDate, returnDate, isRoundTrip);
  const saveText =
    texts[`saveButton${isInvalid ? 'Disabled' : 'Enabled'}${isRoundTrip ? 'Multiple' : 'Single'}FlightText`];
  return (
    <CalendarScreen>
      <View style={styles.headerContainer}>
        <BottomSheetHeader
          title={isRoundTrip ? texts.multipleFlightTitle : texts.singleFlightTitle}
          onClose={close}
          componentId={CALENDAR_MODAL_CLOSE}
        />
        <View testID="date-selector-segmented-buttons" style={styles.segmentedButtonContainer}>
          <SegmentedButtons
            buttons={segments}
            selectedButtonKey={segment}
            onChange={key => {
              if (key === DEPARTURE || departureDate) setSegment(key);
            }}
          />
        </View>
      </View>
      <View style={styles.calendarContainer}>
        <MonthList
          ref={list}
          locale={getLocaleFromLanguageCode(languageCode)}
          earliestDay={isReturning ? departureDate : currentDay}
          startDay={departureDate}
          endDay={isRoundTrip ? returnDate : ''}
          openingDay={departureDate}
          onDayPress={({id}) => (isReturning ? chooseReturn(id) : chooseDeparture(id))}
        />
      </View>
      <Divider />
      <View style={[styles.buttonContainer, {paddingBottom: bottom > 0 ? 12 : 16}]}>
        <Button
          testID="date-selector-save-button"
          type={ButtonTypesEnum.Primary}
          size={ButtonSizesEnum.Large}
          state={isInvalid ? ButtonStatesEnum.Disabled : ButtonStatesEnum.Default}
          label={saveText}
          onPress={save}
        />
      </View>
    </CalendarScreen>
  );
};

export default DateSelector;
