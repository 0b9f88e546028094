import {Gender} from '../../common/enums';
import type {ProfilePageDTO} from '../../content/pages/profilePage';
import type {ProfileDTO} from '../convertProfile';

const EMPTY_VALUE = '-';

const content = {
  getProfileContentString: (value?: string) => value || EMPTY_VALUE,
  getGender: (gender: ProfileDTO['gender'], {genderMale, genderFemale}: ProfilePageDTO['infos']) => {
    if (gender === Gender.Male) return genderMale;
    return gender === Gender.Female ? genderFemale : undefined;
  },
};

export const useProfileContent = () => content;
