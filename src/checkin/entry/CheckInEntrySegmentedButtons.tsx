/*
 * Draws the two buttons that switch between flights open for check-in and upcoming ones. The
 * parent holds the selected key; a press only hands a new key up.
 */
import {COMPONENT_ID} from '../../common/componentIds';
import type {CheckInPageDTO} from '../../content/pages/checkIn';
import {SegmentedButtons} from '../../ui/components/SegmentedButtons';
import {type CheckInTabKey, CheckInTabKeys} from './CheckInTabKeys';

const {CheckIn, Upcoming} = CheckInTabKeys;
const {OPEN_TAB, UPCOMING_TAB} = COMPONENT_ID.checkIn;

type Props = {
  checkInDTO: CheckInPageDTO;
  selectedButtonKey: CheckInTabKey;
  setSelectedButtonKey: (key: CheckInTabKey) => void;
};

/**
 * Any key other than Upcoming is passed on as CheckIn, so the parent always gets one of the two
 * known keys.
 */
export const CheckInEntrySegmentedButtons = ({
  checkInDTO: {tab},
  selectedButtonKey,
  setSelectedButtonKey,
}: Props) => (
  <SegmentedButtons
    buttons={[
      {key: CheckIn, text: tab.checkInOpen, componentId: OPEN_TAB},
      {key: Upcoming, text: tab.upcoming, componentId: UPCOMING_TAB},
    ]}
    selectedButtonKey={selectedButtonKey}
    onChange={key => setSelectedButtonKey(key === Upcoming ? Upcoming : CheckIn)}
  />
);
