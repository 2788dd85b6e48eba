const { withMainActivity } = require('expo/config-plugins');
const insertLine = require('./insertLine');
const withWindowMethods = require('./withWindowMethods');

/**
 * Makes the program open the newest link, and only once, after Android has ended it in the background. The
 * program reads the link from its window's intent. Without these lines, Android keeps the intent that first
 * opened the window, and returns it each time it creates the window again.
 */
module.exports = (config) => withWindowMethods(withMainActivity(config, readOnStart), METHODS);

const readOnStart = (file) =>
  insertLine(
    file,
    /(?<=onCreate\(savedInstanceState: Bundle\?\) \{)$/m,
    'forgetFormerLink(savedInstanceState)',
  );

/**
 * `toLink` turns a shortcut of the icon into the link that it names. The library for shortcuts would lose it
 * in the same way.
 */
const METHODS = `override fun onNewIntent(intent: android.content.Intent) {
        setIntent(toLink(intent))
        super.onNewIntent(getIntent())
    }

    private fun forgetFormerLink(savedInstanceState: Bundle?) {
        val isFromHistory = intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
        val isFormer = savedInstanceState != null || isFromHistory
        setIntent(if (isFormer) android.content.Intent() else toLink(intent))
    }

    private fun toLink(intent: android.content.Intent): android.content.Intent {
        val shortcut = expo.modules.quickactions.ExpoQuickActionsModule.convertShortcutIntent(intent)
        val url = shortcut?.params?.get("url") ?: return intent
        return android.content.Intent(android.content.Intent.ACTION_VIEW, android.net.Uri.parse(url.toString()))
    }
`;
