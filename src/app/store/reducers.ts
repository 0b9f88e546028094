import deviceInformation from '../../account/deviceInformationSlice';
import profile from '../../account/profileSlice';
import analytics from '../../analytics/analyticsSlice';
import flyAhead from '../../ancillaries/flyAheadSlice';
import boardingPass from '../../checkin/boardingPassSlice';
import checkIn from '../../checkin/checkInSlice';
import localStorage from '../../content/access/localStorageSlice';
import kontentAI from '../../content/pages/kontentAISlice';
import auth from '../../core/store/authSlice';
import error from '../../core/store/errorSlice';
import {flightChanges} from '../../core/store/flightChanges';
import localization from '../../core/store/localizationSlice';
import location from '../../core/store/locationSlice';
import remoteConfig from '../../core/store/remoteConfigSlice';
import campaign from '../../home/campaignSlice';
import nextBestAction from '../../home/nextBestActionSlice';
import payment from '../../payment/paymentSlice';
import airport from '../../search/airportSlice';
import shopping from '../../shopping/shoppingSlice';
import myTrips from '../../trips/myTripsSlice';

export const reducers = {
  airport,
  kontentAI,
  auth,
  profile,
  localization,
  location,
  myTrips,
  shopping,
  checkIn,
  payment,
  analytics,
  boardingPass,
  deviceInformation,
  remoteConfig,
  nextBestAction,
  flyAhead,
  campaign,
  error,
  flightChanges,
  localStorage,
};
