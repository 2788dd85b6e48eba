/** Channel of the notifications that the application posts. */
export const DEFAULT_NOTIFICATION_CHANNEL_ID = 'channelIdZQ';
