/*
 * Renders the banner templates to a DOM and checks two promises: errors are announced to screen
 * readers while information is not, and a button appears only with both a label and a handler. The
 * handlers write into one shared list, which shows which buttons were drawn and what each of them
 * does.
 */
import {fireEvent, render, screen} from '@testing-library/react';
import {StateBannerTemplates} from './StateBannerTemplates';

const {Information, PrimaryError, SecondaryError} = StateBannerTemplates;
/**
 * The hyphen in the title is there on purpose: the last check of the table test looks for its
 * non-breaking form.
 */
const texts = {
  title: 'Faro-Algarve',
  desc: 'Sign in',
  firstButtonLabel: 'First',
  secondButtonLabel: 'Second',
};
/**
 * Shared by all cases, so it has to be emptied before the clicks of each.
 */
const presses: string[] = [];
const first = {onPressFirstButton: () => presses.push('first')};
const second = {onPressSecondButton: () => presses.push('second')};

test('a failure is told to whoever does not see it, and an invitation is not', () => {
  render(
    <>
      <Information title="Log in" />
      <PrimaryError title="Your trips didn’t load" />
      <SecondaryError title="Your booking didn’t load" />
    </>,
  );
  // Collects the paragraphs inside live regions, in document order. "Log in" is missing from the
  // expected list because the information banner announces nothing.
  const heard = Array.from(document.querySelectorAll('[aria-live] p'), ({textContent}) => textContent);
  expect(heard).toEqual(['Your trips didn’t load', 'Your booking didn’t load']);
});

// `pressed` serves twice: as the expected order of handler calls and as the expected labels in
// lower case. For SecondaryError both handlers are passed, yet just "second" is expected.
test.each([
  {
    name: 'with both handlers',
    banner: <Information {...texts} {...first} {...second} />,
    pressed: ['first', 'second'],
  },
  {name: 'without the second handler', banner: <PrimaryError {...texts} {...first} />, pressed: ['first']},
  {
    name: 'without the first label',
    banner: <PrimaryError {...texts} firstButtonLabel="" {...first} {...second} />,
    pressed: ['second'],
  },
  {
    name: 'with room for one',
    banner: <SecondaryError {...texts} {...first} {...second} />,
    pressed: ['second'],
  },
])('a banner $name shows only buttons that do something', ({banner, pressed}) => {
  render(banner);
  // Emptied in place, because the handlers hold on to this very array.
  presses.length = 0;
  const buttons = screen.getAllByRole('button');
  for (const button of buttons) fireEvent.click(button);
  expect(presses).toEqual(pressed);
  // Ties label to handler: "First" becomes "first", the word its handler pushes, so swapped labels
  // would fail here even if the calls came in the right order.
  expect(buttons.map(({textContent}) => textContent?.trim().toLowerCase())).toEqual(pressed);
  expect(screen.getByText('Faro\u2011Algarve')).toBeTruthy();
});
