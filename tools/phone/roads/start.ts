import {PASSWORD} from '../../../e2e/travellers';
import type {Traveller} from '../traveller';

const logIn = async ({site, see}: Traveller) => {
  await site.fill('E-mail address', 'sanne.devries@example.com');
  await site.fill('Password', PASSWORD);
  await site.press('Log in');
  await see(/^Hi /);
};

/** The first start, up to the home page of a customer. */
export const enter = async (traveller: Traveller) => {
  const {press} = traveller;
  await press('Customise');
  await press('Accept all');
  for (const page of ['welcome', 'location', 'push-notification'])
    await press(`onboarding-primary-button-${page}`);
  await press('Log in or register');
  await logIn(traveller);
};

/** Who has logged in finds everything as it was. */
export const comeBackLater = async ({restart, see}: Traveller) => {
  restart();
  await see(/^Hi /);
};

/** The airline knows the customer no more. */
export const enterAgain = async (traveller: Traveller) => {
  const {world, press, see} = traveller;
  world.nextAnswers = [
    {path: '/backend/', tokenKind: 'login', status: 401},
    {path: '/identity/token', status: 400},
  ];
  await press('My trips');
  await see('You’ve been logged out');
  world.nextAnswers = [];
  await press('Log in');
  await logIn(traveller);
};

/** All that can stand between a later start and the home page. */
export const startAgain = async ({world, restart, connect, press, see}: Traveller) => {
  connect(false);
  restart();
  await see('Your connection is lost');
  world.remoteConfig.maintenance_mode = true;
  connect(true);
  await see('We’ll be right back');
  world.remoteConfig.maintenance_mode = false;
  world.updateAction = 'OptionalUpdate';
  restart();
  await press('Not now');
  await press('Continue as a guest');
  await see('Home');
};
