import {GO_SHOW_PATHS, SUBROUTED_MAIN_PATHS} from '../../common/routeNames';
import {useTexts} from '../../content/pages/useTexts';
import {goTo} from '../../core/navigation/goTo';
import {useRootNavigation} from '../../core/navigation/useRootNavigation';
import {useAppDispatch, useAppSelector} from '../../core/store/hooks';
import {type SelectedTrip, setSelectedTrip} from '../../trips/myTripsSlice';
import {FreeChangeInfo} from '../../ui/components/FreeChangeInfo';

/** Another flight for nothing, in place of the next one. */
export const FreeChange = ({trip}: {trip: SelectedTrip}) => {
  const dispatch = useAppDispatch();
  const navigation = useRootNavigation();
  const isOn = useAppSelector(({remoteConfig}) => remoteConfig.data.goShowEnabled);
  const {isMissing, data} = useTexts('goShow');
  if (!isOn || isMissing) return null;
  const {title, description, button} = data.freeChangeBanner;
  return (
    <FreeChangeInfo
      isUpcomingFlight
      title={title}
      description={description}
      buttonLabel={button.text}
      onPress={() => {
        dispatch(setSelectedTrip(trip));
        goTo(navigation, SUBROUTED_MAIN_PATHS.GO_SHOW, {screen: GO_SHOW_PATHS.FLIGHT_TO_BE_CHANGED});
      }}
    />
  );
};
