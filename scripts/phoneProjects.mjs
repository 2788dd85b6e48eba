// Creates the projects for Android and iOS in a temporary folder, and compares their important settings with
// one list.
import {
  cpSync,
  existsSync,
  mkdtempSync,
  readFileSync,
  readdirSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, join } from 'node:path';
import { findAll, getElementsByTagName, textContent } from 'domutils';
import { parseDocument } from 'htmlparser2';
import { PNG } from 'pngjs';
import { root, runTool } from './tools.mjs';

const { ios, android } = JSON.parse(readFileSync(join(root, 'app.json'), 'utf8')).expo;

/** Settings that the projects must have. Anything that is missing or not in this list is a fault. */
const PROMISED = {
  // Includes the permissions that libraries need.
  'Android, permission': [
    'ACCESS_NETWORK_STATE',
    'ACCESS_WIFI_STATE',
    'AD_ID',
    'CAMERA',
    'DETECT_SCREEN_CAPTURE',
    'DOWNLOAD_WITHOUT_NOTIFICATION',
    'HIDE_OVERLAY_WINDOWS',
    'INTERNET',
    'MODIFY_AUDIO_SETTINGS',
    'POST_NOTIFICATIONS',
    'READ_CALENDAR',
    'READ_CONTACTS',
    'READ_EXTERNAL_STORAGE',
    'RECEIVE_BOOT_COMPLETED',
    'USE_BIOMETRIC',
    'USE_FINGERPRINT',
    'VIBRATE',
    'WAKE_LOCK',
    'WRITE_CALENDAR',
    'WRITE_EXTERNAL_STORAGE',
  ],
  // If these were required, the store wouldn't offer the application for every tablet.
  'Android, no need of': ['android.hardware.camera', 'android.hardware.camera.autofocus'],
  'Android, link': ['zqaction:', 'zorvan:', 'https://applink.particuliers.bank.test, verified'],
  // With these rules, a backup contains only plain settings, but neither customer data nor the key to it.
  'Android, rules of the backup': [
    '@xml/secure_store_backup_rules',
    '@xml/secure_store_data_extraction_rules',
  ],
  'Android, requests in the clear': ['never'],
  // The bank's answers contain balances. An earlier version left some in this cache.
  'Android, cache of answers': ['emptied, then none'],
  // Without this, no request gets an answer after the phone has changed its network.
  'Android, silent connection': ['noticed by a ping every 20 seconds'],
  // Without this, a keypad whose picture never arrives doesn't offer to try again.
  'Android, picture without an answer': ['fails after 60 seconds'],
  // Otherwise, an order is carried out twice if the connection breaks, or gets lost if the bank has closed the
  // connection meanwhile.
  'Android, request with a body': ['never repeated', 'never on an idle connection'],
  // Without a limit, each request fails if one of the server's addresses doesn't answer. If the client forgets
  // which one does, each order waits that long.
  'Android, next address of a server': ['after 10 seconds', 'remembered'],
  // Without this, an order that is sent in a tunnel fails, although the bank has received nothing.
  'Android, order to a server that was reached before': ['may take 45 seconds to connect'],
  // Other applications can neither cover an approval nor insert a screen between ours.
  'Android, windows over ours': ['hidden'],
  // After any other change, Android creates the window again, and the customer is signed out.
  'Android, change that keeps the window': [
    'assetsPaths',
    'colorMode',
    'density',
    'fontScale',
    'fontWeightAdjustment',
    'grammaticalGender',
    'keyboard',
    'keyboardHidden',
    'layoutDirection',
    'locale',
    'mcc',
    'mnc',
    'navigation',
    'orientation',
    'screenLayout',
    'screenSize',
    'smallestScreenSize',
    'touchscreen',
    'uiMode',
  ],
  // Without this, a link is lost if Android has ended the program in the background, and the place of an
  // older link opens.
  'Android, link that a window opens': ['the newest', 'none if the window is made again'],
  'Android, name of the task': ['"", singleTask'],
  // An SMS of the bank contains a code, so its text must not be logged.
  'Android, logged of an SMS': ['"SMS", "Timeout error"'],
  // Customers look for the code among their messages, and the SMS can arrive there.
  'Android, SMS behind another application': ['read'],
  // Two threads that create the same object end the application at its start.
  'Android, listener for closed screens': ['created by one thread at a time'],
  // Otherwise, a press only counts exactly on the icon.
  'Android, press beside the icon of a header': ['counts'],
  // Until Android 12, any other application could send ours a false code.
  'Android, sender of an SMS code': ["only Google's services"],
  // Without this, such a push gets the library's category, which has an English name and shows the text on a
  // locked screen.
  'Android, category of a push that names none': ['ours'],
  // Otherwise, the application can end when a customer lifts one of two fingers.
  'Android, touch whose finger is gone': ['ignored', 'also in messages and panels'],
  // Without these rights, the camera of Android 18 can't save a photo for the bank.
  'Android, photo': ['the camera may save it', 'also if a page offers the camera beside the files'],
  // The store refuses an application whose code isn't shrunk. `ShrinkResources` must stay out: it can remove
  // the icons of the shortcuts.
  'Android, what a release makes smaller': ['PngCrunch', 'Minify'],
  'Android, look': [
    'light',
    'darkened by the phone: false',
    // Otherwise, some texts lose their last word from Android 15 on, such as the "€" of a balance.
    'lines end by their ink: false',
    'mirrored: false',
  ],
  'Android, layer of the icon': ['background', 'foreground', 'monochrome'],
  'Android, start picture': ['@drawable/splashscreen_logo'],
  'iOS, sentence for': [
    'NSCalendarsFullAccessUsageDescription',
    'NSCalendarsUsageDescription',
    'NSCameraUsageDescription',
    'NSContactsUsageDescription',
    'NSFaceIDUsageDescription',
    'NSMicrophoneUsageDescription',
    'NSPhotoLibraryAddUsageDescription',
    'NSPhotoLibraryUsageDescription',
    'NSUserTrackingUsageDescription',
  ],
  // Includes the language of the system's own texts in the application.
  'iOS, language': ['fr'],
  'iOS, link': [
    'zqaction:',
    'zorvan:',
    `${ios.bundleIdentifier}:`,
    'applinks:applink.particuliers.bank.test',
  ],
  // Allows them only in the phone's local network, where developers run the bank.
  'iOS, requests in the clear': ['NSAllowsLocalNetworking'],
  'iOS, cache of answers': ['emptied, then none'],
  // With the folder of a group, the storage library wouldn't find its files at the next start.
  'iOS, folder of the storage': ['our own'],
  // As far as known, iOS 27.1 ends an application that asks this about a chosen photo.
  'iOS, asks for live photos': ['only if they are wanted'],
  // Another thread would change the list of arrived pushes at the same time, which can end the application.
  'iOS, answer to a push that arrives': ['on the main thread'],
  // Without this, a shortcut that starts the application opens nothing, once `enableSceneSupport` is on.
  'iOS, shortcut': ['kept until the program asks'],
  // VoiceOver reads these with a control. React Native only has them in English.
  'iOS, state of a control': [
    'case à cocher',
    'bouton radio',
    'coché',
    'décoché',
    'partiellement coché',
    'développé',
    'en cours',
  ],
  'iOS, button under the question of a page': ['Ok', 'Annuler'],
  'iOS, look': ['Light'],
  // Without a picture of ours, the icon is white.
  'iOS, colour of the icon': ['#e9041e'],
  'iOS, start picture': ['SplashScreenLogo'],
};

export const checkPhoneProjects = async () => {
  const folder = mkdtempSync(join(tmpdir(), 'phones-'));
  try {
    // The bank's plugins, modules and files can lie anywhere.
    for (const entry of readdirSync(root, { withFileTypes: true })) {
      const [source, target] = [root, folder].map((place) => join(place, entry.name));
      if (entry.isFile()) {
        cpSync(source, target);
      } else if (!/^(?:android|ios|\..*)$/.test(entry.name)) {
        symlinkSync(source, target);
      }
    }
    writeFileSync(join(folder, 'store.env'), 'EXPO_PUBLIC_BANK_DOMAINS=bank.test,other.test');
    const result = await runTool('expo', ['prebuild', '--no-install'], { cwd: folder });
    if (result.code !== 0) {
      return result;
    }
    const faults = compare({ ...readAndroid(folder), ...readIos(folder) });
    return { code: faults.length, output: faults.join('\n') };
  } catch (error) {
    return { code: 1, output: error.stack };
  } finally {
    rmSync(folder, { recursive: true });
  }
};

/** Returns a line for each value in only one of the two: the list and the projects. */
const compare = (found) => {
  const [promised, real] = [PROMISED, found].map(toLines);
  return [
    ...promised.filter((line) => !real.includes(line)).map((line) => `Missing: ${line}`),
    ...real
      .filter((line) => !promised.includes(line))
      .map((line) => `Not in the list of scripts/phoneProjects.mjs: ${line}`),
  ];
};

const toLines = (settings) =>
  Object.entries(settings).flatMap(([what, values]) => values.map((value) => `${what}: ${value}`));

const readXml = (...path) => parseDocument(readFileSync(join(...path), 'utf8'), { xmlMode: true });
const childrenOf = ({ children }) => children.filter(({ type }) => type === 'tag');

const readAndroid = (folder) => {
  const main = join(folder, 'android', 'app', 'src', 'main');
  const resources = join(main, 'res');
  const manifest = readXml(main, 'AndroidManifest.xml');
  const [{ attribs: application }] = getElementsByTagName('application', manifest);
  const [{ attribs: activity }] = getElementsByTagName('activity', manifest);
  const readCode = (name) => readFileSync(join(main, 'java', ...android.package.split('.'), name), 'utf8');
  const code = readCode('MainActivity.kt');
  const startCode = readCode('MainApplication.kt');
  const icon = readXml(resources, 'mipmap-anydpi-v26', 'ic_launcher.xml');
  const valuesOf = (name, file) =>
    findAll(({ attribs }) => attribs.name === name, readXml(resources, 'values', file).children).map(
      (value) => textContent(value),
    );
  return {
    'Android, permission': readPermissions(manifest),
    'Android, no need of': getElementsByTagName('uses-feature', manifest)
      .filter(({ attribs }) => attribs['android:required'] === 'false')
      .map(({ attribs }) => attribs['android:name']),
    'Android, link': getElementsByTagName('intent-filter', manifest).flatMap(readLinks),
    'Android, rules of the backup': [
      application['android:fullBackupContent'],
      application['android:dataExtractionRules'],
    ],
    'Android, requests in the clear': [application['android:usesCleartextTraffic'] ?? 'never'],
    'Android, cache of answers': [readCache(startCode, readCacheRemoval(), ' createClientBuilder()')],
    'Android, silent connection': [readPing(startCode)],
    'Android, picture without an answer': [readPictureLimit(startCode)],
    'Android, request with a body': readOrderRules(startCode),
    'Android, next address of a server': readAddressRules(startCode),
    'Android, order to a server that was reached before': [readPatience(startCode)],
    'Android, change that keeps the window': activity['android:configChanges'].split('|'),
    'Android, windows over ours': [code.includes('setHideOverlayWindows(true)') ? 'hidden' : 'shown'],
    'Android, link that a window opens': [
      ...(/fun onNewIntent\([^}]*setIntent\(/.test(code) ? ['the newest'] : []),
      ...(/forgetFormerLink\(savedInstanceState\)[^}]*super\.onCreate\(/.test(code)
        ? ['none if the window is made again']
        : []),
    ],
    'Android, name of the task': [`"${activity['android:taskAffinity']}", ${activity['android:launchMode']}`],
    'Android, logged of an SMS': readSmsLog(),
    'Android, SMS behind another application': [
      /onHostPause\(\) \{[^}]*unregister/.test(readLibrary(`${SMS_LIBRARY}/OtpVerifyModule.java`))
        ? 'missed'
        : 'read',
    ],
    'Android, listener for closed screens': [
      /if \(std::lock_guard<std::mutex> \w+\(\w+\); !screenRemovalListener_\)/.test(
        readLibrary('react-native-screens/android/src/main/cpp/NativeProxy.cpp'),
      )
        ? 'created by one thread at a time'
        : 'created by several threads',
    ],
    'Android, press beside the icon of a header': [
      readLibrary(
        'react-native-screens/android/src/main/java/com/swmansion/rnscreens/ScreenStackHeaderSubview.kt',
      ).includes('clipChildren = false')
        ? 'counts'
        : 'is ignored',
    ],
    'Android, sender of an SMS code': readSmsSenders(),
    'Android, category of a push that names none': [readFallbackChannel(startCode)],
    'Android, touch whose finger is gone': [
      ...(/fun dispatchTouchEvent\([^}]*withoutLostFinger/.test(code) ? ['ignored'] : []),
      ...(/addExtraWindowEventListener\(messages\)/.test(startCode) &&
      /fun onExtraWindowCreate\(.*fun dispatchTouchEvent\([^}]*withoutLostFinger/s.test(startCode)
        ? ['also in messages and panels']
        : []),
    ],
    'Android, photo': [
      ...(/fun startActivityForResult\(.*FLAG_GRANT_WRITE_URI_PERMISSION/s.test(code)
        ? ['the camera may save it']
        : []),
      ...(code.includes('EXTRA_INITIAL_INTENTS')
        ? ['also if a page offers the camera beside the files']
        : []),
    ],
    'Android, what a release makes smaller': Array.from(
      readFileSync(join(folder, 'android', 'gradle.properties'), 'utf8').matchAll(
        /^android\.enable(\w+)InReleaseBuilds=true$/gm,
      ),
      ([, what]) => what,
    ),
    'Android, look': [
      ...valuesOf('expo_system_ui_user_interface_style', 'strings.xml'),
      `darkened by the phone: ${valuesOf('android:forceDarkAllowed', 'styles.xml').join()}`,
      `lines end by their ink: ${valuesOf('android:useBoundsForWidth', 'styles.xml').join()}`,
      `mirrored: ${application['android:supportsRtl']}`,
    ],
    'Android, layer of the icon': childrenOf(childrenOf(icon)[0]).map(({ name }) => name),
    'Android, start picture': valuesOf('windowSplashScreenAnimatedIcon', 'styles.xml'),
  };
};

const readLinks = (filter) =>
  getElementsByTagName('data', filter).map(({ attribs }) => {
    const host = attribs['android:host'];
    const isVerified = filter.attribs['android:autoVerify'] === 'true';
    return `${attribs['android:scheme']}:${host ? `//${host}` : ''}${isVerified ? ', verified' : ''}`;
  });

/**
 * Returns the permissions of the final build: those of the application and its libraries, except those that
 * the application removes.
 */
const readPermissions = (manifest) => {
  const asked = [manifest, ...readLibraries()].flatMap((each) =>
    getElementsByTagName('uses-permission', each).map(({ attribs }) => attribs),
  );
  const nameOf = (permission) => permission['android:name'].replace(/.*\./, '');
  const taken = asked.filter((permission) => permission['tools:node'] === 'remove').map(nameOf);
  return [...new Set(asked.map(nameOf))].filter((name) => !taken.includes(name));
};

/** Returns code of an installed package. The creation of the projects changes some of it before this. */
const readLibrary = (path) => readFileSync(join(root, 'node_modules', path), 'utf8');

const SMS_LIBRARY = 'react-native-otp-verify/android/src/main/java/com/faizal/OtpVerify';

const readSmsLog = () =>
  Array.from(
    readLibrary(`${SMS_LIBRARY}/OtpBroadcastReceiver.java`).matchAll(/\bLog\.\w+\((.*)\)/g),
    ([, logged]) => logged,
  );

/** Returns who may send the codes: a receiver must name the right that it demands of its sender. */
const readSmsSenders = () => {
  const code = readLibrary(`${SMS_LIBRARY}/OtpVerifyModule.java`);
  const receivers = code.match(/\.registerReceiver\([^;]*;/g);
  const isProtected = receivers.every((receiver) => receiver.includes('SmsRetriever.SEND_PERMISSION'));
  return [isProtected ? "only Google's services" : 'any application'];
};

const readFallbackChannel = (startCode) => {
  const code = 'expo-notifications/android/src/main/java/expo/modules/notifications/notifications';
  const library = readLibrary(`${code}/presentation/builders/BaseNotificationBuilder.kt`);
  const [, id] = /FALLBACK_CHANNEL_ID = "(.+)"/.exec(library) ?? [];
  return startCode.includes(`"${id}"`) ? 'ours' : id;
};

/** Returns what the start does with the cache of answers: it must empty it before it replaces the client. */
const readCache = (startCode, removal, replacement) => {
  const places = [removal, replacement].map((line) => startCode.indexOf(line));
  return places[0] >= 0 && places[0] < places[1] ? 'emptied, then none' : 'kept';
};

/** Returns what the client does with a request that has a body. */
const readOrderRules = (startCode) => [
  startCode.includes('chain.proceed(sendOnce(') && startCode.includes('override fun isOneShot() = true')
    ? 'never repeated'
    : 'repeated',
  /\.connectionPool\((\w+)\).*if \(chain\.request\(\)\.body != null\) \1\.evictAll\(\)/s.test(startCode)
    ? 'never on an idle connection'
    : 'on any connection',
];

const readAddressRules = (startCode) => {
  const [, count, unit] = /\.connectTimeout\((\d+), [\w.]+\.(\w+)\)/.exec(startCode) ?? [];
  const isRemembered = /val (\w+) = object : okhttp3\.Dns .*\.sortedBy .*\.dns\(\1\)/s.test(startCode);
  return [
    count ? `after ${count} ${unit.toLowerCase()}` : 'never',
    isRemembered ? 'remembered' : 'forgotten',
  ];
};

/** Returns the limit for such an order. In a network interceptor, this rule would end each request. */
const readPatience = (startCode) => {
  const rule =
    /\.addInterceptor \{[^}]*body != null && reached\.containsKey\([^}]* (\d+)_000 [^}]*\.withConnectTimeout\(/;
  const [, seconds] = rule.exec(startCode) ?? [];
  return seconds ? `may take ${seconds} seconds to connect` : 'has no time of its own';
};

const readPictureLimit = (startCode) => {
  const [, count, unit] = /\.readTimeout\((\d+), [\w.]+\.(\w+)\)/.exec(startCode) ?? [];
  return count ? `fails after ${count} ${unit.toLowerCase()}` : 'waits for ever';
};

const readPing = (startCode) => {
  const [, count, unit] = /\.pingInterval\((\d+), [\w.]+\.(\w+)\)/.exec(startCode) ?? [];
  return count ? `noticed by a ping every ${count} ${unit.toLowerCase()}` : 'never noticed';
};

/** Returns the line that removes the folder in which React Native's own client keeps answers. */
const readCacheRemoval = () => {
  const code = 'react-native/ReactAndroid/src/main/java/com/facebook/react/modules/network';
  const provider = readLibrary(`${code}/OkHttpClientProvider.kt`);
  const [, folder] = /File\(context\.cacheDir, "(.+)"\)/.exec(provider) ?? [];
  return `File(cacheDir, "${folder}").deleteRecursively()`;
};

/** Returns the manifests of the installed packages and of the bank's own modules. */
const readLibraries = () =>
  [join(root, 'node_modules'), join(root, 'modules')]
    .filter((folder) => existsSync(folder))
    .flatMap((folder) =>
      readdirSync(folder).flatMap((name) =>
        name.startsWith('@')
          ? readdirSync(join(folder, name)).map((member) => join(folder, name, member))
          : join(folder, name),
      ),
    )
    .map((library) => join(library, 'android', 'src', 'main', 'AndroidManifest.xml'))
    .filter((path) => existsSync(path))
    .map((path) => readXml(path));

const readIos = (folder) => {
  // Expo makes the name of the project from that of the application.
  const projectFile = readdirSync(join(folder, 'ios')).find((file) => file.endsWith('.xcodeproj'));
  const name = basename(projectFile, '.xcodeproj');
  const project = join(folder, 'ios', name);
  const info = readPlist(project, 'Info.plist');
  const entitlements = readPlist(project, `${name}.entitlements`);
  const icon = join(project, 'Images.xcassets', 'AppIcon.appiconset', 'App-Icon-1024x1024@1x.png');
  const start = getElementsByTagName('image', readXml(project, 'SplashScreen.storyboard'));
  const schemes = info.CFBundleURLTypes.flatMap(({ CFBundleURLSchemes }) => CFBundleURLSchemes);
  const own = readFileSync(join(root, 'app.json'), 'utf8');
  const startCode = readFileSync(join(project, 'AppDelegate.swift'), 'utf8');
  return {
    // A text that isn't ours comes from a library and is in English.
    'iOS, sentence for': Object.keys(info)
      .filter((key) => key.endsWith('UsageDescription'))
      .map((key) => (own.includes(info[key]) ? key : `${key}, "${info[key]}"`)),
    'iOS, language': [info.CFBundleDevelopmentRegion, ...info.CFBundleLocalizations],
    'iOS, link': [
      // The file of the vendor's services adds a link to itself.
      ...schemes
        .filter((scheme) => !scheme.startsWith('com.googleusercontent.'))
        .map((scheme) => `${scheme}:`),
      ...entitlements['com.apple.developer.associated-domains'],
    ],
    'iOS, requests in the clear': Object.keys(info.NSAppTransportSecurity).filter(
      (key) => info.NSAppTransportSecurity[key] !== false,
    ),
    'iOS, cache of answers': [
      readCache(startCode, 'URLCache.shared.removeAllCachedResponses()', 'URLCache.shared = URLCache('),
    ],
    'iOS, folder of the storage': [info.AppGroupIdentifier ?? 'our own'],
    'iOS, asks for live photos': [readLivePhotos()],
    'iOS, answer to a push that arrives': [readAnswerThread()],
    'iOS, shortcut': [
      /performActionFor[^}]*initialAction = shortcutItem/.test(
        readLibrary('expo-quick-actions/ios/AppDelegate.swift'),
      )
        ? 'kept until the program asks'
        : 'lost if the program has not started',
    ],
    'iOS, state of a control': readStates(),
    'iOS, button under the question of a page': readPageButtons(),
    'iOS, look': [info.UIUserInterfaceStyle],
    'iOS, colour of the icon': [`#${PNG.sync.read(readFileSync(icon)).data.toString('hex', 0, 3)}`],
    'iOS, start picture': start.map(({ attribs }) => attribs.name),
  };
};

/** Tells whether the library asks each photo if it is a live one. */
const readLivePhotos = () =>
  /contains\(\.livePhotos\) && .*PHLivePhoto/.test(readLibrary('expo-image-picker/ios/MediaHandler.swift'))
    ? 'only if they are wanted'
    : 'always';

/** Returns the thread on which the library for pushes takes our answer. */
const readAnswerThread = () => {
  const code = readLibrary(
    'expo-notifications/ios/ExpoNotifications/Notifications/Handler/HandlerModule.swift',
  );
  return /AsyncFunction\("handleNotificationAsync"\).*?\n {4}\}\n {4}\.runOnQueue\(\.main\)/s.test(code)
    ? 'on the main thread'
    : 'on any thread';
};

/** Returns the French words for the state of a control, if the build packs them. */
const readStates = () => {
  const [packed] = readLibrary('react-native/React-Core.podspec')
    .match(/resource_bundles? .*/g)
    .slice(-1);
  const words = readLibrary('react-native/React/I18n/strings/fr.lproj/Localizable.strings');
  return packed.includes('RCTI18nStrings')
    ? Array.from(words.matchAll(/^"[\w-]+" = "(.+)";$/gm), ([, word]) => word)
    : ['in English'];
};

/** Returns the buttons of the messages that a page of the bank can open. */
const readPageButtons = () => {
  const code = readLibrary('react-native-webview/apple/RNCWebViewImpl.m');
  return [...new Set(Array.from(code.matchAll(/actionWithTitle:@"(.+?)"/g), ([, title]) => title))];
};

const readPlist = (...path) => toValue(childrenOf(getElementsByTagName('plist', readXml(...path))[0])[0]);

const toValue = (element) => {
  const parts = childrenOf(element);
  switch (element.name) {
    case 'dict':
      return Object.fromEntries(
        parts.flatMap((part, place) =>
          part.name === 'key' ? [[textContent(part), toValue(parts[place + 1])]] : [],
        ),
      );
    case 'array':
      return parts.map(toValue);
    case 'true':
    case 'false':
      return element.name === 'true';
    default:
      return textContent(element);
  }
};
