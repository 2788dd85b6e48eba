import './packages/platform/builtIns';
// Teaches the bundle to load screens when they are first opened, so it comes before all of them.
import 'expo';

// A build can hold another page instead of the application; the bundler leaves the other ones out.
if (process.env.EXPO_PUBLIC_GALLERY === '1') {
  require('./packages/components/gallery');
} else if (process.env.EXPO_PUBLIC_BENCH === 'blank') {
  require('./bench/blank');
} else if (process.env.EXPO_PUBLIC_BENCH === 'yardsticks') {
  require('./bench/yardsticks');
} else {
  require('./src/app/start');
}
