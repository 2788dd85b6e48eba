import './packages/platform/builtIns';
// Lets the application load a screen's code when the screen first opens. It must come before all screens.
import 'expo';

// Some builds show another page here (`metro.config.js`).
require('./src/app/start');
