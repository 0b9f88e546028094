/*
 * Shows the welcome page with its picture and a single button. The words come from the content for
 * onboarding, and the button records that the welcome was seen before it moves on to the login.
 */
import {useTexts} from '../content/pages/useTexts';
import {useNavigationUtils} from '../core/navigation/useNavigationUtils';
import {setOnboardingStatus} from '../core/store/authSlice';
import {useAppDispatch} from '../core/store/hooks';
import {Button} from '../ui/controls/Button';
import {ButtonSizesEnum, ButtonTypesEnum} from '../ui/controls/useButton';
import {NoticePage} from './NoticePage';
import {NoticePicture} from './NoticePicture';

/** Welcomes who opens the app for the first time. */
const OnboardingPages = () => {
  const dispatch = useAppDispatch();
  const texts = useTexts('onboardingPage');
  const {title, description, imageUrl, primaryButtonLabel} = texts.data.welcomeToKorbelundPage;
  const {resetStackToAuth} = useNavigationUtils();

  // A dispatch takes effect at once, so the new status is in the store by the time the stack is
  // replaced and the next page reads it.
  const goOn = () => {
    dispatch(setOnboardingStatus());
    resetStackToAuth();
  };
  return (
    <NoticePage
      texts={texts}
      picture={<NoticePicture url={imageUrl} />}
      title={title}
      description={description}
      buttons={
        <Button
          type={ButtonTypesEnum.Primary}
          size={ButtonSizesEnum.Large}
          label={primaryButtonLabel}
          onPress={goOn}
        />
      }
    />
  );
};

export default OnboardingPages;
