import type {Device} from './device';
import type {Phone} from './phone';
import {isText, type View} from './views';
import {createWebPages} from './webPages';

/** A text as it is seen, or as a screen reader tells it. */
export type Words = string | RegExp;

/** As long as the network takes, and a patient traveller waits. */
const PATIENCE = 20_000;
const MOMENT = 50;

const isHidden = ({props, name}: View) =>
  props.display === 'none' ||
  props.importantForAccessibility === 'no-hide-descendants' ||
  props.accessibilityElementsHidden === true ||
  (name === 'RNSScreen' && props.activityState === 0);

const isWindow = ({name, props}: View) => name === 'RCTModalHostView' && props.visible !== false;

const textOf = (view: View): string =>
  view.name === 'RCTRawText' ? String(view.props.text) : view.children.map(textOf).join('');

/** What is seen of a view, or told by a screen reader. */
const wordsOf = (view: View) =>
  [view.props.accessibilityLabel, isText(view) && textOf(view)].flatMap(text =>
    typeof text === 'string' ? [text.replace(/\s+/g, ' ').trim()] : [],
  );

/** Labels often say more after what is seen: "iDEAL, free of charge". */
const isMeant = (words: Words) => (view: View) =>
  [...wordsOf(view), String(view.props.testID)].some(name =>
    typeof words === 'string'
      ? name === words || [',', '.'].some(end => name.startsWith(words + end))
      : words.test(name),
  );

const all = (views: View[], found: View[] = []) => {
  for (const view of views) {
    found.push(view);
    all(view.children, found);
  }
  return found;
};

/** What can be seen: of a stack its last screen, and of windows the last one that has opened. */
const visible = (views: View[], found: View[] = []) => {
  for (const view of views) {
    if (isHidden(view)) continue;
    found.push(view);
    visible(view.name === 'RNSScreenStack' ? view.children.slice(-1) : view.children, found);
  }
  return found;
};

/** Somebody with a quick finger: each step comes as soon as what it needs is there. */
export const createTraveller = (start: () => Phone, device: Device) => {
  let phone = start();
  const look = () => {
    const window = all(phone.roots()).filter(isWindow).at(-1);
    return visible(window ? [window] : phone.roots());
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

  const find = (what: Words, test: (view: View) => boolean) => waitFor(what, () => look().find(test));

  const see = (words: Words) => find(words, isMeant(words));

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

  /** Types one letter after the other. */
  const fill = async (words: Words, text: string) => {
    const field = await waitFor(words, () =>
      all(look().filter(isMeant(words))).find(({name}) => /TextInput/.test(name)),
    );
    phone.tell(field, 'topFocus');
    for (let length = 1; length <= text.length; length++)
      phone.tell(field, 'topChange', {text: text.slice(0, length), eventCount: length});
    phone.tell(field, 'topBlur');
    await phone.pass(MOMENT);
  };

  return {
    see,
    press,
    fill,
    /** With the button that every Android phone has, else with that of the page. */
    back: async () => {
      if (device.system === 'android') phone.emit('hardwareBackPress');
      else await press(/^(Back|Close)$/);
      await phone.pass(MOMENT);
    },
    /** Ends the app and opens it again. */
    getScreen: () => phone.getScreen(),
    restart: () => {
      phone = start();
    },
    /** Follows a link in another app. */
    openLink: async (url: string) => {
      phone.emit('url', {url});
      await phone.pass(MOMENT);
    },
    /** Presses the notification of a message from the airline. */
    openMessage: async (data: Record<string, string>) => {
      phone.emit('rnfb_messaging_notification_opened', {messageId: '1', data});
      await phone.pass(MOMENT);
    },
    rest: (seconds: number) => phone.pass(seconds * 1000),
    site: createWebPages(
      () => phone,
      device,
      () => find('A web page', ({name}) => name === 'RNCWebView'),
    ),
  };
};

export type Traveller = ReturnType<typeof createTraveller>;
