import {expect, test} from './test';
import {startAsMember} from './travellers';

test('an answer that a screen cannot draw costs that screen, and not the app', async ({page, sandbox}) => {
  Object.assign(sandbox.world.people[0] ?? {}, {phoneNumber: {country: 31, number: 612345678}});
  await startAsMember(page, sandbox);
  await page.goto('/');
  await page.getByRole('tab', {name: 'More', exact: true}).click();
  const openProfile = page.getByRole('button', {name: 'View your profile'});
  await openProfile.click();
  await expect(page.getByRole('button', {name: 'Try again'})).toBeVisible();
  await page.getByRole('button', {name: 'Back'}).click();
  await expect(openProfile).toBeVisible();
  await page.getByRole('tab', {name: 'Home', exact: true}).click();
  await expect(page.getByTestId('upcoming-flight')).toBeVisible();
});
