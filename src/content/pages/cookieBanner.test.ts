import {cookieBanner} from './cookieBanner';

test('a kind of cookies has the points that were written, in their order', () => {
  const modify = {system: {id: '', codename: 'modify', name: ''}, elements: {text: {value: 'Change'}}};
  const {cookieTypes} = cookieBanner.read({
    system: {id: '', codename: 'cookie_banner', name: ''},
    elements: {
      cookie_banner_other_modify: {linkedItems: [modify]},
      cookie_banner_marketing_point5: {value: 'five'},
      cookie_banner_marketing_point4: {value: '  '},
      cookie_banner_marketing_point3: {value: ' three '},
      cookie_banner_marketing_point2: {value: ''},
      cookie_banner_marketing_point1: {value: 'one'},
    },
  });
  expect(cookieTypes.marketingCookie.values).toEqual(['one', 'three', 'five']);
  expect(cookieTypes.statisticCookie.values).toEqual([]);
});
