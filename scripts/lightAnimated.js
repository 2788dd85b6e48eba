/**
 * Parts of the animation library that every stack of screens needs: a number that moves, and views that
 * follow it.
 */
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

/** Names of all other parts, such as springs, curves and sums. They load when something is animated. */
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
 * Replaces the browser's animation library, which loads too much at once. For example, its animated lists
 * need every kind of list.
 */
export default animated;
