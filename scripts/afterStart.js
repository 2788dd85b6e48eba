const { relative, sep } = require('node:path');

/**
 * What the program names from its start on, though no first screen needs it. In a browser it comes in the script after
 * the start's, together with whatever only it needs; a phone has everything at once.
 */
const afterStart = [
  /^packages\/components\/src\/icons\/icons\./,
  /^packages\/authentication-(csa|virtual-keyboard)\/src\/(?!index)/,
  // Stores are made when they are first read. The first screens read these few.
  /^src\/(?!web\/adverts|home\/(rating|alerts)|app|security\/authentication\/last-connection|welcome\/gauge\/GaugeStore)[\w-]+\/.*Store\.ts$/,
  /^src\/(?!web\/adverts|welcome\/gauge|home\/alerts)([\w-]+\/){1,2}services(\/\w+)?\.ts$/,
  // What the phone's modules are made of: a browser has few of them.
  /^node_modules\/expo-modules-core\//,
  // Only a header or tabs compute with colours.
  /^node_modules\/color(-\w+)?\//,
  /^node_modules\/@react-navigation\/routers\/lib\/module\/(Drawer|Switch|Tab)Router\./,
  /^node_modules\/react-native-web\/dist\/exports\/(FlatList|Modal|SectionList|TextInput|VirtualizedList)\//,
];

/** Finished scripts name no files: these modules are known by their numbers, from this one on. */
const FIRST_NUMBER = 30_000;
exports.FIRST_NUMBER = FIRST_NUMBER;

/** Numbers the modules as the bundler does, these in a range of their own. */
exports.numberModules = (createNumbers, root) => () => {
  const numberOf = createNumbers();
  return (path) => {
    const file = relative(root, path).replaceAll(sep, '/');
    return numberOf(path) + (afterStart.some((pattern) => pattern.test(file)) ? FIRST_NUMBER : 0);
  };
};
