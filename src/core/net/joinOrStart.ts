/** Who comes while the work under a key is going on gets its outcome. Once it has ended, it starts anew. */
export const joinOrStart = <Result>(
  running: Map<string, Promise<Result>>,
  key: string,
  start: () => Promise<Result>,
): Promise<Result> => {
  const joined = running.get(key);
  if (joined) return joined;
  const started = start().finally(() => running.delete(key));
  running.set(key, started);
  return started;
};
