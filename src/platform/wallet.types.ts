import type {DownloadedFile} from './download.types';

/** Where a phone keeps passes. */
export type Wallet = {
  /** Whether an iPhone takes any. */
  canAddPasses: () => Promise<boolean>;
  /** Has an iPhone ask about the pass in a file. False when the user declines; fails when it is no pass. */
  addPass: (file: DownloadedFile) => Promise<boolean>;
  /** Of the addresses that open the wallet of an Android phone. */
  googleOrigin: string;
};
