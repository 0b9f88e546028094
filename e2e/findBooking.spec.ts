import {findBarriers} from './accessibility';
import {expect, test} from './test';
import {findBooking, goBack, lookUp, nameDay, startAsGuest, startWithBooking} from './travellers';

test('a guest finds a booking with the keyboard alone, and has it in My trips afterwards', async ({
  page,
  sandbox,
}) => {
  const [flight] = findBooking(sandbox, 'OW2T9P').flights;
  await page.setViewportSize({width: 320, height: 568});
  await startAsGuest(page);
  await page.goto('/');
  await page.getByRole('tab', {name: 'My trips', exact: true}).click();
  await page.getByText('All your trips in one place').waitFor();
  await page.getByTestId('my-trips-add-icon').press('Enter');
  // A new screen takes the focus, and with it a key that is meant for another button.
  await expect(page.getByRole('button', {name: 'Back'})).toBeFocused();

  const reference = page.getByRole('textbox', {name: 'Booking reference'});
  await page.getByRole('button', {name: 'Continue'}).press('Enter');
  await expect(page.getByLabel('Enter a valid booking reference')).toBeFocused();
  expect(await findBarriers(page)).toEqual([]);

  await reference.focus();
  await page.keyboard.type('ot9p');
  for (const key of ['Home', 'ArrowRight', 'w', '2']) await page.keyboard.press(key);
  await page.keyboard.press('Enter');
  await page.keyboard.type('jansen');
  await expect(reference).toHaveValue('OW2T9P');
  await expect(page.getByRole('textbox', {name: 'Last name'})).toHaveValue('jansen');
  // What an open keyboard leaves of a small screen.
  await page.setViewportSize({width: 320, height: 300});
  await expect(page.getByRole('textbox', {name: 'Last name'})).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(page.getByRole('button', {name: 'Departure date'})).toBeInViewport({ratio: 1});
  await page.setViewportSize({width: 320, height: 568});
  await page.keyboard.press('Enter');
  await expect(page.getByRole('heading', {name: 'Departure date'})).toBeFocused();
  const complaint = page.getByText('Choose a departure date');
  await expect(complaint).toBeVisible();
  await page.getByRole('button', {name: nameDay(flight?.scheduledTimeDeparture ?? '')}).press('Enter');
  await expect(page.getByRole('button', {name: 'Departure date'})).toBeFocused();
  await expect(complaint).toBeHidden();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');

  await expect(page.getByTestId('trip-card')).toContainText('Lisbon');
  expect(await findBarriers(page)).toEqual([]);
  await page.goBack();
  await expect(reference).toHaveValue('OW2T9P');
  await page.goBack();
  await expect(page.getByText('The booking you last looked up')).toBeVisible();
  await expect(page.getByTestId('trip-card')).toContainText('Lisbon');
});

test('a typo costs a guest nothing, and a booking that is boarding is found on the check-in tab', async ({
  page,
  sandbox,
}) => {
  const boarding = findBooking(sandbox, 'MD5X8Q');
  const pass = page.getByRole('button', {name: 'View boarding pass'});
  await startWithBooking(page, sandbox, 'OW2T9P');
  await page.goto('/');
  await page.getByRole('tab', {name: 'Check-in', exact: true}).click();
  await page.getByTestId('check-in-header-plus-button').click();
  await lookUp(page, {...boarding, flights: boarding.flights.slice(1), reference: 'MD5X8O'});
  await page.getByRole('button', {name: 'OK'}).click();
  // The form had made way for the search, and its button with it. Both are there again.
  await expect(page.getByRole('button', {name: 'Continue'})).toBeFocused();
  await goBack(page);
  await expect(page.getByText('Lisbon')).toBeVisible();

  await page.getByTestId('check-in-header-plus-button').click();
  await lookUp(page, {...boarding, flights: boarding.flights.slice(1)});
  await expect(pass).toBeVisible();
  await expect(page.getByText('Nice')).toBeVisible();
  await expect(page.getByText('Lisbon')).toBeHidden();
});
