/*
 * Calls the popin, date picker and full screen methods on a page from `createPage`, then checks
 * the state that they leave and the scripts that the page receives. The popin tests press the
 * buttons held in the modal content themselves, because the answers come from those closures.
 */
import { Base64 } from '@zq/core';
import { createPage } from './callMethod';
import { preselect } from './WebViewBridgeShowDatePicker';

/**
 * Returns the page beside its modal content, so that a test can press a button and then read what
 * this same page was told.
 */
const popin = async (name: 'ouvrirPopin' | 'ouvrirPopinV2', parameters: object) => {
  const page = createPage();
  await page.call(name, parameters);
  return { ...page.state.modalContent, page };
};

// A label 'Annuler' goes to the end, and any other goes to the front, so 'Oui' followed by 'Non'
// gives 'Non', 'Oui'. In the last row, 'constructor' is a name that every plain object inherits,
// and it must still give 'dialog'. The missing label becomes an empty text, hence the two spaces.
test.each([
  [
    'puts a cancel button last',
    { typeMessage: 'ERROR', libelleBouton1: 'Annuler', libelleBouton2: 'Continuer' },
    'error',
    ['primary Continuer clicPopinBouton2("1");', 'dark-outline Annuler clicPopinBouton1("0");'],
  ],
  [
    'puts the second button first if none cancels',
    { typeMessage: 'INFO', libelleBouton1: 'Oui', libelleBouton2: 'Non' },
    'info',
    ['primary Non clicPopinBouton2("1");', 'primary Oui clicPopinBouton1("0");'],
  ],
  [
    'always shows the first button',
    { typeMessage: 'constructor' },
    'dialog',
    ['primary  clicPopinBouton1("0");'],
  ],
])('ouvrirPopin: %s', async (_, parameters, kind, expected) => {
  const { typepopin, buttons, onRequestClose, page } = await popin('ouvrirPopin', parameters);
  expect(typepopin).toBe(kind);
  expect(
    buttons.map(({ theme, text, onPress }) => {
      // The answer is taken off the list right after the press, which pairs it with its button and
      // leaves the list empty for the check after the close.
      onPress();
      return `${theme} ${text} ${page.answers.pop()}`;
    }),
  ).toEqual(expected);
  onRequestClose();
  expect(page.answers).toEqual([]);
});

test('ouvrirPopinV2 answers with the position of the button as a number, and with a text after a close', async () => {
  const { typepopin, description, buttons, onRequestClose, page } = await popin('ouvrirPopinV2', {
    typepopin: 'ERROR',
    isMessageB64: 'false',
    message: Base64.encode('<b>Épargne</b>'),
    boutons: [{ label: 'Non' }, { label: 'Oui', color: 'G' }],
  });
  // 'ERROR' is an error word for `ouvrirPopin` only. This method knows 'ERR', so the kind falls
  // back to 'dialog'.
  expect([typepopin, description]).toEqual(['dialog', '<b>Épargne</b>']);
  expect(buttons.map(({ theme }) => theme)).toEqual(['dark-outline', 'primary']);
  // The button at index 1 answers 2, because positions start at 1. The close answers with the
  // quoted "0", which no button can send.
  buttons[1]?.onPress();
  onRequestClose();
  expect(page.answers).toEqual(['callback_ouvrirPopinV2(2);', 'callback_ouvrirPopinV2("0");']);
});

test('shows a message as it is if it isn’t encoded as the page says', async () => {
  // This text isn't valid Base64, so the decoding fails and the original text is kept.
  const { description } = await popin('ouvrirPopinV2', { isMessageB64: 'false', message: 'Bien reçu !' });
  expect(description).toBe('Bien reçu !');
});

// A day within the limits is kept, and a missing limit doesn't count. A day outside them gives the
// earliest day, even if it is too late: 25/03 with a range from 10/03 to 20/03 gives 10/03, not
// 20/03.
test.each([
  ['05/03/2026', '', '01/01/2026', '2026-03-05'],
  ['05/03/2026', '10/03/2026', '20/03/2026', '2026-03-10'],
  ['25/03/2026', '10/03/2026', '20/03/2026', '2026-03-10'],
  ['', '10/03/1990', '20/03/1990', '1990-03-10'],
])('for %s between "%s" and "%s", the picker first shows %s', (datePre, dateMin, dateMax, day) =>
  expect(preselect(datePre, dateMin, dateMax).toISOString()).toBe(`${day}T00:00:00.000Z`),
);

test.each([
  [{ pleinEcranBool: 'true' }, { isFullScreenEnabled: true, isCloseButtonVisible: true }],
  [{ pleinEcranBool: 'true', closeButtonVisible: 'false' }, { isCloseButtonVisible: false }],
  [
    { pleinEcranBool: true, rotationBool: 'true' },
    { isFullScreenEnabled: false, isRotationActive: true },
  ],
])('rotationPleinEcran reads %j, but only for a page on a screen', async (parameters, expected) => {
  // Both calls use one page, and the one without a navigation must come first: it has to leave the
  // flag undefined before the second call sets it.
  const page = createPage();
  await page.call('rotationPleinEcran', parameters);
  expect(page.state.isFullScreenEnabled).toBeUndefined();
  await page.call('rotationPleinEcran', parameters, {
    navigation: { isFocused: () => true, setOptions: () => {}, setParams: () => {} },
  });
  expect(page.state).toMatchObject(expected);
});
