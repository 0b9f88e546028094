import {render} from '@testing-library/react';
import {View} from 'react-native';
import {NoticePage} from './NoticePage';

jest.mock('../../core/navigation/useAndroidBackButton', () => ({useAndroidBackButton: () => false}));

test('draws no text of its own before its buttons have their words', () => {
  const log = jest.spyOn(console, 'error').mockImplementation(() => {});
  const label: string = '';
  render(
    <NoticePage
      texts={{data: undefined, isLoading: false, isMissing: false}}
      picture={null}
      title="Welcome"
      description="Book and check in"
      buttons={label && <View />}
    />,
  );
  expect(log).not.toHaveBeenCalled();
});
