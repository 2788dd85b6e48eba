// Teaches the bundle to load screens when they are first opened, so it comes before everything else.
import 'expo';

if (process.env.EXPO_PUBLIC_GALLERY === '1') {
  require('./packages/components/gallery');
} else {
  require('./src/app/start');
}
