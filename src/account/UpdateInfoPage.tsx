import type {NativeStackScreenProps} from '@react-navigation/native-stack';
import {useEffect} from 'react';
import {type ConnectedProps, connect} from 'react-redux';
import {isOptionalUpdateValid} from '../common/isOptionalUpdateValid';
import {openOutside} from '../common/openOutside';
import type {AUTH_PATHS} from '../common/routeNames';
import {getUpdateAppVersionData} from '../content/pages/appStatus';
import type {AuthParamList} from '../core/navigation/RootParamList';
import {useNavigationUtils} from '../core/navigation/useNavigationUtils';
import {setOptionalUpdate} from '../core/store/featureActions';
import type {RootState} from '../core/store/RootState';
import {Button} from '../ui/controls/Button';
import {ButtonSizesEnum, ButtonTypesEnum} from '../ui/controls/useButton';
import {NoticePage} from './NoticePage';
import {NoticePicture} from './NoticePicture';

/** Tells of a newer version. One that is not forced can be put off, and is silent for a while then. */
const UpdateInfoPage = ({
  route,
  texts: {imageUri, text, button},
  storeAddress,
  postponedAt,
  auth: {isOnboardingCompleted, tokens},
  getUpdateAppVersionData,
  setOptionalUpdate,
}: Props) => {
  const isForced = route.params?.isForce ?? false;
  const isPostponed = !isForced && postponedAt !== undefined && isOptionalUpdateValid(postponedAt);
  const mayEnter = tokens.isGuestUser || tokens.isLoggedIn;
  const {resetStackToHome, resetStackToAuth, resetStackToOnboarding} = useNavigationUtils();

  useEffect(() => {
    getUpdateAppVersionData();
  }, [getUpdateAppVersionData]);

  useEffect(() => {
    if (!isPostponed) return;
    if (mayEnter) resetStackToHome();
    else if (isOnboardingCompleted) resetStackToAuth();
    else resetStackToOnboarding();
  }, [
    isPostponed,
    mayEnter,
    isOnboardingCompleted,
    resetStackToHome,
    resetStackToAuth,
    resetStackToOnboarding,
  ]);

  const openStore = () => {
    // Without a store on the phone the page just stays.
    if (storeAddress) openOutside(storeAddress).catch(() => {});
  };
  return (
    <NoticePage picture={<NoticePicture url={imageUri} />} title={text.title} description={text.description}>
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
          onPress={() => setOptionalUpdate(Date.now())}
        />
      )}
    </NoticePage>
  );
};

const connector = connect(
  ({auth, kontentAI, deviceInformation: {forceUpdate}}: RootState) => ({
    auth,
    texts: kontentAI.updateAppVersion.data,
    storeAddress: forceUpdate.data.appStoreURL,
    postponedAt: forceUpdate.optionalUpdate,
  }),
  {getUpdateAppVersionData, setOptionalUpdate},
);
type Props = ConnectedProps<typeof connector> &
  Pick<NativeStackScreenProps<AuthParamList, typeof AUTH_PATHS.UPDATE_INFO>, 'route'>;
export default connector(UpdateInfoPage);
