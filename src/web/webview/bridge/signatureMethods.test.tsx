/*
 * Renders the signature panel against a test bank, starts a signature from a page and types the
 * code on the keypad. What matters is the order: the panel must be gone when the script reaches
 * the page.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { ModalContextProvider, themeWrapper } from '@zq/components';
import { SDKProvider, type SDKConfiguration } from '@zq/core';
import { makeRootStore } from '@/app/store/RootStore';
import { SignatureModal } from '@/security/signature/SignatureModal';
import { provideRootStore } from '@/shared/store/access';
import { connectToBank } from '../../../../sandbox/testing';
import { createPage } from './callMethod';

const config = { zqSiteBaseUrl: 'https://bank.test', oobSiteBaseUrl: 'https://bank.test' };
const findKeypad = () => screen.queryByText(/veuillez saisir votre code secret/);

test('a page gets a signature once its panel has closed, so that it can show a message at once', async () => {
  connectToBank().signIn('10000001');
  provideRootStore(makeRootStore());
  render(
    themeWrapper(
      <SDKProvider config={config as SDKConfiguration}>
        <ModalContextProvider>
          <SignatureModal />
        </ModalContextProvider>
      </SDKProvider>,
    ),
  );
  // The check runs at the very moment of the answer. If the keypad is still there, it throws, and
  // the mock then counts as called but not as returned.
  const answer = jest.fn((_script: string) => expect(findKeypad()).toBeNull());
  const webview = { injectJavaScript: answer, goBack: () => {} };
  // The call isn't awaited, because it can only settle after the code has been typed below.
  act(() => void createPage().call('signature', { action_level: '50' }, { webview }));

  // Waits for the keypad to appear, then uses its first key for all six presses, whichever digit
  // it bears.
  const [key] = await screen.findAllByRole('button', { name: /touche$/ });
  for (let press = 0; press < 6; press++) {
    fireEvent.press(key);
  }
  fireEvent.press(screen.getByRole('button', { name: 'Valider le code secret' }));
  await waitFor(() => expect(answer).toHaveReturned());
  expect(answer).toHaveBeenCalledWith(expect.stringContaining('signatureReussie'));
});
