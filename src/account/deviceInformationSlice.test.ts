import type {NextAnswer} from '../../sandbox/world';
import {playSandbox} from '../../tools/jest/playSandbox';
import {ContentStatusEnum, ForceUpdateStatusEnum, PushTokenStatusEnum} from '../common/enums';
import {resetTokensForPrivateData} from '../core/store/authActions';
import {setLocale} from '../core/store/localizationSlice';
import {convertDeviceOnboardingToDTO} from './convertDeviceInformation';
import {
  enrollDevice,
  getDeviceInformation,
  getForceUpdateStatus,
  INITIAL_DEVICE_INFORMATION_STATE,
  patchDeviceInformation,
  readDevice,
  readDeviceAhead,
} from './deviceInformationSlice';

let app: ReturnType<typeof playSandbox>;
beforeEach(() => {
  app = playSandbox();
});

const getState = () => app.store.getState().deviceInformation;
const answer = (answer: NextAnswer) => app.world.nextAnswers.push(answer);
const sentTo = (path: string) => app.sent.filter(({url}) => url.includes(path));

describe('the record of the device', () => {
  const marketing = {name: 'marketing', value: true};

  test('is made by enrolling and counts as known once it was read', async () => {
    app.store.dispatch(
      setLocale({languageCode: 'fr', countryCode: 'BE', languageTag: 'fr-BE', isRTL: false}),
    );
    await app.store.dispatch(enrollDevice());
    expect(getState().consent).toMatchObject({
      data: {locale: 'fr', recognized: false, pushTokenStatus: PushTokenStatusEnum.None},
      isSuccessful: true,
      isFinished: false,
    });
    await app.signIn();
    const read = app.store.dispatch(getDeviceInformation());
    expect(getState().consent).toMatchObject({isLoading: true, isFinished: false});
    await read;
    expect(getState().consent).toMatchObject({
      data: {recognized: true, userId: expect.stringMatching(/^\d+$/)},
      isLoading: false,
      isFinished: true,
    });
  });

  test('is read ahead for who is there, and again for who comes after', async () => {
    await app.store.dispatch(enrollDevice());
    await app.signIn();
    await app.store.dispatch(readDeviceAhead());
    await app.store.dispatch(readDevice());
    expect(sentTo('/devices/')).toHaveLength(1);
    await app.store.dispatch(readDeviceAhead());
    app.store.dispatch(resetTokensForPrivateData());
    await app.store.dispatch(readDevice());
    expect(getState().consent.data.recognized).toBe(false);
  });

  test('stays as it was when a change does not arrive', async () => {
    await app.store.dispatch(enrollDevice());
    await app.store.dispatch(patchDeviceInformation({krConsents: [marketing]}));
    const {data} = getState().consent;
    expect(data).toMatchObject({krContents: [marketing], krContentStatus: ContentStatusEnum.Updated});
    answer({path: 'devices/', status: 500});
    await app.store.dispatch(patchDeviceInformation({krConsents: []}));
    expect(getState().consent).toMatchObject({data, isFinished: false, error: expect.any(String)});
  });

  test.each([
    {name: 'created', next: {status: 201, json: {data: {appDeviceId: '1'}}}},
    {name: 'without data', next: {status: 200, json: {}}},
    {name: 'failed', next: {status: 500}},
  ])('is emptied but for its ids by an answer that is $name', async ({next}) => {
    await app.store.dispatch(enrollDevice());
    const {appDeviceId, krId} = getState().consent.data;
    expect(appDeviceId && krId).toBeTruthy();
    answer({path: 'devices/', ...next});
    await app.store.dispatch(getDeviceInformation());
    expect(getState().consent).toEqual({
      ...INITIAL_DEVICE_INFORMATION_STATE.consent,
      data: {...INITIAL_DEVICE_INFORMATION_STATE.consent.data, appDeviceId, krId},
      error: expect.any(String),
    });
  });

  test('is not changed without an id, which would be the address of all devices', async () => {
    await app.store.dispatch(patchDeviceInformation({locale: 'nl'}));
    expect(getState().consent).toMatchObject({isFinished: false, error: expect.any(String)});
    expect(sentTo('/devices')).toEqual([]);
  });

  test('reads words that the app does not know as the first of their kind', () => {
    const unknown = {krConsentStatus: '1', pushTokenStatus: 'toString'} as object;
    expect(convertDeviceOnboardingToDTO(unknown)).toMatchObject({
      krContents: [],
      krContentStatus: ContentStatusEnum.Initial,
      pushTokenStatus: PushTokenStatusEnum.None,
    });
  });
});

describe('the check of the version', () => {
  test('tells the system and the version, and keeps the verdict', async () => {
    app.world.updateAction = 'ForcedUpdate';
    await app.store.dispatch(getForceUpdateStatus());
    expect(sentTo('versions')[0]?.url).toMatch(/versions\?deviceType=ios&appVersion=6\.6\.1$/);
    expect(getState().forceUpdate).toEqual({
      data: {status: ForceUpdateStatusEnum.ForcedUpdate, appStoreURL: 'http://sandbox/app-store'},
      isLoading: false,
      isOperationCompleted: true,
    });
  });

  test('is over when it fails, without a verdict', async () => {
    answer({path: 'versions', status: 500});
    await app.store.dispatch(getForceUpdateStatus());
    expect(getState().forceUpdate).toEqual({
      data: {},
      isLoading: false,
      isOperationCompleted: true,
      error: expect.any(String),
    });
  });
});
