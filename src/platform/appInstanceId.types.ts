/** What analytics calls this installation of the app; nothing when it has no name for it. */
export type GetAppInstanceId = () => Promise<string | null>;
