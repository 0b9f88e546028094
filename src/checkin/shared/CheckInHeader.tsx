import {useNavigation} from '@react-navigation/native';
import {EXTENDED_ROUTE_NAME_FOR_ANALYTICS} from '../../analytics/screens';
import {useAnalyticsEvents} from '../../analytics/useAnalyticsEvents';
import {COMPONENT_ID} from '../../common/componentIds';
import {AppBar} from '../../ui/components/pages/AppBar';

const {CHECK_IN_ENTRY_OPEN} = EXTENDED_ROUTE_NAME_FOR_ANALYTICS;

/** The top of the pages that lead to a check-in. Going back from them counts as a way to its tab. */
export const CheckInHeader = ({title, testID}: {title: string; testID?: string}) => {
  const navigation = useNavigation();
  const {selectMainNavigationEvent} = useAnalyticsEvents();
  const goBack = () => {
    selectMainNavigationEvent(CHECK_IN_ENTRY_OPEN, CHECK_IN_ENTRY_OPEN);
    if (navigation.canGoBack()) navigation.goBack();
  };
  return (
    <AppBar
      title={title}
      testID={testID}
      componentId={COMPONENT_ID.checkIn.BACK_BUTTON}
      leftIconAction={goBack}
    />
  );
};
