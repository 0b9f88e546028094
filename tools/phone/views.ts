import {phoneFonts} from '../phoneFonts';
import type {Clock} from './clock';
import type {System} from './device';
import type {Realm} from './engine';
import {carryOver} from './modules/carryOver';

export type View = {
  tag: number;
  name: string;
  props: Record<string, unknown>;
  children: View[];
  /** What React knows it by. */
  handle: unknown;
};

type Dispatch = (handle: unknown, event: string, data: unknown) => void;

export const WINDOW = {width: 390, height: 844};
const INSETS = {top: 40, right: 0, bottom: 24, left: 0};
export const INSETS_EVENT = {insets: INSETS, frame: {x: 0, y: 0, ...WINDOW}};

export const isText = ({name}: View) => /^(RCT)?(Paragraph|Text|SelectableText|VirtualText)$/.test(name);
const isScrolling = ({name}: View) => /ScrollView$/.test(name);
const holds = (view: View, test: (view: View) => boolean): boolean =>
  test(view) || view.children.some(child => holds(child, test));

/** Nothing is laid out. What scrolls is so high that a list draws all it has. */
const frameOf = (view: View) => {
  const {width, height} = view.props;
  return {
    x: 0,
    y: 0,
    width: typeof width === 'number' ? width : WINDOW.width,
    height: typeof height === 'number' ? height : holds(view, isScrolling) ? 20_000 : 50,
  };
};

/** A phone makes no view of what only lays out others: of what has none of these, or says no more than this. */
const PLAIN: Record<string, unknown> = {
  accessibilityElementsHidden: false,
  accessibilityViewIsModal: false,
  accessible: false,
  backgroundColor: undefined,
  borderWidth: undefined,
  collapsable: true,
  display: 'flex',
  importantForAccessibility: 'auto',
  nativeID: undefined,
  opacity: 1,
  overflow: 'visible',
  pointerEvents: 'auto',
  testID: undefined,
  transform: undefined,
  zIndex: undefined,
};
const isMade = ({name, props}: View) =>
  name !== 'RCTView' || Object.entries(PLAIN).some(([key, plain]) => (props[key] ?? plain) !== plain);
/** Out of the phone's window, if only for a moment, screens begin anew, dialogs close and a keyboard goes away. */
const isDelicate = ({name}: View) => /ScreenStack$|ModalHostView|WebView|TextInput/.test(name);

/** An iPhone knows typefaces by the names in their files, which are those of the files as well. */
const hasTypeface: Record<System, (name: unknown) => boolean> = {
  android: name => phoneFonts.android.fonts.some(({fontFamily}) => fontFamily === name),
  ios: name => phoneFonts.ios.fonts.some(file => file.endsWith(`/${name}.ttf`)),
};

/** As the engine puts it: React Native hands over null for an element that has gone. */
const real = (view: View | null | undefined) => {
  if (!view) throw new TypeError(`Value is ${view}, expected an Object`);
  return view;
};

type Phone = {
  system: System;
  realm: Realm;
  clock: Clock;
  report: (fault: string) => void;
  attempt: (work: () => unknown) => unknown;
};

/** The side of React Native's views that belongs to the phone. */
export const createViews = ({system, realm, clock, report, attempt}: Phone) => {
  const roots = new Map<number, View[]>();
  const known = new Map<number, {isVisible: boolean; isMade: boolean}>();
  let isTouchTaken = false;
  const carry = carryOver(realm);
  let dispatch: Dispatch = () => {};

  const tell = ({handle, tag}: View, event: string, data: object = {}) =>
    attempt(() => dispatch(handle, event, carry({target: tag, timestamp: clock.sinceStart(), ...data})));

  /** What a phone says of a view when it first shows it. */
  const greet = (view: View, parent?: View) => {
    const {name, props} = view;
    if (name === 'RCTRawText' && parent && !isText(parent))
      report(`The text “${props.text}” stands outside of a text`);
    if (props.fontFamily && !hasTypeface[system](props.fontFamily))
      report(`The phone has no typeface called ${props.fontFamily}`);
    if (props.onLayout) tell(view, 'topLayout', {layout: frameOf(view)});
    if (name === 'RNCSafeAreaProvider') tell(view, 'topInsetsChange', INSETS_EVENT);
    if (name === 'RCTModalHostView') tell(view, 'topShow');
    if (props.shouldNotifyLoadEvents) {
      tell(view, 'topLoad', {source: {uri: '', width: 100, height: 100}});
      tell(view, 'topLoadEnd');
    }
  };

  const show = (root: number, views: View[]) => {
    roots.set(root, views);
    clock.add(() => {
      const visit = (view: View, parent?: View) => {
        const now = {isVisible: view.props.visible !== false, isMade: isMade(view)};
        const last = known.get(view.tag);
        if (!last) greet(view, parent);
        else if (last.isVisible && !now.isVisible) tell(view, 'topDismiss');
        if (last && last.isMade !== now.isMade && holds(view, isDelicate))
          report('A view comes or goes around what must not leave the phone’s window');
        known.set(view.tag, now);
        for (const child of view.children) visit(child, view);
      };
      for (const view of roots.get(root) ?? []) visit(view);
    });
  };

  const copy = (view: View, children = real(view).children, props = {}): View => ({
    ...view,
    children,
    props: {...view.props, ...props},
  });
  const measure = (view: View, answer: (...frame: number[]) => void) => {
    const {x, y, width, height} = frameOf(real(view));
    answer(x, y, width, height, x, y);
  };

  const manager = {
    createNode: (tag: number, name: string, _: number, props: object, handle: unknown): View => ({
      tag,
      name,
      props: {...props},
      children: [],
      handle,
    }),
    cloneNode: (view: View) => copy(view),
    cloneNodeWithNewChildren: (view: View, children: View[] = []) => copy(view, children),
    cloneNodeWithNewProps: (view: View, props: object) => copy(view, undefined, props),
    cloneNodeWithNewChildrenAndProps: (view: View, one: View[] | object, other?: object) =>
      Array.isArray(one) ? copy(view, one, other) : copy(view, [], one),
    createChildSet: () => [],
    appendChild: (view: View, child: View) => {
      real(view).children.push(real(child));
      return view;
    },
    appendChildToSet: (views: View[], child: View) => void views.push(child),
    completeRoot: show,
    registerEventHandler: (listener: Dispatch) => {
      dispatch = listener;
    },
    measure,
    measureInWindow: measure,
    measureLayout: (view: View, _: View, __: unknown, answer: (...frame: number[]) => void) =>
      measure(view, answer),
    setIsJSResponder: (_: View, isTaken: boolean) => {
      isTouchTaken = isTaken;
    },
    setNativeProps: real,
    dispatchCommand: real,
    sendAccessibilityEvent: real,
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268_435_456,
    unstable_getCurrentEventPriority: () => 32,
  };
  realm.nativeFabricUIManager = manager;
  return {
    manager,
    tell,
    /** Whether something answers the finger that is on the screen. */
    isTouchTaken: () => isTouchTaken,
    getViews: () => [...roots.values()].flat(),
  };
};
