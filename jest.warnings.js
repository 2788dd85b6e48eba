const { format } = require('node:util');

// A warning makes its test fail. In a passing test, nobody would notice it, and it would hide one that
// matters.

/** Warnings that don't apply here. */
const KNOWN = [
  // Route parameters may hold functions, because a browser's address only contains the number of screens.
  'Non-serializable values were found in the navigation state',
  // Components in a test have no place on a screen.
  'animatedRef is not initialized in useScrollOffset',
  // The preset for the tests pretends to run in Expo Go.
  "'Splashscreen.setOptions' cannot be used in Expo Go",
];

// Stores change whenever the bank answers. Tests don't wrap these changes in `act`, but wait for what they
// check.
beforeEach(() => {
  globalThis.IS_REACT_ACT_ENVIRONMENT = false;
});

// A failed test can leave its fake timers on. Each later test of its file would then wait in vain.
beforeEach(() => jest.useRealTimers());

const warnings = [];

for (const level of ['warn', 'error']) {
  const note = (...parts) => {
    const text = format(...parts.map((part) => (part instanceof Error ? part.message : part)));
    if (!KNOWN.some((known) => text.includes(known))) {
      const warning = new Error(`console.${level}: ${text}`);
      Error.captureStackTrace(warning, note);
      warnings.push(warning);
    }
  };
  console[level] = note;
}

const failOnWarnings = () => {
  const [first, ...others] = warnings.splice(0);
  if (first) {
    first.message += others.map(({ message }) => `\n${message}`).join('');
    throw first;
  }
};

afterEach(failOnWarnings);
// The clean-up after a test can cause warnings, too.
afterAll(failOnWarnings);
