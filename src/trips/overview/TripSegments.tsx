import {startTransition, useState} from 'react';
import {reportPress} from '../../analytics/reportPress';
import {COMPONENT_ID} from '../../common/componentIds';
import type {BookingOverviewDTO} from '../../content/pages/bookingOverview';
import {SegmentedButtons} from '../../ui/components/SegmentedButtons';
import {SegmentedButtonKeyEnum} from './SegmentedButtonKeyEnum';

const {Upcoming, Past} = SegmentedButtonKeyEnum;
const {PAST_TAB, UPCOMING_TAB} = COMPONENT_ID.myTrips;

type Props = {
  labels: BookingOverviewDTO['tabLabels'];
  segment: SegmentedButtonKeyEnum;
  onChange: (segment: SegmentedButtonKeyEnum) => void;
};

/** Chooses the trips to see. The press is answered at once, and the trips follow. */
export const TripSegments = ({labels, segment, onChange}: Props) => {
  const [pressed, setPressed] = useState(segment);
  const choose = (key: string) => {
    const chosen = key === Past ? Past : Upcoming;
    reportPress(chosen, chosen === Past ? PAST_TAB : UPCOMING_TAB);
    setPressed(chosen);
    startTransition(() => onChange(chosen));
  };
  return (
    <SegmentedButtons
      buttons={[
        {key: Upcoming, text: labels.upcoming, testId: 'my-trips-upcoming-button'},
        {key: Past, text: labels.past, testId: 'my-trips-past-button'},
      ]}
      selectedButtonKey={pressed}
      onChange={choose}
    />
  );
};
