export type Network = {
  /** Whether the phone is connected; absent while that is not known yet. */
  useIsConnected: () => boolean | undefined;
};
