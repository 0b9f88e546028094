import {expect, test} from './test';

const desk = {width: 1280, height: 800};
test.use({viewport: desk, screen: desk, isMobile: false});

test('a wide window shows the app on a phone, with the web pages of the airline in it', async ({page}) => {
  const attached = page.waitForEvent('frameattached');
  await page.goto('/');
  const phone = await attached;
  await expect(page.getByRole('link', {name: 'More people, bookings and switches'})).toBeVisible();
  await phone.getByRole('link', {name: 'cookie policy'}).click();
  const site = phone.frameLocator('iframe');
  await expect(site.getByRole('heading', {name: 'Cookie policy'})).toBeVisible();
  // Started anew, it is still the app that the phone shows.
  await phone.evaluate(() => location.reload());
  await expect(phone.getByRole('button', {name: 'Accept all'})).toBeVisible();
});
