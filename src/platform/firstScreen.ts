let isShown = false;
let tell = () => {};

/** Settles when the first screen shows: what that screen does not need can wait until then. */
export const firstScreen = new Promise<void>(resolve => {
  tell = resolve;
});

export const tellFirstScreen = () => {
  isShown = true;
  tell();
};

export const isFirstScreenShown = () => isShown;
