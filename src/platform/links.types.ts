/** Links from outside. */
export type Links = {
  /** The path of the link that opened the app, where the platform has it at once. */
  openedPath?: string;
  /** The link that opened the app, where it does not. A busy phone takes its time to tell. */
  getOpened: () => Promise<string | null>;
  /** Those that arrive while the app runs. */
  onLink: (listener: (url: string) => void) => () => void;
  /** Opens an address in whatever handles it; fails when nothing does. */
  open: (url: string) => Promise<void>;
};
