/**
 * What the user did last, and when. Where the focus is does not tell: a window that opens takes it as well.
 * Only those who use keys need a mark around what has the focus.
 */
export const lastAct = {time: 0, isKey: false};

for (const act of ['keydown', 'pointerdown'])
  globalThis.addEventListener?.(
    act,
    () => Object.assign(lastAct, {time: performance.now(), isKey: act === 'keydown'}),
    true,
  );
