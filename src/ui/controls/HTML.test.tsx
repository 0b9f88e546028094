/*
 * Draws HTML with real markup and checks what a link press leads to and what survives of scripts
 * and broken tags. RichText is loaded beforehand, so that the first test does not spend its
 * waiting time on the import.
 */
import {fireEvent, render, screen} from '@testing-library/react';
import {TypographyPresetsEnum} from '../theme/typography';
import {HTML} from './HTML';

// It takes its time when it is read first.
beforeAll(() => import('./RichText'));

/**
 * Callback and navigation push to the same list, so a test sees their order as well as their
 * number.
 */
const draw = async (html: string, isPrevented = false) => {
  const calls: unknown[] = [];
  const {container} = render(
    <HTML
      html={`<p>Read <em>this</em></p>${html}`}
      preset={TypographyPresetsEnum.BodyMRegular}
      navigation={{dispatch: ({payload}) => calls.push(payload)}}
      onLinkPressed={url => calls.push(url)}
      preventLinkPress={isPrevented}
    />,
  );
  // Matches an element whose whole text is "this", which the emphasised word gets once the markup
  // is drawn.
  await screen.findByText('this');
  return {calls, container};
};

/**
 * The link is written with &amp;amp; and must arrive here as a plain &amp;.
 */
const opened = expect.objectContaining({
  name: 'web-view',
  params: {url: 'https://site.example/a?b=1&c', title: ''},
});

test.each([
  {
    name: 'opens in the app’s browser',
    href: 'https://site.example/a?b=1&amp;c',
    heard: [expect.any(String), opened],
  },
  {
    name: 'is only told of',
    href: 'https://site.example/',
    isPrevented: true,
    heard: ['https://site.example/'],
  },
  {name: 'does nothing as a script', href: 'javascript:alert(1)', heard: []},
  {name: 'does nothing for another app', href: 'korbelundapp://auth.code/?code=1', heard: []},
])('a link $name', async ({href, isPrevented, heard}) => {
  // The link is opened by the Enter key, so it must be reachable by role and name and answer to
  // the keyboard.
  const {calls} = await draw(`<p><a href="${href}">Conditions</a></p>`, isPrevented);
  fireEvent.keyDown(screen.getByRole('link', {name: 'Conditions'}), {key: 'Enter'});
  expect(calls).toEqual(heard);
});

test('scripts, handlers and broken tags leave nothing but text', async () => {
  const {container} = await draw(
    '<script>window.isHurt = true</script><p onclick="alert(1)">On foot</p>' +
      '<img src=x onerror="alert(1)"><style>p{}</style><b>Unclosed <a href="',
  );
  // The text runs together because textContent puts no space between blocks; the contents of
  // script and style must be missing from it.
  expect(container.innerHTML).not.toMatch(/<script|<style|onerror|onclick/);
  expect(container.textContent).toBe('Read thisOn footUnclosed');
});
