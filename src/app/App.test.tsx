/*
 * Keeps the fonts pending by hand and compares what App draws before and after they arrive.
 */
import { act, render, screen } from '@testing-library/react-native';
import { loadAsync } from 'expo-font';
import { remoteConfigStart } from '@/shared/remote-config';
import { App } from './App';
import { storedDataStart } from './migrateStoredData';

jest.mock('expo-font', () => ({ loadAsync: jest.fn() }));
// A plain string serves as the component, so the drawn tree shows its name as type.
jest.mock('./AppRoot', () => ({ AppRoot: 'AppRoot' }));

test("draws no text on a phone before its fonts are ready, because the text would keep the system's font", async () => {
  let bringFonts = () => {};
  jest.mocked(loadAsync).mockReturnValue(
    new Promise((resolve) => {
      bringFonts = resolve;
    }),
  );
  render(<App />);
  // These two finish first, which leaves the fonts as the condition still missing.
  await act(() => Promise.all([storedDataStart.begin(), remoteConfigStart.begin()]));
  expect(screen.toJSON()).not.toMatchObject({ type: 'AppRoot' });
  await act(async () => bringFonts());
  expect(screen.toJSON()).toMatchObject({ type: 'AppRoot' });
});
