import {reportPress} from '../../analytics/reportPress';
import {COMPONENT_ID} from '../../common/componentIds';
import {IconsCatalog} from '../../common/IconsCatalog';
import type {ProfilePageDTO} from '../../content/pages/profilePage';
import {useOpenSite} from '../../core/navigation/useOpenSite';
import {useAppDispatch, useAppSelector} from '../../core/store/hooks';
import {Button} from '../../ui/controls/buttons/Button';
import {ButtonSizesEnum, ButtonTypesEnum} from '../../ui/controls/buttons/useButton';
import {forgetMyProfile, getMyProfileFromApi} from '../profileSlice';
import {useLogOut} from '../useLogOut';
import {useProfileButtons} from './useProfileButtons';

/** Also in place of the labels, so that a press is the same in all languages. */
const {EDIT_ACCOUNT_DETAILS, LOG_OUT} = COMPONENT_ID.more;

const testIDs = {
  editButton: 'profile-buttons-edit-button',
  logoutButton: 'profile-buttons-logout-button',
};

export const ProfileButtons = ({texts: {editAccount, logOut}}: {texts: ProfilePageDTO['buttons']}) => {
  const openSite = useOpenSite();
  const dispatch = useAppDispatch();
  const languageCode = useAppSelector(({localization}) => localization.locale.data.languageCode);
  const isLoggedIn = useAppSelector(({auth}) => auth.tokens.isLoggedIn);
  const {getEditProfileURL} = useProfileButtons();
  const leave = useLogOut();

  const edit = () => {
    reportPress(EDIT_ACCOUNT_DETAILS, EDIT_ACCOUNT_DETAILS);
    const url = getEditProfileURL(languageCode);
    if (!url) return;
    const onDismiss = () => {
      dispatch(forgetMyProfile());
      dispatch(getMyProfileFromApi());
    };
    openSite({url, title: editAccount, incognito: true, onDismiss}, isLoggedIn);
  };

  return (
    <>
      <Button
        testID={testIDs.editButton}
        type={ButtonTypesEnum.Primary}
        size={ButtonSizesEnum.Large}
        label={editAccount}
        trailingIcon={{name: IconsCatalog.ClickOut, width: 20, height: 20}}
        onPress={edit}
      />
      <Button
        testID={testIDs.logoutButton}
        type={ButtonTypesEnum.Secondary}
        size={ButtonSizesEnum.Large}
        label={logOut}
        onPress={() => {
          reportPress(LOG_OUT, LOG_OUT);
          leave();
        }}
      />
    </>
  );
};
