/** Channel of the notifications that the application posts. */
export const DEFAULT_NOTIFICATION_CHANNEL_ID = 'channelIdZQ';

/**
 * Channel of the library for pushes that name none. We create it first, so that its name isn't in English.
 */
export const FALLBACK_NOTIFICATION_CHANNEL_ID = 'expo_notifications_fallback_notification_channel';
