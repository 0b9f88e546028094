import {fireEvent, render, screen} from '@testing-library/react';
import {TypographyPresetsEnum} from '../../theme/typography';
import {HTML} from './HTML';

const draw = (html: string, isPrevented = false) => {
  const calls: unknown[] = [];
  render(
    <HTML
      html={html}
      preset={TypographyPresetsEnum.BodyMRegular}
      navigation={{dispatch: ({payload}) => calls.push(payload)}}
      onLinkPressed={url => calls.push(url)}
      preventLinkPress={isPrevented}
    />,
  );
  return calls;
};

const url = 'https://site.example/a?b=1&c';
const opened = expect.objectContaining({name: 'web-view', params: {url, title: ''}});

test.each([
  {name: 'opens in the app’s browser', isPrevented: false, heard: [url, opened]},
  {name: 'is only told of', isPrevented: true, heard: [url]},
])('a link $name', ({isPrevented, heard}) => {
  const calls = draw(
    '<p>Read our <a href="https://site.example/a?b=1&amp;c">conditions</a></p>',
    isPrevented,
  );
  fireEvent.keyDown(screen.getByRole('link', {name: 'conditions'}), {key: 'Enter'});
  expect(calls).toEqual(heard);
});

test('bold words have the bold face', () => {
  draw('<p>One <strong>bag</strong></p>');
  expect(getComputedStyle(screen.getByText('bag')).fontFamily).toBe('Sohne-Halbfett');
});
