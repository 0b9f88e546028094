/**
 * Loads a fresh copy of the environment module for each case. The reset must come before the
 * require, which would otherwise hand back the copy that an earlier case had loaded.
 */
const load = (settings: Record<string, string>) => {
  jest.resetModules();
  Object.assign(globalThis, {settings});
  return require('./environment') as typeof import('./environment');
};

test.each(['', 'production'])(
  'a build of type "%s" gives no value, its version included',
  ENVIRONMENT_TYPE => {
    const {EnvironmentKey, getEnvironmentValue} = load({ENVIRONMENT_TYPE, APP_NAME: 'app://'});
    expect([EnvironmentKey.APP_NAME, EnvironmentKey.APP_VERSION].map(getEnvironmentValue)).toEqual([
      undefined,
      undefined,
    ]);
  },
);

test('the version is the code’s own, and what is not set is absent', () => {
  // The version set here differs from the expected one, so the case proves that the setting is
  // overlooked.
  const {EnvironmentKey, getEnvironmentValue} = load({ENVIRONMENT_TYPE: 'STAGING', APP_VERSION: '1.0'});
  expect(getEnvironmentValue(EnvironmentKey.APP_VERSION)).toBe('6.6.1');
  expect(getEnvironmentValue(EnvironmentKey.SNOWPLOW_URL)).toBeUndefined();
});
