import {reportPress} from '../../analytics/reportPress';
import {COMPONENT_ID} from '../../common/componentIds';
import {IconsCatalog} from '../../common/IconsCatalog';
import {BOTTOM_TAB_PATHS, MAIN_PATHS, SUBROUTED_MAIN_PATHS} from '../../common/routeNames';
import {getKontentAIIcon} from '../../content/elements/contentTexts';
import type {GeneralDialogDTO} from '../../content/elements/generalItems';
import {goTo} from '../../core/navigation/goTo';
import {useRootNavigation} from '../../core/navigation/useRootNavigation';

const {VIEW_BOOKING_DETAILS, GO_TO_HOMEPAGE} = COMPONENT_ID.checkIn;
const {MAIN} = SUBROUTED_MAIN_PATHS;
const {HOME, MANAGE_BOOKING_ENTRY} = BOTTOM_TAB_PATHS;

type Success = {
  texts: GeneralDialogDTO;
  viewBooking: () => void;
  /** What lies below: the trips, or the tab where the check-in began. */
  below?: 'trips' | 'tab';
  /** "Back" leads to the booking, and not to what lies below. */
  isBackToBooking?: boolean;
};

/** Says that somebody has checked in, and where to go from there. */
export const useCheckInSuccess = () => {
  const navigation = useRootNavigation();

  const goHome = () => {
    reportPress(GO_TO_HOMEPAGE, GO_TO_HOMEPAGE);
    goTo(navigation, MAIN, {screen: HOME});
  };
  return ({texts, viewBooking, below = 'trips', isBackToBooking = false}: Success) => {
    const goToBooking = () => {
      reportPress(VIEW_BOOKING_DETAILS, VIEW_BOOKING_DETAILS);
      viewBooking();
    };
    // Closes the airline's page, which is done.
    goTo(navigation, MAIN, below === 'trips' ? {screen: MANAGE_BOOKING_ENTRY} : undefined);
    goTo(navigation, MAIN_PATHS.COMMON_SUCCESS, {
      header: texts.title,
      imageUrl: texts.image,
      title: texts.title,
      details: texts.text,
      customOnGoBack: isBackToBooking ? goToBooking : undefined,
      primaryButtonConfig: {
        label: texts.primaryButtonText,
        leadingIcon: {name: getKontentAIIcon(texts.primaryButtonIcon) ?? IconsCatalog.Airplane},
        onPress: goToBooking,
      },
      secondaryButtonConfig: {
        label: texts.secondaryButtonText,
        leadingIcon: {name: getKontentAIIcon(texts.secondaryButtonIcon) ?? IconsCatalog.Home},
        onPress: goHome,
      },
    });
  };
};
