/*
 * Shows the calendar in two ways: a single-day picker mounted as a navigator screen, with its
 * params and the demo store, and a month list in which a press moves the end of a range. The start
 * of that range is fixed, while its end lives in local state, so a press redraws the list with the
 * new range.
 */
import {useState} from 'react';
import {Provider} from 'react-redux';
import {LANGUAGE} from '../../common/localeTags';
import {CalendarScreen} from '../components/calendar/CalendarScreen';
import CalenderItem from '../components/calendar/CalenderItem';
import {MonthList} from '../components/calendar/MonthList';
import {useDateSelector} from '../components/calendar/useDateSelector';
import {DemoScreen} from './DemoScreen';
import {demoStore} from './demoStore';
import {Shelf} from './Specimen';
import {WindowWide} from './WindowWide';

const ignore = () => {};

const Range = () => {
  const {currentDay} = useDateSelector();
  // Counting from the year after the current day keeps the range ahead of today: a current day in
  // 2026 gives 2027-03-11 to 2027-03-26.
  const nextYear = Number(currentDay.slice(0, 4)) + 1;
  const [endDay, setEndDay] = useState(`${nextYear}-03-26`);
  return (
    <WindowWide height={640}>
      <CalendarScreen>
        <MonthList
          locale={LANGUAGE.NL}
          earliestDay={`${nextYear}-03-11`}
          startDay={`${nextYear}-03-11`}
          endDay={endDay}
          openingDay={`${nextYear}-03-11`}
          onDayPress={({id}) => setEndDay(id)}
        />
      </CalendarScreen>
    </WindowWide>
  );
};

export const CalendarSection = () => (
  <>
    <Shelf title="A day for a form">
      <Provider store={demoStore}>
        <DemoScreen
          component={CalenderItem}
          params={{title: 'Date du départ', onHandleDaySelection: ignore}}
          height={640}
        />
      </Provider>
    </Shelf>
    <Shelf title="A way back">
      <Range />
    </Shelf>
  </>
);
