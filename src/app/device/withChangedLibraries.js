const { existsSync, readFileSync, rmSync, writeFileSync } = require('node:fs');
const { dirname, join } = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

/**
 * Replaces texts in the code of installed packages, each time the project of their platform is created. Fails
 * if a new version of a package no longer has the text. `question` says what to look for then.
 */
module.exports = (config) => CHANGES.reduce(changeLibrary, config);

const SMS = 'android/src/main/java/com/faizal/OtpVerify';
const WEB_VIEW = 'android/src/main/java/com/reactnativecommunity/webview';

const CHANGES = [
  {
    // The package writes each SMS of the bank into the phone's log, even in the build for the store.
    platform: 'android',
    name: 'react-native-otp-verify',
    file: `${SMS}/OtpBroadcastReceiver.java`,
    from: 'Log.d("SMS", "" + message);',
    to: '// It holds a code of the bank, and the phone keeps what is logged.',
    question: 'whether it still logs what it reads',
  },
  {
    // The package stops listening while the customer looks for the SMS among their messages, and misses it. Now it
    // goes on listening.
    platform: 'android',
    name: 'react-native-otp-verify',
    file: `${SMS}/OtpVerifyModule.java`,
    from: 'public void onHostPause() {\n        unregisterReceiver(mReceiver);',
    to: 'public void onHostPause() {\n        // Goes on listening: the SMS can arrive now.',
    question: 'whether it still stops listening when the application leaves the screen',
  },
  {
    // Until Android 12, any other application could send ours a false code. As on newer phones, only Google's
    // services may send one.
    platform: 'android',
    name: 'react-native-otp-verify',
    file: `${SMS}/OtpVerifyModule.java`,
    from: 'new IntentFilter(SmsRetriever.SMS_RETRIEVED_ACTION)\n                );',
    to: 'new IntentFilter(SmsRetriever.SMS_RETRIEVED_ACTION),\n                        SmsRetriever.SEND_PERMISSION,\n                        null\n                );',
    question: 'whether its receiver demands a right of the sender on each version of Android',
  },
  {
    // At the start, two threads can create the same listener, which ends the application. Version 4.28 has a
    // mend of its own.
    platform: 'android',
    name: 'react-native-screens',
    file: 'android/src/main/cpp/NativeProxy.cpp',
    from: 'if (!screenRemovalListener_) {',
    to: 'if (std::lock_guard<std::mutex> lock(coordinatorsMutex_); !screenRemovalListener_) {',
    question: 'whether two threads can still create `screenRemovalListener_`',
  },
  {
    // A finger beside the icon of a button in a header also presses it (`hitSlop`). Android ignores presses outside
    // a view that clips its children.
    platform: 'android',
    name: 'react-native-screens',
    file: 'android/src/main/java/com/swmansion/rnscreens/ScreenStackHeaderSubview.kt',
    from: '    private var reactWidth = 0',
    to: '    init {\n        clipChildren = false\n    }\n\n    private var reactWidth = 0',
    question: 'whether it still clips its children',
  },
  {
    // A page of the bank can set a cookie that Java refuses, for example one without a name. The package then
    // reads none at all, and the end of the session removes all of them.
    platform: 'android',
    name: '@preeternal/react-native-cookie-manager',
    file: 'android/src/main/java/com/preeternal/reactnativecookiemanager/CookieReadLogic.kt',
    from: 'HttpCookie.parse(header).mapNotNull',
    to: 'runCatching { HttpCookie.parse(header) }.getOrDefault(emptyList()).mapNotNull',
    question: 'whether a cookie that `HttpCookie.parse` refuses still hides the others',
  },
  {
    // The package sends a document's server the cookies of the site's root only. If the session needs those of a
    // folder, the phone saves an error page.
    platform: 'android',
    name: 'react-native-webview',
    file: `${WEB_VIEW}/RNCWebViewManagerImpl.kt`,
    from: 'getCookie(baseUrl)',
    to: 'getCookie(url)',
    question: 'which cookies a download gets',
  },
  {
    // A page that looks for the application's methods as soon as it loads can miss them. Newer web views can run
    // the script before those of the page. They also run it in frames, which must not get the methods.
    platform: 'android',
    name: 'react-native-webview',
    file: `${WEB_VIEW}/RNCWebViewManagerImpl.kt`,
    from: 'view.injectedJSBeforeContentLoaded = value',
    to: [
      'if (value != null && WebViewFeature.isFeatureSupported(WebViewFeature.DOCUMENT_START_SCRIPT)) {',
      '            val script = "if (window === top) {\\n$value\\n}"',
      '            androidx.webkit.WebViewCompat.addDocumentStartJavaScript(view, script, setOf("*"))',
      '        } else {',
      '            view.injectedJSBeforeContentLoaded = value',
      '        }',
    ].join('\n'),
    question: 'whether `injectedJavaScriptBeforeContentLoaded` runs before the scripts of the page',
  },
  {
    // A field that must film, or take a photo without the right to use the camera, doesn't react. The first of
    // `extraIntents` takes the photo, or films if the field accepts no photo. Without any, the customer chooses a
    // file. They also do so on a tablet without a camera application. Otherwise, the page would wait for an answer
    // forever, and none of its file fields would open again.
    platform: 'android',
    name: 'react-native-webview',
    file: `${WEB_VIEW}/RNCWebViewModuleImpl.java`,
    from: 'if (isCaptureEnabled) {\n            chooserIntent = photoIntent;',
    to: [
      'Intent camera = extraIntents.isEmpty() ? null : (Intent) extraIntents.get(0);',
      '        if (isCaptureEnabled && camera != null && camera.resolveActivity(activity.getPackageManager()) != null) {',
      '            chooserIntent = camera;',
    ].join('\n'),
    question: 'what a field with `capture` opens',
  },
  {
    // A list that still moves takes each press for itself. It never learned that it had stopped if the system took the
    // finger on it, for example for a swipe back. Then its rows ignored all presses until the next scroll.
    platform: 'android',
    name: 'react-native',
    file: 'Libraries/Components/ScrollView/ScrollView.js',
    from: 'FrameRateLogger.beginScroll();',
    to: 'this._lastMomentumScrollEndTime = global.performance.now();\n    FrameRateLogger.beginScroll();',
    question: 'whether `_isAnimating` is still true after a finger has stopped the list and was cancelled',
  },
  {
    // As far as known, the question whether a photo is a live one ends the application on iOS 27.1. The package
    // now only asks if the application wants live photos, which it never does.
    platform: 'ios',
    name: 'expo-image-picker',
    file: 'ios/MediaHandler.swift',
    from: 'itemProvider.canLoadObject(ofClass: PHLivePhoto.self) && options.mediaTypes.contains(.livePhotos)',
    to: 'options.mediaTypes.contains(.livePhotos) && itemProvider.canLoadObject(ofClass: PHLivePhoto.self)',
    question: 'whether it still asks each photo if it is a live one',
  },
  {
    // The main thread adds each push that arrives to `tasksMap`. Our answer removes it, and must do so on the
    // same thread: the application can end if two threads change the map.
    platform: 'ios',
    name: 'expo-notifications',
    file: 'ios/ExpoNotifications/Notifications/Handler/HandlerModule.swift',
    from: 'Most probably the request has timed out.")\n      }\n    }\n',
    to: 'Most probably the request has timed out.")\n      }\n    }\n    .runOnQueue(.main)\n',
    question: 'on which thread `handleNotificationAsync` runs',
  },
  {
    // Keeps the shortcut that starts the application until the program asks for it. With `enableSceneSupport`,
    // iOS only reports it here, before the program listens.
    platform: 'ios',
    name: 'expo-quick-actions',
    file: 'ios/AppDelegate.swift',
    from: '    NotificationCenter.default.post(name: Notification.Name(onQuickAction)',
    to: '    initialAction = shortcutItem\n    NotificationCenter.default.post(name: Notification.Name(onQuickAction)',
    question: 'whether `initialAction` also keeps a shortcut that `performActionFor` reports',
  },
  {
    // A document arrives in parts. iOS only keeps their order if the package takes one after the other, but it took up
    // to ten at once. That could damage documents, and the spoken digits of the keypad.
    platform: 'ios',
    name: 'react-native-blob-util',
    file: 'ios/ReactNativeBlobUtilNetwork.mm',
    from: 'self.taskQueue.maxConcurrentOperationCount = 10;',
    to: 'self.taskQueue.maxConcurrentOperationCount = 1;',
    question: 'whether the session gets a queue that runs one call at a time',
  },
  {
    // A press on the clock returns to the top of a list. iOS ignores it if a second view on the screen could react,
    // and the view with the two lists of an account's operations could.
    platform: 'ios',
    name: 'react-native-pager-view',
    file: 'ios/PagerView.swift',
    from: '      collectionView.showsVerticalScrollIndicator = false',
    to: '      collectionView.scrollsToTop = false\n      collectionView.showsVerticalScrollIndicator = false',
    question: 'whether it sets `scrollsToTop` now',
  },
  {
    // A page of the bank can ask a question with `confirm` or `prompt`.
    platform: 'ios',
    name: 'react-native-webview',
    file: 'apple/RNCWebViewImpl.m',
    from: 'actionWithTitle:@"Cancel"',
    to: 'actionWithTitle:@"Annuler"',
    question: 'which words are on the buttons of a question',
  },
  {
    // If the connection breaks while a page arrives, the package reports nothing, and the page loads forever.
    platform: 'ios',
    name: 'react-native-webview',
    file: 'apple/RNCWebViewImpl.m',
    from: '- (void)evaluateJS:(NSString *)js',
    to: [
      '- (void)webView:(WKWebView *)webView didFailNavigation:(WKNavigation *)navigation withError:(NSError *)error',
      '{',
      '  [self webView:webView didFailProvisionalNavigation:navigation withError:error];',
      '}',
      '',
      '- (void)evaluateJS:(NSString *)js',
    ].join('\n'),
    question: 'whether it has `didFailNavigation` now',
  },
  {
    // A film that opens as a page ends the navigation with error 204, but plays.
    platform: 'ios',
    name: 'react-native-webview',
    file: 'apple/RNCWebViewImpl.m',
    from: 'error.code == 102 || error.code == 101',
    to: 'error.code == 102 || error.code == 101 || error.code == 204',
    question: 'which errors it ignores',
  },
  {
    // VoiceOver reads these words with a control. React Native's French list is empty. The keys are those that
    // `RCTLocalizedString` calculates from the English words.
    platform: 'ios',
    name: 'react-native',
    file: 'React/I18n/strings/fr.lproj/Localizable.strings',
    from: '// @generated SignedSource<<6c4053ad9f2da7cd9f9d1bc0789bd1e5>>',
    to: [
      '"nRsHXLIm" = "case à cocher";',
      '"-klAA4UZ" = "bouton radio";',
      '"fQm6AybK" = "coché";',
      '"pOmNq0xe" = "décoché";',
      '"dlNf9vdU" = "partiellement coché";',
      '"2lvaPbP3" = "développé";',
      '"HzPjT6Bm" = "en cours";',
    ].join('\n'),
    question: 'whether it has French words now',
  },
  {
    // Packs that list. The package does so, too, but then sets its bundles again, without it.
    platform: 'ios',
    name: 'react-native',
    file: 'React-Core.podspec',
    from: "s.resource_bundles = {'React-Core_privacy'",
    to: "s.resource_bundles = {'RCTI18nStrings' => 'React/I18n/strings/fr.lproj/Localizable.strings', 'React-Core_privacy'",
    question: 'whether its last `resource_bundles` has `RCTI18nStrings`',
  },
];

/** Folder with a package's finished files. If it exists, the build doesn't read the package's code. */
const FINISHED = { android: 'local-maven-repo', ios: 'prebuilds' };
/** The only files of React Native that the build reads. It downloads the rest finished. */
const READ_OF_REACT_NATIVE = { android: /\.js$/, ios: /\.(?:js|podspec|strings)$/ };

const isRead = ({ platform, name, file }, library) =>
  name === 'react-native'
    ? READ_OF_REACT_NATIVE[platform].test(file)
    : !existsSync(join(library, FINISHED[platform]));

const changeLibrary = (config, { platform, name, file, from, to, question }) =>
  withDangerousMod(config, [
    platform,
    (project) => {
      const library = dirname(require.resolve(`${name}/package.json`));
      if (!isRead({ platform, name, file }, library)) {
        throw new Error(`The build uses finished files of ${name}, and ignores ${file}`);
      }
      const path = join(library, file);
      const code = readFileSync(path, 'utf8');
      if (!code.includes(to)) {
        if (!code.includes(from)) {
          throw new Error(`${name} has changed: see ${question}, in ${file}`);
        }
        // Writes a new file, because other projects may share the old one.
        rmSync(path);
        writeFileSync(path, code.replaceAll(from, to));
      }
      return project;
    },
  ]);
