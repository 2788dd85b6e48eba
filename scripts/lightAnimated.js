/** What every stack of screens takes: a number that moves, and a view that follows it. */
const animated = {
  get Value() {
    return require('react-native-web/dist/vendor/react-native/Animated/nodes/AnimatedValue').default;
  },
  get FlatList() {
    return require('react-native-web/dist/vendor/react-native/Animated/components/AnimatedFlatList').default;
  },
  get Image() {
    return require('react-native-web/dist/vendor/react-native/Animated/components/AnimatedImage').default;
  },
  get ScrollView() {
    return require('react-native-web/dist/vendor/react-native/Animated/components/AnimatedScrollView')
      .default;
  },
  get SectionList() {
    return require('react-native-web/dist/vendor/react-native/Animated/components/AnimatedSectionList')
      .default;
  },
  get Text() {
    return require('react-native-web/dist/vendor/react-native/Animated/components/AnimatedText').default;
  },
  get View() {
    return require('react-native-web/dist/vendor/react-native/Animated/components/AnimatedView').default;
  },
};

/** All else comes when something is to move: springs and curves, sums and products. */
const rest = `
  Color Event Interpolation Node ValueXY createAnimatedComponent
  add subtract divide multiply modulo diffClamp
  decay timing spring delay sequence parallel stagger loop
  event attachNativeEvent forkEvent unforkEvent`;
for (const name of rest.trim().split(/\s+/)) {
  Object.defineProperty(animated, name, {
    enumerable: true,
    get: () =>
      require('react-native-web/dist/vendor/react-native/Animated/AnimatedImplementation').default[name],
  });
}

/**
 * The browser's animation kit without what it brings along unasked: its animated lists alone pull in every kind of
 * list.
 */
export default animated;
