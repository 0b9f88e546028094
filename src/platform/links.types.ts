/** Links from outside that arrive while the app runs. */
export type Links = {
  /** The path of the link that opened the app, where the platform has it at once. */
  openedPath?: string;
  onLink: (listener: (url: string) => void) => () => void;
  /** Opens an address in whatever handles it; fails when nothing does. */
  open: (url: string) => Promise<void>;
};
