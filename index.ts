if (process.env.EXPO_PUBLIC_GALLERY === '1') {
  require('./packages/components/gallery');
} else {
  require('./src/app/start');
}
