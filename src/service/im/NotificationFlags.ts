/** How loud a notification is, in the values of Android's notification interface. */
export const NotificationFlags = {
  DEFAULT_ALL: -1,
  DEFAULT_SOUND: 1,
  DEFAULT_VIBRATE: 2,
  DEFAULT_LIGHTS: 4,
  FLAG_ONLY_ALERT_ONCE: 8,
  FLAG_AUTO_CANCEL: 16,
  FLAG_NO_CLEAR: 32,
  FLAG_FOREGROUND_SERVICE: 64,
  FLAG_HIGH_PRIORITY: 128,
  FLAG_LOCAL_ONLY: 256,
  FLAG_GROUP_SUMMARY: 512,
} as const;
