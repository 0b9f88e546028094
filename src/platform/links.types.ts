/** Links from outside that arrive while the app runs. */
export type Links = {
  onLink: (listener: (url: string) => void) => () => void;
  /** Opens an address in whatever handles it; fails when nothing does. */
  open: (url: string) => Promise<void>;
};
