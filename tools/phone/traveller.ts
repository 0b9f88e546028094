import type {World} from '../../sandbox/world';
import type {Device} from './device';
import type {Phone} from './phone';
import {findWindow, getVisible, isMeant, type Words, withAllIn, wordsOf} from './sight';
import {type View, WINDOW} from './views';
import {createWebPages} from './webPages';

/** In milliseconds, as all times of a phone. */
const PATIENCE = 20_000;
const MOMENT = 50;
const REACTION = 200;
/** How high it stands above the system's own bar, in points. */
const KEYBOARD = 300;

/** Somebody with a quick finger: each step comes as soon as what it needs is there. */
export const createTraveller = (world: World, device: Device, start: (restart: () => void) => Phone) => {
  const restart = () => {
    phone = start(restart);
  };
  let phone = start(restart);
  const seenScreens = new Set<string>();

  const look = () => {
    for (const screen of phone.getScreens()) seenScreens.add(screen);
    return getVisible(phone.getViews());
  };

  /** Tries until something comes of it. */
  const waitFor = async <Found>(what: Words, attempt: () => Promise<Found> | Found) => {
    for (let waited = 0; waited < PATIENCE; waited += MOMENT) {
      const found = await attempt();
      if (found) return found;
      await phone.pass(MOMENT);
    }
    const texts = new Set(look().flatMap(wordsOf));
    throw new Error(`${what} is not there, or not to be pressed. There is: ${[...texts].join(' | ')}`);
  };

  const touch = async (view: View) => {
    const finger = {identifier: 0, pageX: 1, pageY: 1, locationX: 1, locationY: 1, target: view.tag};
    phone.tell(view, 'topTouchStart', {...finger, touches: [finger], changedTouches: [finger]});
    const isTaken = phone.isTouchTaken();
    await phone.pass(MOMENT);
    phone.tell(view, 'topTouchEnd', {...finger, touches: [], changedTouches: [finger]});
    await phone.pass(MOMENT);
    return isTaken;
  };

  /** Of several such things the first that answers a finger. */
  const press = (words: Words) =>
    waitFor(words, async () => {
      for (const view of look().filter(isMeant(words))) if (await touch(view)) return true;
      return false;
    });

  /** With the button that every Android phone has, else with that of the page. */
  const back = async () => {
    look();
    const window = findWindow(phone.getViews());
    if (device.system === 'ios') await press(/^(Back|Close)$/);
    else if (window) phone.tell(window, 'topRequestClose');
    else phone.emit('hardwareBackPress');
    await phone.pass(MOMENT);
  };

  /** From another app, which was in front meanwhile. */
  const comeBack = (event: string, data: object) => {
    for (const app_state of ['background', 'active']) phone.emit('appStateDidChange', {app_state});
    phone.emit(event, data);
  };

  const isAndroid = device.system === 'android';
  /** An iPhone does it by itself where it is told to. Android's windows do not shrink for the keyboard. */
  const makesRoom = ({props}: View) =>
    isAndroid ? Number(props.paddingBottom) >= KEYBOARD : props.automaticallyAdjustKeyboardInsets === true;
  const hasClockStyle = ({props}: View) => props.statusBarStyle !== undefined;
  const isWebPage = ({name}: View) => name === 'RNCWebView';
  const findWebPage = () => waitFor('A web page', () => look().find(isWebPage));

  return {
    world,
    isAndroid,
    press,
    back,
    /** Opens a page, and leaves it as soon as a person can. */
    glance: async (words: Words) => {
      await press(words);
      await phone.pass(REACTION);
      await back();
    },
    see: (words: Words) => waitFor(words, () => look().find(isMeant(words))),
    /** Clock and battery look as the innermost screen says. */
    seeClock: (style: 'dark' | 'light') =>
      waitFor(`A ${style} clock`, () => look().findLast(hasClockStyle)?.props.statusBarStyle === style),
    /** Types one letter after the other. */
    fill: async (words: Words, text: string) => {
      const field = await waitFor(words, () =>
        withAllIn(look().filter(isMeant(words))).find(({name}) => /TextInput/.test(name)),
      );
      phone.tell(field, 'topFocus');
      const top = WINDOW.height - KEYBOARD;
      phone.emit('keyboardDidShow', {endCoordinates: {screenX: 0, screenY: top, height: KEYBOARD}});
      await phone.pass(MOMENT);
      if (!look().some(makesRoom)) phone.report(`The keyboard covers what stands below ${words}`);
      for (let length = 1; length <= text.length; length++)
        phone.tell(field, 'topChange', {text: text.slice(0, length), eventCount: length});
      phone.tell(field, 'topBlur');
      phone.emit('keyboardDidHide', {endCoordinates: {screenX: 0, screenY: WINDOW.height, height: 0}});
      await phone.pass(MOMENT);
    },
    /** The web page in the app. */
    site: createWebPages(device, () => phone, findWebPage),
    /** A phone that needs memory takes it from web pages, and leaves it to the app to show them again. */
    loseWebPage: async () => {
      const lost = await findWebPage();
      phone.tell(lost, isAndroid ? 'topRenderProcessGone' : 'topContentProcessDidTerminate');
      await waitFor('The web page that was lost', () => {
        const pages = look().filter(isWebPage);
        return pages.length > 0 && pages.every(({tag}) => tag !== lost.tag);
      });
    },
    /** Waits until the phone or another app has got it. */
    getOutside: (what: RegExp) => waitFor(what, () => device.handedOver.some(given => what.test(given))),
    /** Waits for a fault that has to happen. */
    getFault: (what: RegExp) =>
      waitFor(what, () =>
        [...device.faults.keys()].some(fault => what.test(fault) && device.faults.delete(fault)),
      ),
    /** The phone has closed the app, and the traveller opens it again: by a link, or by its icon. */
    restart: (link: string | null = null) => {
      device.openedBy = link;
      restart();
    },
    connect: (isConnected: boolean) => phone.connect(isConnected),
    /** Follows a link in another app. Android tells it to a later start, too. */
    openLink: (url: string) => {
      if (isAndroid) device.openedBy = url;
      comeBack('url', {url});
    },
    /** Presses the notification of a message from the airline. */
    openMessage: (data: Record<string, string>) =>
      comeBack('rnfb_messaging_notification_opened', {messageId: '1', data}),
    report: (fault: string) => phone.report(fault),
    seenScreens,
  };
};

export type Traveller = ReturnType<typeof createTraveller>;
