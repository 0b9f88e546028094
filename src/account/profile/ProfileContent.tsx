import {IconsCatalog} from '../../common/IconsCatalog';
import type {ProfilePageDTO} from '../../content/pages/profilePage';
import type {ProfileDTO} from '../convertProfile';
import {TitleWithSubtitle} from './TitleWithSubtitle';
import {useProfileContent} from './useProfileContent';

type Props = {profileData: ProfileDTO; profilePageInfosDto: ProfilePageDTO['infos']};

export const ProfileContent = ({profileData, profilePageInfosDto: infos}: Props) => {
  const {getProfileContentString, getGender} = useProfileContent();
  const {emailAddress, phoneNumber, dateOfBirth, gender} = profileData;
  const rows = [
    {title: infos.emailAddress, value: emailAddress, icon: IconsCatalog.Mail},
    {title: infos.phoneNumber, value: phoneNumber, icon: IconsCatalog.Contact},
    {title: infos.dateOfBirth, value: dateOfBirth, icon: IconsCatalog.Calendar},
    {title: infos.gender, value: getGender(gender, infos), icon: IconsCatalog.Profile},
  ];
  return rows.map(({title, value, icon}) => (
    <TitleWithSubtitle key={icon} title={title} subtitle={getProfileContentString(value)} icon={icon} />
  ));
};
