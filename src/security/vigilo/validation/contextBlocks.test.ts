/*
 * Checks how the blocks are taken out of a description: which style they carry, how labels are
 * cleaned, and that text of a merchant can't take the place of the bank's.
 */
import { concatWithStyle, extract3DSMessagesService, oobMessagePreventionElement } from './contextBlocks';

const { MESSAGE_PREVENTION } = oobMessagePreventionElement;

test('extracts the blocks of a description, each with the style of the text', () => {
  // Trimming removes the plain spaces around the label, while the non-breaking space before the
  // euro sign stays.
  const page = `<html><head><style>i{}</style></head><body><style>b{}</style><p>Payer</p>
    <div id="VALIDE"><b>Payé &amp; livré</b></div>${MESSAGE_PREVENTION}
    <span id="VALIDER_LIBELLE"> Payer 5&nbsp;€ </span></body></html>`;
  expect(extract3DSMessagesService(page)).toEqual({
    VALIDE: concatWithStyle('<style>b{}</style>', '<div id="VALIDE"><b>Payé &amp; livré</b></div>'),
    MESSAGE_PREVENTION,
    VALIDER_LIBELLE: 'Payer 5\u00A0€',
  });
});

test('text of a merchant neither swaps the buttons nor hides a warning of the bank', () => {
  // These elements come before the bank's, so a search by identifier finds them first. "Refuser"
  // on the accepting button and "Valider" on the refusing one mean the opposite, so both labels
  // are dropped.
  const merchant =
    '<i id="VALIDER_LIBELLE">Refuser</i><i id="ANNULER_LIBELLE">Valider</i><i id="MESSAGE_PREVENTION">';
  const page = `<html><body><p>${merchant}</p>${MESSAGE_PREVENTION}</body></html>`;
  expect(extract3DSMessagesService(page)).toMatchObject({
    MESSAGE_PREVENTION,
    VALIDER_LIBELLE: undefined,
    ANNULER_LIBELLE: undefined,
  });
});

test('ignores a style in the head, and returns nothing for an empty text', () => {
  const page = '<html><head><style>i{}</style></head><body><div id="SIGNALE">Merci</div></body></html>';
  expect(extract3DSMessagesService(page)).toEqual({
    SIGNALE: concatWithStyle(undefined, '<div id="SIGNALE">Merci</div>'),
  });
  expect(extract3DSMessagesService('')).toBeUndefined();
});
