const http = require('node:http');
const { getDefaultConfig } = require('expo/metro-config');
const bankSections = require('./sandbox/pages/sections.json');
const { numberModules } = require('./scripts/afterStart');
const { isRelease, takeStoreSettings } = require('./scripts/storeSettings');

if (isRelease(process.argv)) {
  takeStoreSettings(__dirname);
}

const config = getDefaultConfig(__dirname);

// Runs a module only when it is first used. An import of a button from the design system must not run the
// carousel.
config.transformer.getTransformOptions = async () => ({
  transform: { inlineRequires: true },
});

// Turns the scripts for the bank's pages into texts, because they don't run in the application itself.
config.transformer.babelTransformerPath = require.resolve('./scripts/textTransformer.js');

// Serves the engine that draws animations in a browser as a file, like a picture.
config.resolver.assetExts.push('wasm');

// `scripts/splitSharedCode.mjs` reads from these numbers which modules a start doesn't need.
config.serializer.createModuleIdFactory = numberModules(config.serializer.createModuleIdFactory, __dirname);

// Modules that a browser's start replaces by lighter ones, by the names under which libraries import them.
const lighter = [
  [/^react-native-web\/dist\/exports\/Animated$/, require.resolve('./scripts/lightAnimated.js')],
  [/\/modules\/prefixStyles$/, require.resolve('./scripts/lightPrefixes.js')],
  [/\/modules\/useHover$/, require.resolve('./scripts/lightHover.js')],
  [/^color$/, require.resolve('./scripts/lightColor.js')],
];

// Builds that show another page instead of the application. They share the compiled modules. A setting that
// is written into the modules would prevent that.
const pages = {
  gallery: './packages/components/gallery',
  blank: './bench/blank',
  yardsticks: './bench/yardsticks',
};
const page = pages[process.env.BUILT_PAGE];

config.resolver.resolveRequest = (context, name, platform) => {
  if (page && name === './src/app/start') {
    return context.resolveRequest(context, page, platform);
  }
  const [, filePath] = (platform === 'web' && lighter.find(([pattern]) => pattern.test(name))) || [];
  return filePath ? { type: 'sourceFile', filePath } : context.resolveRequest(context, name, platform);
};

// Build settings and `app.json` are written into the modules that read them. So the cache only fits builds with
// the same ones.
const settings = Object.keys(process.env).filter((name) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify([
  require('./app.json'),
  ...settings.toSorted().map((name) => [name, process.env[name]]),
]);

// In development the page and the bank share one origin, as in the built version.
const { BANK_URL } = process.env;

if (BANK_URL) {
  config.server.enhanceMiddleware = (serveBundle) => (request, response, next) => {
    const [, section] = request.url.split(/[/?#]/);
    // Frames only show pages of the bank.
    if (!bankSections.includes(section) && request.headers['sec-fetch-dest'] !== 'iframe') {
      serveBundle(request, response, next);
      return;
    }
    const forwarded = http.request(
      new URL(request.url, BANK_URL),
      { method: request.method, headers: request.headers },
      (answer) => {
        response.writeHead(answer.statusCode, answer.headers);
        answer.pipe(response);
      },
    );
    forwarded.on('error', next);
    request.pipe(forwarded);
  };
}

module.exports = config;
