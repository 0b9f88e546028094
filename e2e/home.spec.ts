import type {Page} from '@playwright/test';
import {addDays} from 'date-fns/addDays';
import {expect, test} from './test';
import {startAsGuest, startAsMember} from './travellers';

const openTab = (page: Page, name: string) => page.getByRole('tab', {name, exact: true}).click();
const button = (page: Page, name: string) => page.getByRole('button', {name, exact: true});

/** As the traveller does who answers what the app asks about its use. */
const decide = (page: Page) =>
  page.evaluate(() => new BroadcastChannel('sandbox').postMessage({consents: []}));

// Midnight in UTC is still the day before in the one, and the middle of the day in the other.
for (const timezoneId of ['Pacific/Honolulu', 'Pacific/Auckland']) {
  test.describe(timezoneId, () => {
    test.use({timezoneId});

    test('what was searched for comes back on the next start, on the same day', async ({page}) => {
      const date = addDays(new Date(), 40);
      const [year, month, day] = date.toISOString().slice(0, 10).split('-') as [string, string, string];
      const shown = date.toLocaleDateString('en-GB', {day: '2-digit', month: 'short', timeZone: 'UTC'});
      await startAsGuest(page);
      await page.goto(
        `/en-eu/book-a-flight/flights/search/?${new URLSearchParams({ds: 'AMS', as: 'PRG', oy: year, om: month, od: day})}`,
      );
      const shop = page.locator('iframe');
      await shop.waitFor();
      await page.goBack();
      await button(page, 'Search flights').click();
      await shop.waitFor();
      await page.goBack();
      await expect(button(page, 'Search again, Amsterdam – Prague')).toBeVisible();

      await page.goto('/');
      await decide(page);
      const [recommended] = [page.getByTestId('recommended-flight-container').first()];
      await expect(recommended).toContainText(shown);
      await expect(recommended).toContainText('Prague');
      await expect(recommended.getByRole('img', {name: 'Passengers, 1'})).toHaveText('1');
      await openTab(page, 'Search');
      await expect(page.getByTestId('recently-searched-flight-container')).toContainText(shown);
      await button(page, 'Search again, Amsterdam – Prague').click();
      await shop.waitFor();
      await expect(shop).toBeVisible();
      await expect.poll(() => page.frames()[1]?.url()).toContain(`&od=${day}&om=${month}&oy=${year}&ap=1`);
    });
  });
}

for (const [bookingOnHome, flight] of [
  ['none', 'no flight'],
  ['MD5X8Q', 'a flight'],
] as const)
  test(`with ${flight} ahead, nothing on home moves when its parts come late`, async ({page, sandbox}) => {
    sandbox.world.bookingOnHome = bookingOnHome;
    sandbox.world.nextAnswers.push(
      {path: '/cms/pictures/', delay: 1500},
      {path: '/communication-fares', delay: 500},
      {path: '/next-best-action/', delay: 1000},
      {path: '/items/recommendation_', delay: 1000},
    );
    await startAsMember(page, sandbox);
    await page.goto('/');
    await expect(page.getByText('Hi Sanne')).toBeVisible();
    const offer = button(page, 'Rent a car. Pick it up when you land');
    const before = await offer.boundingBox();
    await expect(page.getByText('from ').first()).toBeAttached();
    await page.waitForLoadState('networkidle');
    expect(await offer.boundingBox()).toEqual(before);
  });

for (const [language, name] of [
  ['nl-NL', 'Boardingpass bekijken'],
  ['en-EU', 'View boarding pass'],
  ['fr-FR', 'Carte d’embarquement'],
] as const)
  test(`below the news, the smallest phone still shows "${name}"`, async ({page, sandbox}) => {
    await page.setViewportSize({width: 320, height: 568});
    sandbox.world.bookingOnHome = 'MD5X8Q';
    await startAsMember(page, sandbox, language);
    await page.goto('/');
    await expect(page.getByTestId('alert').first()).toBeVisible();
    await expect(page.getByRole('button', {name})).toBeInViewport({ratio: 1});
  });
