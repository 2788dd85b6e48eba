/*
 * Checks the texts that customers read: error messages by code, and dates.
 * `configureErrorMessages` returns a function that maps a code to its message, and most cases
 * share the one made here.
 */
import { ErrorCode } from './ErrorCode';
import { configureErrorMessages } from './errorMessages';
import { formatUtcDate } from './formatters';

const toMessage = configureErrorMessages('PRI', 'Vigilo');

// `toBe` compares whole texts, so the final full stop that sets '96' apart from '93' counts.
test.each([
  [ErrorCode.STORAGE_CLEARED, 'Enrolement obligatoire'],
  ['93', 'Le service est momentanément indisponible. Merci de bien vouloir nous en excuser'],
  ['96', 'Le service est momentanément indisponible. Merci de bien vouloir nous en excuser.'],
  ['97', 'Le délai de validation a expiré. Votre opération n’a pas été exécutée.'],
  ['oob_non_enrole', 'Le service est momentanément indisponible.'],
  [undefined, 'Le service est momentanément indisponible.'],
])('the message for the code %p: %s', (code, message) => expect(toMessage(code)).toBe(message));

test('messages contain the application’s own names and number of phones', () => {
  // `[^]*` also matches line breaks, which `.` doesn't.
  expect(toMessage('03')).toMatch(/de 2 accès Vigilo actifs\.\n\n[^]*votre Conseiller Client\.$/);
  expect(configureErrorMessages('ENT', 'Gardiq')('oob_nb_max_enrolements')).toMatch(
    /de 5 accès Gardiq actifs\.\n\n[^]*votre administrateur\.$/,
  );
});

// Seconds make a date unknown, and so does 31 February, which a lenient parser could turn into 2
// March.
test.each([
  ['2024-03-05T14:07Z', '05/03/2024 - 14:07'],
  ['2024-03-05T14:07:00Z', 'Inconnue'],
  ['2024-02-31T14:07Z', 'Inconnue'],
  ['', 'Inconnue'],
  [undefined, 'Inconnue'],
])('shows the date %p as %s', (text, shown) => expect(formatUtcDate(text)).toBe(shown));
