/*
 * Checks the three heights that the hook derives from the top inset and the platform. Each case
 * sets the platform, renders the hook inside a provider with fixed metrics and compares the whole
 * result.
 */
import { renderHook } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { useStackHeaderHeights } from './useStackHeaderHeights';

const heightsBelow = (top: number) =>
  renderHook(useStackHeaderHeights, {
    wrapper: ({ children }) => (
      <SafeAreaProvider
        initialMetrics={{
          frame: { x: 0, y: 0, width: 390, height: 844 },
          insets: { top, bottom: 0, left: 0, right: 0 },
        }}
      >
        {children}
      </SafeAreaProvider>
    ),
  }).result.current;

// Restores `Platform.OS`, which would otherwise stay replaced for the next case.
afterEach(() => jest.restoreAllMocks());

// An inset of 59 is above 50, so iOS gives 59 - 5 = 54 and 54 + 44 = 98.
test.each([
  ['ios', 47, { statusBarHeight: 47, headerBarHeight: 44, fullHeaderHeight: 91 }],
  ['ios', 59, { statusBarHeight: 54, headerBarHeight: 44, fullHeaderHeight: 98 }],
  ['android', 59, { statusBarHeight: 59, headerBarHeight: 64, fullHeaderHeight: 123 }],
] as const)('returns the heights on %s with a top inset of %s', (platform, top, heights) => {
  jest.replaceProperty(Platform, 'OS', platform);
  expect(heightsBelow(top)).toEqual(heights);
});
