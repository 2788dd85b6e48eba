/** Channel of the notifications that the application posts. */
export const DEFAULT_NOTIFICATION_CHANNEL_ID = 'channelIdZQ';

/** The library's own id of the channel for pushes that name none. Without ours, its name is in English. */
export const FALLBACK_NOTIFICATION_CHANNEL_ID = 'expo_notifications_fallback_notification_channel';
