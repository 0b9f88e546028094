import {useEffect} from 'react';
import {type ConnectedProps, connect} from 'react-redux';
import {getOnboardingPageData} from '../content/pages/onboardingPage';
import {useNavigationUtils} from '../core/navigation/useNavigationUtils';
import {setOnboardingStatus} from '../core/store/authSlice';
import type {RootState} from '../core/store/RootState';
import {Button} from '../ui/controls/Button';
import {ButtonSizesEnum, ButtonTypesEnum} from '../ui/controls/useButton';
import {NoticePage} from './NoticePage';
import {NoticePicture} from './NoticePicture';

/** Welcomes who opens the app for the first time. */
const OnboardingPages = ({content, getOnboardingPageData, setOnboardingStatus}: Props) => {
  const {title, description, imageUrl, primaryButtonLabel} = content.data.welcomeToKorbelundPage;
  const {resetStackToAuth} = useNavigationUtils();

  useEffect(() => {
    getOnboardingPageData();
  }, [getOnboardingPageData]);

  useEffect(() => {
    // That page offers to try again, and the welcome waits for the next start.
    if (content.error) resetStackToAuth();
  }, [content.error, resetStackToAuth]);

  const goOn = () => {
    setOnboardingStatus();
    resetStackToAuth();
  };
  return (
    <NoticePage picture={<NoticePicture url={imageUrl} />} title={title} description={description}>
      {primaryButtonLabel && (
        <Button
          type={ButtonTypesEnum.Primary}
          size={ButtonSizesEnum.Large}
          label={primaryButtonLabel}
          onPress={goOn}
        />
      )}
    </NoticePage>
  );
};

const connector = connect(({kontentAI}: RootState) => ({content: kontentAI.onboardingPage}), {
  getOnboardingPageData,
  setOnboardingStatus,
});
type Props = ConnectedProps<typeof connector>;
export default connector(OnboardingPages);
