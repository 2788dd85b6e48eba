/*
 * Mounts the hook in a component that renders nothing and puts a probe in place of the native
 * keyboard module, so the tests decide what the phone reports about its keyboard. They then look
 * at the warning on screen, the intent sent by its button and the errors recorded.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ModalContextProvider } from '@zq/components';
import { crashlytics } from '@zq/platform';
import { Linking, Platform, TurboModuleRegistry } from 'react-native';
import { useThirdPartyKeyboardCheck } from './useThirdPartyKeyboardCheck';

const Form = () => {
  useThirdPartyKeyboardCheck();
  return null;
};

const openForm = () =>
  render(
    <ModalContextProvider>
      <Form />
    </ModalContextProvider>,
  );

/**
 * Names other than `KeyboardThirdParty` get null, so no real native module answers by accident.
 */
const connect = (probe: object | null) =>
  jest
    .spyOn(TurboModuleRegistry, 'get')
    .mockImplementation((name) => (name === 'KeyboardThirdParty' ? probe : null));

/**
 * A timer callback runs after the promise callbacks already queued, so the probe's answer has
 * reached the hook by then.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 0));

test('warns about a third-party keyboard and opens the settings for keyboards', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  connect({ isKeyboardThirdPartyEnabled: async () => true });
  const openSettings = jest.spyOn(Linking, 'sendIntent').mockResolvedValue();
  openForm();
  expect(await screen.findByText('Clavier tiers détecté')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Paramétrer mon clavier'));
  await settle();
  await settle();
  expect(openSettings).toHaveBeenCalledWith('android.settings.INPUT_METHOD_SETTINGS');
});

test.each([
  ['ios', 0],
  ['android', 1],
] as const)(
  'on %s, a build without the keyboard module shows no warning and reports %i errors',
  async (os, reports) => {
    jest.replaceProperty(Platform, 'OS', os);
    connect(null);
    // The reset drops calls that an earlier case may have left on the spy. The count then covers
    // this case alone.
    const record = jest.spyOn(crashlytics, 'recordError').mockReset();
    openForm();
    await settle();
    expect(screen.queryByText('Clavier tiers détecté')).toBeNull();
    expect(record).toHaveBeenCalledTimes(reports);
  },
);
