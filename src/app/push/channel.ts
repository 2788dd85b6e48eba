/** Every notification of the application uses it. */
export const DEFAULT_NOTIFICATION_CHANNEL_ID = 'channelIdZQ';
