import {issueToken} from '../sandbox/tokens';
import {expect, test} from './test';

test('the control page breaks one call alone, and lets a booking that is open for changes expire', async ({
  page,
  request,
  sandbox: {world},
}) => {
  const headers = {authorization: `Bearer ${issueToken(world, 'booking', 'RT7M4K')}`};
  const sessions = '/backend/shopping/v2/sessions';
  const opened = await request.post(`${sessions}?include=flights`, {
    headers,
    data: {bookingReference: 'RT7M4K'},
  });
  const {sessionId} = (await opened.json()).data;
  const address = `${sessions}/${sessionId}`;
  const take = async () =>
    (await request.delete(`${address}/products/CLUG?include=products`, {headers})).status();
  const read = async () => (await request.get(`${address}?include=flights`, {headers})).status();

  await page.goto('/sandbox');
  await page.getByLabel('The next').selectOption('Close it');
  await page.getByLabel('What it does').selectOption('fails (500)');
  await page.getByRole('button', {name: 'Break it'}).click();
  await expect(page.getByRole('cell', {name: 'Close it'})).toBeVisible();
  expect([await take(), await read()]).toEqual([200, 200]);
  expect((await request.delete(address, {headers})).status()).toBe(500);

  expect(await read()).toBe(200);
  await page.getByRole('button', {name: 'Expire RT7M4K'}).click();
  await expect(page.getByRole('button', {name: 'Expire RT7M4K'})).toBeHidden();
  expect(await read()).toBe(404);
});
