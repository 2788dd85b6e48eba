const { withMainApplication } = require('expo/config-plugins');
const insertLine = require('../device/insertLine');

/**
 * Creates the category of the pushes that name none, each time Android starts the program. After an update, a
 * push can arrive before the customer opens the application. The library would then create the category with
 * an English name and show its text on a locked screen. Nobody but the customer can hide that text later.
 */
module.exports = (config) =>
  withMainApplication(config, (file) => insertLine(file, /(?<=super\.onCreate\(\))$/m, CREATE));

/** The id is the library's own. */
const CREATE = `if (android.os.Build.VERSION.SDK_INT >= android.os.Build.VERSION_CODES.O) {
      val channel = android.app.NotificationChannel(
        "expo_notifications_fallback_notification_channel",
        "Autres notifications ZQ",
        android.app.NotificationManager.IMPORTANCE_HIGH
      )
      channel.description = "Les notifications ZQ sans catégorie"
      channel.lockscreenVisibility = android.app.Notification.VISIBILITY_PRIVATE
      channel.vibrationPattern = longArrayOf(0, 300)
      getSystemService(android.app.NotificationManager::class.java).createNotificationChannel(channel)
    }`;
