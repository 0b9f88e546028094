/** The permission as the app keeps it. */
export enum NotificationPermissionStatus {
  DENIED,
  GRANTED,
  BLOCKED,
  UNAVAILABLE,
}

const STATUS_OF_WORD: Readonly<Record<string, NotificationPermissionStatus>> = {
  denied: NotificationPermissionStatus.DENIED,
  granted: NotificationPermissionStatus.GRANTED,
  blocked: NotificationPermissionStatus.BLOCKED,
};

/**
 * The ?? matters: DENIED is 0, so || would turn "denied" into UNAVAILABLE, which is meant for a
 * missing or unknown word.
 */
export const convertNotificationStatusToEnum = (word?: string) =>
  STATUS_OF_WORD[word ?? ''] ?? NotificationPermissionStatus.UNAVAILABLE;
