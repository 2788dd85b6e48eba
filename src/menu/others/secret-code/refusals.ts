import { findRefusal, refusal } from '@zq/authentication';
import { UnansweredError } from '@zq/core';

// Reasons for which a secret code can't be changed. The application itself can find the first two.

export class NouveauCodeIdent extends refusal({
  name: 'nouveau_code_ident',
  reasons: ['nouveau_code_ident'],
  sentence: 'Le nouveau code est identique',
}) {}

export class NouveauCodeSecretNonConfirme extends refusal({
  name: 'nouveau_code_non_confirme',
  sentence: 'Votre confirmation du nouveau code secret est différente de votre nouveau code secret',
}) {}

export class CodeReutilise extends refusal({
  name: 'code_reutilise',
  reasons: ['code_reutilise'],
  sentence: 'Veuillez choisir un code secret différent de vos derniers codes.',
}) {}

export class NouveauCodeInterdit extends refusal({
  name: 'nouveau_code_interdit',
  reasons: ['nouveau_code_interdit'],
  sentence: 'Le nouveau code est interdit',
}) {}

export class NouveauCodeTrivial extends refusal({
  name: 'nouveau_code_trivial',
  reasons: ['nouveau_code_trivial'],
  sentence: 'Le nouveau code est trivial',
}) {}

export class MauvaisCodeSecret extends refusal({
  name: 'Mauvais_code_secret',
  reasons: ['mauvais_code_secret'],
  sentence: 'Mauvais code secret',
}) {}

export class ErrAutres extends refusal({
  name: 'err_autres',
  reasons: ['err_autres'],
  sentence: 'Autres erreurs',
}) {}

/**
 * Error for a change without an answer, or with an unknown refusal. The device may have sent the change
 * twice, so the new code may already be valid. The message says so, because three tries with the old one
 * would block the access.
 */
export class ChangementIncertain extends UnansweredError {
  constructor({ userFriendlyMessage }: { userFriendlyMessage: string }) {
    super();
    this.userFriendlyMessage = `${userFriendlyMessage}\nIl est possible que votre nouveau code secret soit déjà valide.`;
  }
}

export const findChangeRefusal = findRefusal([
  NouveauCodeIdent,
  CodeReutilise,
  NouveauCodeInterdit,
  NouveauCodeTrivial,
  MauvaisCodeSecret,
  ErrAutres,
]);
