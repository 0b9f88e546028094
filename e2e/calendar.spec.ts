import type {Page} from '@playwright/test';
import {expect, test} from './test';
import {startAsGuest} from './travellers';

/** A day of the next month, as a screen reader says it. */
const nextMonth = (dayOfMonth: number) => {
  const now = new Date();
  return new Intl.DateTimeFormat('nl', {dateStyle: 'full'}).format(
    new Date(now.getFullYear(), now.getMonth() + 1, dayOfMonth),
  );
};

const openCalendar = async (page: Page) => {
  await page.getByTestId('booking-entry-departure-date-button').click();
  await expect(page.getByRole('grid').first()).toBeVisible();
};

// The first days and the last ones to begin.
for (const timezoneId of ['Pacific/Kiritimati', 'Pacific/Pago_Pago'])
  test.describe(timezoneId, () => {
    test.use({timezoneId, locale: 'nl-NL'});

    test('the days that are chosen are those that the search has', async ({page}) => {
      const [departure, returning] = [nextMonth(10), nextMonth(18)];
      await startAsGuest(page, 'nl-NL');
      await page.goto('/');
      await page.getByRole('tab').nth(1).click();
      await openCalendar(page);
      await page.getByRole('button', {name: departure}).click();
      await page.getByRole('button', {name: returning}).click();
      await page.getByTestId('date-selector-save-button').click();

      await expect(page.getByTestId('booking-entry-departure-date-button')).toHaveText(/\D10 /);
      await expect(page.getByTestId('booking-entry-return-date-button')).toHaveText(/\D18 /);
      await expect(page.getByTestId('booking-entry-departure-date-button')).toBeFocused();
      await openCalendar(page);
      const chosen = page.getByRole('grid').getByRole('button', {pressed: true});
      await expect(chosen).toHaveCount(2);
      await expect(chosen.first()).toHaveAccessibleName(departure);
      await expect(chosen.last()).toBeInViewport();
    });
  });

test('keys move through the days, and only the months around are drawn', async ({page}) => {
  await page.clock.install({time: new Date('2027-01-30T12:00:00')});
  await page.goto('/gallery');
  await page.getByRole('button', {name: 'Calendars'}).click();
  const months = page.getByTestId('calender-item-calendarContainer').getByRole('grid');
  await months.first().waitFor();
  // Until the title has had the focus, which it asks for twice.
  await page.clock.runFor(500);
  await months.first().locator('[tabindex="0"]').focus();
  const expectAt = (name: string) => expect(page.locator(':focus')).toHaveAccessibleName(name);
  for (const [key, name] of [
    ['ArrowLeft', 'samedi 30 janvier 2027'],
    ['ArrowRight', 'dimanche 31 janvier 2027'],
    ['PageDown', 'dimanche 28 février 2027'],
    ['ArrowDown', 'dimanche 7 mars 2027'],
    ['Home', 'lundi 1 mars 2027'],
    ['ArrowUp', 'lundi 22 février 2027'],
    ['End', 'dimanche 28 février 2027'],
  ] as const) {
    await page.keyboard.press(key);
    await expectAt(name);
  }
  for (let month = 0; month < 18; month++) await page.keyboard.press('PageDown');
  await expectAt('vendredi 30 juin 2028');
  await expect(page.locator(':focus')).toBeInViewport();
  expect(await months.count()).toBeLessThan(6);
});
