const entries = [{key: 'home'}, {key: 'browser'}];
const traverseTo = jest.fn();
const go = jest.fn();

beforeEach(() => {
  jest.resetModules();
  jest.clearAllMocks();
  Object.assign(window, {
    navigation: {currentEntry: {...entries[1], index: 1}, entries: () => entries, traverseTo},
  });
  Object.assign(history, {go, replaceState: jest.fn()});
});

test('going back counts the steps of the app, not those of a frame', async () => {
  await import('./history');
  history.go(-1);
  history.go(-2);
  expect(traverseTo.mock.calls).toEqual([['home']]);
  expect(go).not.toHaveBeenCalled();
});

test.each([
  ['in the place of the frame drops its steps', {key: 'browser', steps: 2}, [[-2]]],
  ['in the place of a frame on its first page stays', {key: 'browser', steps: 0}, []],
  ['elsewhere stays', {key: 'home', steps: 2}, []],
])('a screen %s', async (_, place, steps) => {
  const {leaveSteps} = await import('./history');
  leaveSteps(place);
  history.replaceState({}, '');
  history.replaceState({}, '');
  expect(go.mock.calls).toEqual(steps);
});
