import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native';

import {act, fireEvent, render, screen} from '@testing-library/react';
import {Provider} from 'react-redux';
import {playSandbox} from '../../../../tools/jest/playSandbox';
import {reportEventsTo} from '../../../analytics/useAnalyticsEvents';
import {getLocaleOfTag} from '../../../common/localeTags';
import {
  getDisruptionBannersAccessibilityLabelsData,
  getGeneralLabelsData,
} from '../../../content/pages/generalLabels';
import type {RootParamList} from '../../../core/navigation/RootParamList';
import {setLocale} from '../../../core/store/localizationSlice';
import {createStackNavigator} from '../../../platform/navigators';
import {SpokenLanguageProvider} from '../../controls/speech/SpokenLanguage';
import {AlertTemplates} from './AlertTemplates';

type Props = Parameters<typeof AlertTemplates.Warning>[0];

const Stack = createStackNavigator();
const {store} = playSandbox();

beforeAll(async () => {
  await store.dispatch(getDisruptionBannersAccessibilityLabelsData());
  await store.dispatch(getGeneralLabelsData());
});

/** On a screen of the app. */
const draw = async (props: Props) => {
  const navigation = createNavigationContainerRef<RootParamList>();
  await act(async () => {
    render(
      <Provider store={store}>
        <SpokenLanguageProvider>
          <NavigationContainer ref={navigation}>
            <Stack.Navigator>
              <Stack.Screen name="page">{() => <AlertTemplates.Warning {...props} />}</Stack.Screen>
              <Stack.Screen name="web-view">{() => null}</Stack.Screen>
            </Stack.Navigator>
          </NavigationContainer>
        </SpokenLanguageProvider>
      </Provider>,
    );
  });
  return () => navigation.getCurrentRoute()?.params;
};

const html = {isHTML: true, text: '<p>Come <b>early</b></p>'};
const series = {
  isPaginationEnabled: true,
  currentIndex: 2,
  totalCount: 3,
};

test.each<{name: string; language?: string; props: Props; spoken: string[]}>([
  {name: 'without a title', props: html, spoken: ['Warning. Come early']},
  {name: 'in Dutch', language: 'nl-NL', props: html, spoken: ['Let op. Come early']},
  {
    name: 'of a series',
    props: {...html, ...series, title: 'Busy'},
    spoken: ['3 of 3. Warning. Busy', 'Come early', '3 of 3'],
  },
])('an alert $name is read out as told', async ({language = 'en-EU', props, spoken}) => {
  store.dispatch(setLocale(getLocaleOfTag(language)));
  await draw(props);
  for (const label of spoken) expect(screen.getByLabelText(label)).toBeTruthy();
});

test.each([
  {currentIndex: 0, totalCount: 1, counter: '1/1', disabled: ['true', 'true']},
  {currentIndex: 2, totalCount: 3, counter: '3/3', disabled: [null, 'true']},
])('the arrows at $counter', async ({counter, disabled, ...position}) => {
  const goToNext = jest.fn();
  await draw({...html, ...series, ...position, goToNext});
  expect(screen.getByText(counter)).toBeTruthy();
  const arrows = ['Previous message', 'Next message'].map(name => screen.getByRole('button', {name}));
  expect(arrows.map(arrow => arrow.getAttribute('aria-disabled'))).toEqual(disabled);
});

const url = 'https://site.example/a';
const withLink = {isHTML: true, text: `<p><a href="${url}">Conditions</a></p>`};
const reported = ['selectLinkEvent', [withLink.text, url, '']];

test.each<{name: string; props: Props; opened?: object; heard: unknown[]}>([
  {name: 'in the text', props: withLink, opened: {url, title: ''}, heard: [reported, url]},
  {name: 'that the page handles', props: {...withLink, preventLinkPress: true}, heard: [reported, url]},
  {
    name: 'below the text',
    props: {text: '', hyperlinkText: 'Conditions', hyperLinkUrl: url},
    opened: {url},
    heard: [],
  },
  {name: 'without an address', props: {text: '', hyperlinkText: 'Conditions'}, heard: []},
])('a link $name', async ({props, opened, heard}) => {
  const calls: unknown[] = [];
  reportEventsTo((name, args) => calls.push([name, args]));
  const getOpened = await draw({...props, onLinkPressed: address => calls.push(address)});
  // Among them the kind of the message would hide the link from a screen reader.
  fireEvent.click(screen.getByRole(props.isHTML ? 'link' : 'button', {name: 'Conditions'}));
  expect(getOpened()).toEqual(opened);
  expect(calls).toEqual(heard);
});
