import './packages/platform/builtIns';
// Teaches the bundle to load screens when they are first opened, so it comes before all of them.
import 'expo';

// In some builds another page takes its place (`metro.config.js`).
require('./src/app/start');
