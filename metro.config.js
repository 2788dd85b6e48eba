const http = require('node:http');
const { getDefaultConfig } = require('expo/metro-config');
const bankSections = require('./sandbox/pages/sections.json');
const { numberModules } = require('./scripts/afterStart');

const config = getDefaultConfig(__dirname);

// A module runs when it is first used: taking a button from the design system must not run the carousel.
config.transformer.getTransformOptions = async () => ({
  transform: { inlineRequires: true },
});

// What runs in the bank's pages instead of here travels as a text.
config.transformer.babelTransformerPath = require.resolve('./scripts/textTransformer.js');

// The engine that draws animations in a browser is served like a picture.
config.resolver.assetExts.push('wasm');

// So that scripts/splitSharedCode.mjs knows what a start does without.
config.serializer.createModuleIdFactory = numberModules(config.serializer.createModuleIdFactory, __dirname);

// What a browser's start does with less of, by the name under which the kits ask for it.
const lighter = [
  [/^react-native-web\/dist\/exports\/Animated$/, require.resolve('./scripts/lightAnimated.js')],
  [/\/modules\/prefixStyles$/, require.resolve('./scripts/lightPrefixes.js')],
  [/\/modules\/useHover$/, require.resolve('./scripts/lightHover.js')],
  [/^color$/, require.resolve('./scripts/lightColor.js')],
];

// Builds with another page in the place of the application. They share what has been compiled, which a setting that is
// written into the modules would prevent.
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

// Build settings are written into the modules that read them, so a module built with others is another module.
const settings = Object.keys(process.env).filter((name) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.toSorted().map((name) => [name, process.env[name]]));

// In development the page and the bank share one origin, as in the built version.
const { BANK_URL } = process.env;

if (BANK_URL) {
  config.server.enhanceMiddleware = (serveBundle) => (request, response, next) => {
    const [, section] = request.url.split(/[/?#]/);
    // Frames show nothing but pages of the bank.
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
