import type {Engine} from './engine';

type Timer = {at: number; every?: number; work: () => void};

/** The time of the phone. It passes only when nothing is left to do, so nobody waits for it. */
export const createClock = () => {
  const start = Date.now();
  let time = start;
  let count = 0;
  const timers = new Map<number, Timer>();
  const add = (work: () => void, delay = 0, every?: number) => {
    timers.set(++count, {at: time + Math.max(0, Number(delay) || 0), every, work});
    return count;
  };
  const first = () => {
    let next: [number, Timer] | undefined;
    for (const timer of timers) if (!next || timer[1].at < next[1].at) next = timer;
    return next;
  };
  return {
    now: () => time,
    sinceStart: () => time - start,
    add,
    clear: (id: number) => void timers.delete(id),
    /** Runs what is due next, unless that is later. */
    runNext: (latest: number) => {
      const next = first();
      if (!next || next[1].at > latest) {
        time = latest;
        return false;
      }
      const [id, timer] = next;
      time = Math.max(time, timer.at);
      if (timer.every === undefined) timers.delete(id);
      else timer.at = time + timer.every;
      timer.work();
      return true;
    },
  };
};

export type Clock = ReturnType<typeof createClock>;

/** Gives the app this clock in place of the machine's. */
export const setClock = ({realm, run}: Engine, clock: Clock) => {
  type Work = (...args: unknown[]) => void;
  const add = (work: Work, delay?: number, ...args: unknown[]) => clock.add(() => work(...args), delay);
  Object.assign(realm, {
    setTimeout: add,
    setInterval: (work: Work, delay: number) => clock.add(work, delay, Math.max(1, delay)),
    requestAnimationFrame: (work: Work) => clock.add(() => work(clock.sinceStart()), 16),
    clearTimeout: clock.clear,
    clearInterval: clock.clear,
    cancelAnimationFrame: clock.clear,
    nativePerformanceNow: clock.sinceStart,
    performance: {now: clock.sinceStart},
  });
  run(`now => {
    globalThis.Date = new Proxy(Date, {
      construct: (date, args, target) => Reflect.construct(date, args.length ? args : [now()], target),
      get: (date, name) => (name === 'now' ? now : date[name]),
    });
  }`)(clock.now);
};
