/** Only the data of a message says what it is about. It comes from outside, and may hold anything. */
export type PushMessage = {data?: Readonly<Record<string, unknown>>};

type Listener = (message: PushMessage) => void;

/** The airline's messages, by the way in which they reach the app. */
export type PushMessages = {
  /** It arrives while the app is in front. */
  onForeground: (listener: Listener) => () => void;
  /** It arrives while the app is in the background. There is one listener, which stays. */
  setBackgroundListener: (listener: Listener) => void;
  /** Its notification is tapped while the app is in the background. */
  onOpened: (listener: Listener) => () => void;
  /** Whose notification started the app. It is given once. */
  takeInitial: () => Promise<PushMessage | undefined>;
};
