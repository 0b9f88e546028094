import {act, fireEvent, screen} from '@testing-library/react';
import {openSheet} from '../../../tools/jest/openSheet';
import {playSandbox} from '../../../tools/jest/playSandbox';
import {reportEventsTo} from '../../analytics/useAnalyticsEvents';
import {ContentStatusEnum} from '../../common/enums';
import {getCookieBannerData} from '../../content/pages/cookieBanner';
import {dropSheet} from '../../ui/controls/windows/bottomSheets';
import {BottomSheetType} from '../../ui/controls/windows/SheetPayloads';
import {CookiePermission} from './CookiePermission';
import {CookieBottomSheetType, type CookiePermissionPayload} from './cookieSheet.types';

const choice = (preferences: boolean, statistics: boolean, marketing: boolean) => ({
  preferences,
  statistics,
  marketing,
});
const again = {consentStatus: ContentStatusEnum.Merged, krConsentsCookies: choice(true, true, false)};

const open = async (payload: Partial<CookiePermissionPayload> = {}) => {
  const {store} = playSandbox();
  await store.dispatch(getCookieBannerData());
  const {data: cookieBannerDto} = store.getState().kontentAI.cookieBanner;
  const onSavePreferences = jest.fn();
  const events: string[] = [];
  reportEventsTo((name, args) => events.push([name, ...args].filter(Boolean).join(': ')));
  openSheet(store, BottomSheetType.COOKIE_PERMISSION, CookiePermission, {
    title: cookieBannerDto.header,
    cookieBannerDto,
    cookieBottomSheetType: CookieBottomSheetType.CONSENT_MANAGER,
    onSavePreferences,
    ...payload,
  });
  return {onSavePreferences, events};
};

afterEach(() => act(() => dropSheet(BottomSheetType.COOKIE_PERMISSION)));

/** The arrow beside a box has its name too. */
const press = (name: string) =>
  fireEvent.click(screen.queryByRole('checkbox', {name}) ?? screen.getByRole('button', {name}));

test.each([
  {presses: ['Accept all'], saved: choice(true, true, true), told: 'acceptAllCookiesEvent: Accept all'},
  {
    presses: ['Customise', 'Marketing cookies', 'Save choices'],
    saved: choice(true, true, false),
    told: 'saveCookiesEvent: Save choices',
  },
  {
    presses: ['Customise', 'Analytics cookies', 'Accept all'],
    saved: choice(true, true, true),
    told: 'acceptAllCookiesEvent: Accept all',
  },
  {payload: again, presses: ['Got it'], saved: choice(true, true, false)},
  {payload: again, presses: ['Change choices', 'Accept all'], saved: choice(true, true, true)},
  {
    payload: {...again, krConsentsCookies: choice(false, false, true)},
    presses: ['Change choices', 'Functional cookies', 'Analytics cookies', 'Save choices'],
    saved: choice(false, true, true),
  },
])('$presses saves $saved', async ({payload, presses, saved, told}) => {
  const {onSavePreferences, events} = await open(payload);
  for (const name of presses) press(name);
  expect(onSavePreferences.mock.calls).toEqual([[saved]]);
  const bannerEvents = events.filter(event => event.includes('CookiesEvent'));
  expect(bannerEvents).toEqual(told ? [told] : []);
  // So that the press counts on the screen that the banner's event has set.
  expect(events.at(-1)).toContain(`selectButtonEvent: ${presses.at(-1)}`);
});

test('who goes on without accepting has chosen nothing', async () => {
  const onContinueWithoutAcceptingCookies = jest.fn();
  const {onSavePreferences, events} = await open({onContinueWithoutAcceptingCookies});
  press('Continue without accepting');
  expect(onContinueWithoutAcceptingCookies).toHaveBeenCalledTimes(1);
  expect(onSavePreferences).not.toHaveBeenCalled();
  expect(events).toEqual([
    'acceptNoCookiesEvent: Continue without accepting',
    'selectButtonEvent: Continue without accepting: continue without accepting',
  ]);
});
