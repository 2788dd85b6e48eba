/*
 * Runs the screen through one sharing and two copies, with the clipboard and the system's sheet
 * replaced by spies.
 */
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { themeWrapper } from '@zq/components';
import { OobSDKWrapper } from '@zq/oob-sdk';
import { clipboard } from '@zq/platform';
import { Share } from 'react-native';
import { SSEInfoScreen } from './SSEInfoScreen';

test('shares the details of the SDK, and confirms a copy only if it succeeded', async () => {
  // The first copy reports a failure and the later ones succeed, so the order of the two presses
  // below matters.
  const setText = jest.spyOn(clipboard, 'setText').mockResolvedValueOnce(false).mockResolvedValue(true);
  const share = jest.spyOn(Share, 'share').mockRejectedValue(new Error('no sheet'));
  await OobSDKWrapper.checkSDK();
  render(
    themeWrapper(
      <NavigationContainer>
        <SSEInfoScreen />
      </NavigationContainer>,
    ),
  );
  // The tile appears once the details are read. Before that, the share button is disabled and a
  // press would do nothing.
  const version = await screen.findByTestId('tile-sdkVersion');
  fireEvent.press(screen.getByRole('button', { name: 'Partager' }));
  expect(JSON.parse((share.mock.calls[0][0] as { message: string }).message)).toMatchObject({
    sdkVersion: '5.1',
  });

  fireEvent.press(version);
  // Waits for the first copy, so that the missing confirmation is checked after the attempt and
  // not before it.
  await waitFor(() => expect(setText).toHaveBeenCalledWith('5.1'));
  expect(screen.queryByText('sdkVersion copié')).toBeNull();
  fireEvent.press(version);
  expect(await screen.findByText('sdkVersion copié')).toBeOnTheScreen();
});
