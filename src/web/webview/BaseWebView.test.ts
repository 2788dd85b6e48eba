/*
 * Checks that the zoom limit stays between 1 and 1.2.
 */
import { viewportScript } from './BaseWebView';

test.each([
  [0.85, 1],
  [1.1, 1.1],
  [2, 1.2],
])('a text size of %d lets an iPhone zoom up to %d', (fontScale, zoom) =>
  expect(viewportScript(fontScale)).toContain(`maximum-scale=${zoom},`),
);
