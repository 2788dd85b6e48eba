/*
 * Checks two contracts of the error classes: the exact sentence that a customer reads for each
 * kind, and the separation of consumed errors from technical ones. Both kinds are told apart by
 * `instanceof`, so the class hierarchy matters here and not only the fields.
 */
import {
  AbstractUserFriendlyError,
  ConsumedError,
  HTTPError,
  InterruptionServiceError,
  NetworkError,
  ResponseFormatError,
  SlowNetworkError,
  TechnicalError,
  isConsumedError,
} from '.';

/**
 * Written out instead of imported, so that a changed sentence in the error classes makes the table
 * fail.
 */
const UNAVAILABLE = 'Service momentanément indisponible. Merci de réessayer ultérieurement.';

// Only the interruption takes its sentence from its argument, here a non-empty `action`. The
// others have fixed ones.
test.each<[AbstractUserFriendlyError, string]>([
  [new HTTPError(), UNAVAILABLE],
  [new ResponseFormatError(), UNAVAILABLE],
  [new NetworkError(), 'Une erreur est survenue.\nMerci de réessayer.'],
  [new SlowNetworkError(), 'Connexion lente. Merci de vérifier votre connexion internet avant de réessayer.'],
  [new InterruptionServiceError({ raison: 'err_is', action: 'Fermé cette nuit.' }), 'Fermé cette nuit.'],
])('%s has a sentence for the customer', (error, message) => {
  expect(error.userFriendlyMessage).toBe(message);
  expect(error).toBeInstanceOf(AbstractUserFriendlyError);
});

test('a consumed error does not count as a technical error, nor a technical error as a consumed one', () => {
  class RefusedKeypadError extends TechnicalError {
    override name = 'RefusedKeypadError';
    override userFriendlyMessage = 'Le clavier a expiré.';
  }
  const refused = new RefusedKeypadError('err_tech');
  // The wrapper copies the message but doesn't inherit from `TechnicalError`. The cause stays
  // reachable through `error`.
  const consumed = new ConsumedError(refused);
  expect([refused, consumed, null, undefined].map(isConsumedError)).toEqual([false, true, false, false]);
  expect([refused instanceof TechnicalError, consumed instanceof TechnicalError]).toEqual([true, false]);
  expect([refused.name, refused.message, refused.userFriendlyMessage]).toEqual([
    'RefusedKeypadError',
    'err_tech',
    'Le clavier a expiré.',
  ]);
  expect(consumed.error).toBe(refused);
});
