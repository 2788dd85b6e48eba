const { format } = require('node:util');

// A warning of a passing test is scrolled past, and hides the one that matters: here it fails the test that brings it.

/** What the tools say of our ways or of the tests', and what we know better. */
const KNOWN = [
  // A browser's address only counts the screens, so their parameters may hold functions.
  'Non-serializable values were found in the navigation state',
  // What a test draws has no place on a screen.
  'animatedRef is not initialized in useScrollOffset',
  // The tests' preset passes itself off as its makers' own application.
  "'Splashscreen.setOptions' cannot be used in Expo Go",
];

// Stores change when the bank answers, whatever React is doing. No test wraps that: each waits for what it looks at.
beforeEach(() => {
  globalThis.IS_REACT_ACT_ENVIRONMENT = false;
});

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
// What is taken away after a test can warn too.
afterAll(failOnWarnings);
