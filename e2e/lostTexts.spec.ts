/*
 * Lets the sandbox refuse texts and checks what the app can still say. The search is tried in
 * three languages, first with the connection lost and restored, then by leaving its tab and
 * returning, and both times it must recover without the retry button. The last test takes away
 * three shared sets of words and searches the pages for barriers. Refusals are queued before a
 * page loads, since texts that have already arrived would hide them.
 */
import type {Page} from '@playwright/test';
import type {Sandbox} from '../sandbox/server';
import {findBarriers} from './accessibility';
import {expect, test} from './test';
import {connect, pressTrip, startAsGuest, startAsMember} from './travellers';

const openTab = (page: Page, name: string) => page.getByRole('tab', {name, exact: true}).click();

/**
 * Has no count, and the search test relies on the refusal lasting through a retry, so it empties
 * the queue itself when texts may come again.
 */
const refuseTexts = ({world}: Sandbox) => world.nextAnswers.push({path: '/cms/', status: 500});

for (const {language, tabs, failure, lost, retry, search} of [
  {
    language: 'en-EU',
    tabs: ['Search', 'More'],
    failure: 'This page didn’t load',
    lost: 'Your connection is lost',
    retry: 'Try again',
    search: 'Search flights',
  },
  {
    language: 'nl-NL',
    tabs: ['Zoeken', 'Meer'],
    failure: 'We konden deze pagina niet laden',
    lost: 'Je hebt geen verbinding',
    retry: 'Opnieuw proberen',
    search: 'Vluchten zoeken',
  },
  {
    language: 'fr-FR',
    tabs: ['Recherche', 'Plus'],
    failure: 'Impossible de charger cette page',
    lost: 'Vous n’avez plus de connexion',
    retry: 'Réessayer',
    search: 'Rechercher des vols',
  },
])
  test(`the search says in ${language} that its texts are lost, and gets them back by itself`, async ({
    page,
    sandbox,
  }) => {
    // The tabs are typed as a list of any length, so the empty defaults keep both names strings.
    const [searchTab = '', otherTab = ''] = tabs;
    const {world} = sandbox;
    // Other tabs may say the same, out of sight.
    const says = (text: string) =>
      expect(page.locator('#root').getByText(text).filter({visible: true})).toBeVisible();
    const searchButton = page.getByRole('button', {name: search, exact: true});
    refuseTexts(sandbox);
    await startAsGuest(page, language);
    await page.goto('/');
    await openTab(page, searchTab);
    await says(failure);
    // Home has the same button, and may only just be leaving.
    await expect(() => page.getByRole('button', {name: retry}).click({timeout: 1000})).toPass();
    // The refusal still stands, so pressing the button must end in the same message and not in an
    // empty page.
    await says(failure);

    await connect(page, sandbox, false);
    await says(lost);
    // Emptied while still offline: if the connection came first, the app's new attempt could meet
    // the 500 again. Setting the length clears the same array that the sandbox holds.
    world.nextAnswers.length = 0;
    await connect(page, sandbox, true);
    await expect(searchButton).toBeVisible();

    refuseTexts(sandbox);
    // The second way back: after a fresh start with refused texts, it is enough to open another
    // tab and return. Nobody presses the retry button.
    await page.reload();
    await openTab(page, searchTab);
    await says(failure);
    await openTab(page, otherTab);
    world.nextAnswers.length = 0;
    await openTab(page, searchTab);
    await expect(searchButton).toBeVisible();
  });

test('while the words are missing that many pages share, no button goes without a name', async ({
  page,
  sandbox,
}) => {
  // Three refusals by item, not all of '/cms/', so the pages still open and just lack the words
  // they share.
  for (const item of ['mobile_disruption_banners', 'change_flight_labels', 'booking_lounge_access'])
    sandbox.world.nextAnswers.push({path: `/items/${item}`, status: 500});
  // What is still opening is too pale to read.
  await page.emulateMedia({reducedMotion: 'reduce'});
  await startAsMember(page, sandbox);
  await page.goto('/');
  await openTab(page, 'My trips');
  await expect(page.getByRole('button', {name: 'Close message'})).toBeVisible();
  await pressTrip(page, 'Lisbon');
  await expect(page.getByText('Extras for your flight')).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);
  await page.getByRole('button', {name: 'Check in', exact: true}).click();
  // The name is made of the product and the action, which shows that the button still has both
  // before the barriers are looked for.
  await expect(page.getByRole('button', {name: 'Hold luggage, Add'})).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);
});
