import {CommonActions} from '@react-navigation/native';
import {configureStore} from '@reduxjs/toolkit';
import {act} from '@testing-library/react';
import type {ComponentType} from 'react';
import {getLocaleOfTag} from '../../src/common/localeTags';
import type {RootParamList} from '../../src/core/navigation/RootParamList';
import {drawScreens} from './drawScreens';

/** Opens a screen over the tabs, for somebody who speaks a language. */
export const openScreen = <Name extends 'date-selector' | 'calendar-item'>(
  name: Name,
  // biome-ignore lint/suspicious/noExplicitAny: a navigator hands on what its screens take.
  component: ComponentType<any>,
  params: RootParamList[Name],
  languageTag: string,
) => {
  const store = configureStore({
    reducer: {localization: () => ({locale: {data: getLocaleOfTag(languageTag)}}), checkIn: () => ({})},
  });
  const {navigation, getScreen} = drawScreens(store, {[name]: component});
  act(() => navigation.dispatch(CommonActions.navigate(name, params)));
  return {getScreen};
};
