/** Reports push messages that were received and opened. */
export const usePushNotificationAnalytics = () => {};
