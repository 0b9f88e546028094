import {createStorage} from '../../core/persistence/Storage';
import {setLocale} from '../../core/store/localizationSlice';
import {openKeyValueStore} from '../../platform/keyValueStore';
import {createRepositories} from './createRepositories';
import {createStore} from './store';

const start = () =>
  createStore(
    createRepositories(),
    createStorage(() => openKeyValueStore({id: 'test'})),
  );

test('the first state after a restart has what the last run stored', () => {
  const locale = {languageTag: 'nl-BE', languageCode: 'nl', countryCode: 'BE', isRTL: false};
  start().dispatch(setLocale(locale));
  expect(start().getState().localization.locale).toEqual({
    data: locale,
    isLocaleSet: true,
    isLocalStorageChecked: true,
  });
});
