import type {NativeStackScreenProps} from '@react-navigation/native-stack';
import {useEffect} from 'react';
import {reportPress} from '../../analytics/reportPress';
import {COMPONENT_ID} from '../../common/componentIds';
import {isOptionalUpdateValid} from '../../common/isOptionalUpdateValid';
import {openOutside} from '../../common/openOutside';
import type {AUTH_PATHS} from '../../common/routeNames';
import {useTexts} from '../../content/pages/useTexts';
import type {AuthParamList} from '../../core/navigation/RootParamList';
import {useNavigationUtils} from '../../core/navigation/useNavigationUtils';
import {setOptionalUpdate} from '../../core/store/featureActions';
import {useAppDispatch, useAppSelector} from '../../core/store/hooks';
import {Button} from '../../ui/controls/buttons/Button';
import {ButtonSizesEnum, ButtonTypesEnum} from '../../ui/controls/buttons/useButton';
import {NoticePage} from './NoticePage';
import {NoticePicture} from './NoticePicture';

type Props = Pick<NativeStackScreenProps<AuthParamList, typeof AUTH_PATHS.UPDATE_INFO>, 'route'>;

/** Tells of a newer version. One that is not forced can be put off, and is silent for a while then. */
const UpdateInfoPage = ({route}: Props) => {
  const dispatch = useAppDispatch();
  const texts = useTexts('updateAppVersion');
  const {imageUri, text, button} = texts.data;
  const {data, optionalUpdate: postponedAt} = useAppSelector(
    ({deviceInformation}) => deviceInformation.forceUpdate,
  );
  const {isOnboardingCompleted, tokens} = useAppSelector(({auth}) => auth);
  const isForced = route.params?.isForce ?? false;
  // One that was put off long ago counts no more, and is written over when this one is.
  const isPostponed = postponedAt !== undefined && isOptionalUpdateValid(postponedAt);
  const isUntold = texts.isMissing && !texts.isLoading;
  // What cannot be told of an update that is not needed must not keep anybody out.
  const isOver = !isForced && (isPostponed || isUntold);
  const mayEnter = tokens.isGuestUser || tokens.isLoggedIn;
  const {resetStackToHome, resetStackToAuth, resetStackToOnboarding} = useNavigationUtils();

  useEffect(() => {
    if (!isOver) return;
    if (mayEnter) resetStackToHome();
    else if (isOnboardingCompleted) resetStackToAuth();
    else resetStackToOnboarding();
  }, [isOver, mayEnter, isOnboardingCompleted, resetStackToHome, resetStackToAuth, resetStackToOnboarding]);

  const openStore = () => {
    // Without a store on the phone the page just stays.
    if (data.appStoreURL) openOutside(data.appStoreURL).catch(() => {});
    const {forceUpdate, optionalUpdate} = COMPONENT_ID;
    reportPress(button.update, (isForced ? forceUpdate : optionalUpdate).UPDATE_NOW);
  };
  const postpone = () => {
    dispatch(setOptionalUpdate(Date.now()));
    reportPress(button.postpone, COMPONENT_ID.optionalUpdate.NOT_NOW);
  };
  return (
    <NoticePage
      texts={texts}
      picture={<NoticePicture url={imageUri} roomForOthers={isForced ? undefined : 390} />}
      title={text.title}
      description={text.description}
      onBack={isForced ? undefined : postpone}
      buttons={
        <>
          <Button
            type={ButtonTypesEnum.Primary}
            size={ButtonSizesEnum.Large}
            label={button.update}
            onPress={openStore}
          />
          {!isForced && (
            <Button
              type={ButtonTypesEnum.Secondary}
              size={ButtonSizesEnum.Large}
              label={button.postpone}
              onPress={postpone}
            />
          )}
        </>
      }
    />
  );
};

export default UpdateInfoPage;
