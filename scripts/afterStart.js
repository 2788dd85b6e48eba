const { relative, sep } = require('node:path');

/**
 * Modules that the program refers to at its start, although no first screen needs them. A browser loads them
 * in a second script, together with the modules that only they need. A phone loads everything at once.
 */
const afterStart = [
  /^packages\/components\/src\/icons\/icons\./,
  /^packages\/authentication-(csa|virtual-keyboard)\/src\/(?!index)/,
  // A store is created when it is first read. The exceptions in these patterns are read by the first screens.
  /^src\/(?!web\/adverts|home\/(rating|alerts)|app|security\/authentication\/last-connection|welcome\/gauge\/GaugeStore)[\w-]+\/.*Store\.ts$/,
  /^src\/(?!web\/adverts|welcome\/gauge|home\/alerts)([\w-]+\/){1,2}services(\/\w+)?\.ts$/,
  // Base of the modules for phones, of which a browser needs few.
  /^node_modules\/expo-modules-core\//,
  // Only headers and tabs calculate with colours.
  /^node_modules\/color(-\w+)?\//,
  /^node_modules\/@react-navigation\/routers\/lib\/module\/(Drawer|Switch|Tab)Router\./,
  // The application has its own addresses, see `linking`. Only a link needs those of the library.
  /^node_modules\/@react-navigation\/core\/lib\/module\/(getPathFromState|getStateFromPath|validatePathConfig)\./,
  /^node_modules\/react-native-web\/dist\/exports\/(FlatList|Modal|SectionList|TextInput|VirtualizedList)\//,
];

/**
 * First number of these modules. Built scripts contain no file names, so the numbers show which modules these
 * are.
 */
const FIRST_NUMBER = 30_000;
exports.FIRST_NUMBER = FIRST_NUMBER;

/** Numbers the modules as the bundler does, but gives these modules a range of their own. */
exports.numberModules = (createNumbers, root) => () => {
  const numberOf = createNumbers();
  return (path) => {
    const file = relative(root, path).replaceAll(sep, '/');
    return numberOf(path) + (afterStart.some((pattern) => pattern.test(file)) ? FIRST_NUMBER : 0);
  };
};
