export type DownloadedFile = {
  status: number;
  /** Where the answer is kept, until the next download. A browser has it in its memory. */
  path: string;
  readText: () => Promise<string>;
};

/** Keeps an answer as a file, for what takes no other. Fails when none comes. */
export type Download = (url: string, headers: Record<string, string>) => Promise<DownloadedFile>;
