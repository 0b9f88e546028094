import {useState} from 'react';
import type {CheckInPageDTO} from '../../content/pages/checkIn';
import {getStore} from '../../core/store/connectedStore';
import {selectError} from '../../core/store/errorSlice';
import {useAppSelector} from '../../core/store/hooks';
import type {SelectedTrip} from '../../trips/myTripsSlice';

/** The dialog that says that a press on "check in" led nowhere, and presses again. */
export const useFailedCheckIn = (texts: CheckInPageDTO, startCheckIn: (trip: SelectedTrip) => void) => {
  const hasTokenError = useAppSelector(selectError) !== undefined;
  const [hasFailed, setHasFailed] = useState(false);
  const dismiss = () => setHasFailed(false);
  return {
    tellFailure: () => setHasFailed(true),
    failedModal: {
      ...texts.checkInFailedGeneralInformationModal,
      // What a refused token asks comes first.
      isVisible: hasFailed && !hasTokenError,
      onFirstButtonPress: () => {
        dismiss();
        startCheckIn(getStore().getState().myTrips.selectedTrip);
      },
      onSecondButtonPress: dismiss,
      handleClose: dismiss,
    },
  };
};
