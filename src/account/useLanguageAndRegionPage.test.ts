import {renderHook} from '@testing-library/react';
import {useLanguageAndRegionPage} from './useLanguageAndRegionPage';

test.each([
  {name: 'English (United Kingdom)', label: 'United Kingdom', subLabel: 'English'},
  {name: '(Isles) English', label: 'Isles', subLabel: 'English'},
  {name: 'English (Isles (all))', label: 'Isles (all)', subLabel: 'English'},
  {name: 'English', label: 'English', subLabel: 'UK'},
])('a language that the editors call "$name"', ({name, ...names}) => {
  const supported = [{localeLanguageTag: 'en-UK', codename: 'en-uk', name}];
  const {createLanguagesAndRegions} = renderHook(useLanguageAndRegionPage).result.current;
  expect(createLanguagesAndRegions(['en-UK'], supported)).toEqual([
    {leadingFlag: {name: 'unitedKingdom'}, option: {value: 'en-UK', ...names}},
  ]);
});
