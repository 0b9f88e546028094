/** @jest-environment node */
import {settingsFor} from '../sandbox/settings';
import {getPhoneSettings} from './phoneSettings';

const site = 'https://www.korbelund.example';
/**
 * Each sandbox setting gets the value `own`, so a sandbox default that slips into the result shows
 * as another value.
 */
const own = {
  ...Object.fromEntries(Object.keys(settingsFor(site)).map(name => [name, 'own'])),
  ENVIRONMENT_TYPE: 'PRODUCTION',
};

test('a build for travellers has nothing of the sandbox, and nothing that only tests may open', () => {
  // The preview key is given here, so it has to be dropped, not merely be absent.
  const settings = getPhoneSettings(site, {...own, KONTENT_AI_PREVIEW_API_KEY: 'preview'});
  expect(new Set(Object.values(settings))).toEqual(new Set(['own', 'PRODUCTION']));
  expect(Object.keys(settings).filter(name => /PREVIEW_API_KEY|DEBUG_TOKEN/.test(name))).toEqual([]);
});

test('a build for travellers stops and names what it lacks', () => {
  // One key is empty and one undefined: both count as lacking.
  const build = () =>
    getPhoneSettings(site, {...own, MMKV_ENCRYPTION_KEY: '', REALM_ENCRYPTION_KEY: undefined});
  expect(build).toThrow(/: MMKV_ENCRYPTION_KEY, REALM_ENCRYPTION_KEY$/);
});

test('any other build runs with the sandbox, and may show unpublished texts', () => {
  const given = {ENVIRONMENT_TYPE: 'STAGING', KONTENT_AI_PREVIEW_API_KEY: 'preview'};
  // Debug tokens that nobody gives may come out as undefined, which `toEqual` passes over.
  expect(getPhoneSettings(site, given)).toEqual({...settingsFor(site), ...given});
});

test('a key that the phone’s store cannot take stops the build', () => {
  const build = (MMKV_ENCRYPTION_KEY: string) => () => getPhoneSettings(site, {MMKV_ENCRYPTION_KEY});
  expect(build('sixteen-bytes-ab')).not.toThrow();
  // Also 16 characters, but é takes two bytes in UTF-8, which makes 17.
  expect(build('sixteen-bytes-é!')).toThrow('MMKV_ENCRYPTION_KEY');
});
