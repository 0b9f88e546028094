import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native';
import {act, cleanup, fireEvent, render, screen} from '@testing-library/react';
import {BOTTOM_TAB_PATHS} from '../../../common/routeNames';
import {createStackNavigator} from '../../../platform/navigators';
import {Text} from '../../controls/texts/Text';
import {SkeletonWrapper} from '../pages/SkeletonWrapper';
import {type LoaderContextValue, LoaderProvider, useLoader} from './LoaderProvider';
import {useSpinDuring} from './useSpinDuring';

let loader: LoaderContextValue;
const Reader = () => {
  loader = useLoader();
  return null;
};

let answer = () => {};
const Order = () => {
  const spinDuring = useSpinDuring();
  const order = () => spinDuring(new Promise<void>(resolve => (answer = resolve)));
  return <Text text="Order" onPress={order} />;
};
const Stack = createStackNavigator<Record<string, undefined>>();

const isCovered = () => document.querySelector('dialog') !== null;
const isSpinning = () => screen.queryByTestId('loader-modal') !== null;
/** A window fades, and leaves before the next one opens. */
const pass = () => {
  for (const {firstElementChild} of document.body.children)
    if (firstElementChild) fireEvent.animationEnd(firstElementChild);
  act(() => jest.advanceTimersByTime(1000));
};
const call = (change: () => void) => {
  act(change);
  pass();
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  cleanup();
  pass();
});

test('spinner and cover are presented apart, and one call ends both', () => {
  render(<Reader />, {wrapper: LoaderProvider});
  const first = loader;
  call(() => loader.presentLoader());
  call(() => loader.presentLoader());
  expect([isSpinning(), isCovered()]).toEqual([true, false]);
  call(() => loader.presentLoader(true));
  expect([isSpinning(), isCovered()]).toEqual([true, true]);
  call(() => loader.dismissLoader());
  expect([isSpinning(), isCovered()]).toEqual([false, false]);
  expect(loader).toBe(first);
});

test('between two requests in a row the screen stays out of reach', () => {
  render(<Reader />, {wrapper: LoaderProvider});
  call(() => loader.presentLoader());
  act(() => loader.dismissLoader());
  act(() => loader.presentLoader());
  expect([isSpinning(), isCovered()]).toEqual([false, true]);
  pass();
  expect([isSpinning(), isCovered()]).toEqual([true, false]);
});

test('after the back button the spinner stays away until it was dismissed', () => {
  render(<Reader />, {wrapper: LoaderProvider});
  call(() => loader.presentLoader());
  fireEvent.keyUp(document, {key: 'Escape'});
  pass();
  call(() => loader.presentLoader());
  expect(isSpinning()).toBe(false);
  call(() => loader.dismissLoader());
  call(() => loader.presentLoader());
  expect(isSpinning()).toBe(true);
});

test('an order keeps the spinner until it is through, unless somebody is called away from its page', async () => {
  const navigation = createNavigationContainerRef<Record<string, undefined>>();
  render(
    <LoaderProvider>
      <Reader />
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="order" component={Order} />
          <Stack.Screen name="link" component={Reader} />
        </Stack.Navigator>
      </NavigationContainer>
    </LoaderProvider>,
  );
  call(() => loader.presentLoader());
  fireEvent.keyUp(document, {key: 'Escape'});
  call(() => fireEvent.click(screen.getByText('Order')));
  call(() => loader.dismissLoader());
  fireEvent.keyUp(document, {key: 'Escape'});
  pass();
  expect(isSpinning()).toBe(true);
  call(() => navigation.navigate('link'));
  expect(isSpinning()).toBe(false);
  call(() => navigation.goBack());
  expect(isSpinning()).toBe(true);
  await act(async () => answer());
  pass();
  expect(isSpinning()).toBe(false);
});

test('a tab covers the app while it fetches tokens, and ends what others presented when it does not', () => {
  const draw = (isLoading: boolean, shouldCoverFullScreen: boolean) => (
    <LoaderProvider>
      <Reader />
      <SkeletonWrapper
        routeName={BOTTOM_TAB_PATHS.MORE}
        isLoading={isLoading}
        shouldCoverFullScreen={shouldCoverFullScreen}
      >
        <Text text="Log out" />
      </SkeletonWrapper>
    </LoaderProvider>
  );
  const {rerender} = render(draw(true, true));
  // The page is there from the first moment, or it would never load.
  const page = screen.getByText('Log out');
  expect(isCovered()).toBe(true);
  expect(page.closest('[inert]')).not.toBeNull();
  rerender(draw(true, false));
  expect(isCovered()).toBe(false);
  call(() => loader.presentLoader());
  rerender(draw(true, false));
  expect(isSpinning()).toBe(true);
  rerender(draw(false, false));
  pass();
  expect(isSpinning()).toBe(false);
  expect(page.closest('[inert]')).toBeNull();
});
