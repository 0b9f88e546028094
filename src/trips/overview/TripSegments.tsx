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

/** Chooses the trips to see. */
export const TripSegments = ({labels, segment, onChange}: Props) => {
  const choose = (key: string) => {
    const chosen = key === Past ? Past : Upcoming;
    reportPress(chosen, chosen === Past ? PAST_TAB : UPCOMING_TAB);
    onChange(chosen);
  };
  return (
    <SegmentedButtons
      buttons={[
        {key: Upcoming, text: labels.upcoming, testId: 'my-trips-upcoming-button'},
        {key: Past, text: labels.past, testId: 'my-trips-past-button'},
      ]}
      selectedButtonKey={segment}
      onChange={choose}
    />
  );
};
