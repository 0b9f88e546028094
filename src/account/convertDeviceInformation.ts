import {ContentStatusEnum, ForceUpdateStatusEnum, PushTokenStatusEnum} from '../common/enums';
import type {
  ConsentItem,
  DeviceInformationResponse,
  VersionInformationResponse,
} from './deviceInformationApi';

/** What the service keeps of this installation of the app. */
export type DeviceOnboardingDTO = {
  appDeviceId?: string;
  krId?: string;
  krContents: ConsentItem[];
  /** How the list of consents came about. */
  krContentStatus: ContentStatusEnum;
  locale: string;
  recognized: boolean;
  pushTokenStatus?: PushTokenStatusEnum;
  userId?: string;
  marketingDataId?: string;
};

export type ForceUpdateDTO = {status?: ForceUpdateStatusEnum; appStoreURL?: string};

type Enumeration<Member> = Readonly<Record<string, string | Member>>;

/** The member with the name that the service uses. A name that the app does not know gives the fallback. */
const memberOf = <Member extends number>(
  members: Enumeration<Member>,
  fallback: Member,
  name = '',
): Member => {
  const member = members[name];
  return typeof member === 'number' ? member : fallback;
};

export const convertDeviceOnboardingToDTO = (response: DeviceInformationResponse): DeviceOnboardingDTO => ({
  appDeviceId: response.appDeviceId || '',
  krId: response.krId || '',
  krContents: response.krConsents ?? [],
  krContentStatus: memberOf(ContentStatusEnum, ContentStatusEnum.Initial, response.krConsentStatus),
  locale: response.locale || '',
  recognized: response.recognized ?? false,
  pushTokenStatus: memberOf(PushTokenStatusEnum, PushTokenStatusEnum.None, response.pushTokenStatus),
  userId: response.userId || '',
  marketingDataId: response.marketingDataId || '',
});

export const convertForceUpdateToDTO = (response: VersionInformationResponse): ForceUpdateDTO => ({
  status: memberOf(ForceUpdateStatusEnum, ForceUpdateStatusEnum.NoUpdate, response.updateAction),
  appStoreURL: response.appStoreUrl,
});
