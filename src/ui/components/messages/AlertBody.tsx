import {NavigationContainerRefContext} from '@react-navigation/native';
import {useCallback, useContext} from 'react';
import {View} from 'react-native';
import {useAnalyticsEvents} from '../../../analytics/useAnalyticsEvents';
import {EMPTY_STRING} from '../../../common/general';
import {AccessibleView} from '../../controls/speech/AccessibleView';
import {HTML} from '../../controls/texts/HTML';
import {TypographyPresetsEnum} from '../../theme/typography';

type Props = {
  html: string;
  color: string;
  /** Read out in one go. Without it the parts are read, and a link among them can be reached. */
  label?: string;
  onLinkPressed?: (url: string) => void;
  preventLinkPress?: boolean;
};

/** The text of an alert that comes from the CMS with markup. */
export const AlertBody = ({html, color, label, onLinkPressed, preventLinkPress}: Props) => {
  const navigation = useContext(NavigationContainerRefContext);
  const {selectLinkEvent} = useAnalyticsEvents();
  const pressLink = useCallback(
    (url: string) => {
      selectLinkEvent(html, url, EMPTY_STRING);
      onLinkPressed?.(url);
    },
    [selectLinkEvent, html, onLinkPressed],
  );
  const Container = label === undefined ? View : AccessibleView;
  return (
    <Container accessibilityLabel={label}>
      <HTML
        html={html}
        preset={TypographyPresetsEnum.BodySRegular}
        color={color}
        navigation={navigation}
        onLinkPressed={pressLink}
        preventLinkPress={preventLinkPress}
      />
    </Container>
  );
};
