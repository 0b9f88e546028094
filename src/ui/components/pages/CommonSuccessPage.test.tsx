/*
 * Opens the success page in a small navigator and checks how it deals with the phone's back
 * button, with and without a handler of its own. The platform module is mocked, so a press is
 * simulated by calling the handler that was registered last.
 */
import {configureStore} from '@reduxjs/toolkit';
import {act, screen} from '@testing-library/react';
import {drawScreens} from '../../../../tools/jest/drawScreens';
import type {CommonSuccessPageParams} from '../../../core/navigation/RootParamList';
import localization from '../../../core/store/localizationSlice';
import {onBackButton} from '../../../platform/backButton';
import CommonSuccessPage from './CommonSuccessPage';

// The mock returns an empty function in the place of the unsubscriber, so that cleaning up an
// effect does not fail.
jest.mock('../../../platform/backButton', () => ({onBackButton: jest.fn(() => () => {})}));

/**
 * The content part of the state is fixed and holds just the back label.
 */
const store = configureStore({
  reducer: {localization, kontentAI: () => ({generalLabels: {data: {accessibility: {back: 'Back'}}}})},
});

const open = (params?: CommonSuccessPageParams) => {
  const {navigation, getScreen} = drawScreens(store, {'common-success': CommonSuccessPage});
  act(() => navigation.navigate('common-success', params));
  return {navigation, getScreen};
};

/**
 * If nothing was registered, the optional chain skips the call as well, and a press does nothing
 * instead of throwing.
 */
const pressBack = () => act(() => jest.mocked(onBackButton).mock.lastCall?.[0]());

test('without a way back of its own the page has no back button, and the phone’s leads back one screen', () => {
  // The secondary config is an empty object, without a label, and draws no button. "On" being the
  // only button also proves that there is no back button.
  const {getScreen} = open({header: 'Done', primaryButtonConfig: {label: 'On'}, secondaryButtonConfig: {}});
  expect(screen.getByRole('heading', {name: 'Done'})).toBeTruthy();
  expect(screen.getAllByRole('button').map(({textContent}) => textContent?.trim())).toEqual(['On']);
  pressBack();
  expect(getScreen()).toBe('home');
});

test('a way back of its own is taken once for each press, and the view is told of once', () => {
  const customOnGoBack = jest.fn();
  const onScreenView = jest.fn();
  const {navigation, getScreen} = open({customOnGoBack, onScreenView});
  pressBack();
  pressBack();
  // The custom handler does not navigate, so the page stays open and the second press reaches it
  // again.
  expect(customOnGoBack).toHaveBeenCalledTimes(2);
  act(() => navigation.navigate('web-view'));
  // What covers it has a way back of its own.
  pressBack();
  expect(customOnGoBack).toHaveBeenCalledTimes(2);
  act(() => navigation.goBack());
  expect(getScreen()).toBe('common-success');
  // Coming back from the web view is not a new view: the count is still 1.
  expect(onScreenView).toHaveBeenCalledTimes(1);
});
