import {useEffect} from 'react';
import {useAnalyticsEvents} from '../../analytics/useAnalyticsEvents';
import {COMPONENT_ID} from '../../common/componentIds';
import type {ProfilePageDTO} from '../../content/pages/profilePage';
import {TryAgain} from '../../ui/controls/buttons/TryAgain';
import type {useTryAgain} from '../../ui/controls/buttons/useTryAgain';

type Props = ReturnType<typeof useTryAgain> & {errorDialogDto: ProfilePageDTO['errorDialog']};

export const ProfileError = ({errorDialogDto: {title, text, primaryButtonText}, ...tries}: Props) => {
  const {onScreenErrorEvent} = useAnalyticsEvents();
  useEffect(() => {
    onScreenErrorEvent({error_name: title, error_text: text, error_type: 'technical'});
  }, [onScreenErrorEvent, title, text]);
  return (
    <TryAgain
      {...tries}
      title={title}
      text={text}
      buttonLabel={primaryButtonText}
      componentId={COMPONENT_ID.more.PROFILE_TRY_AGAIN}
    />
  );
};
