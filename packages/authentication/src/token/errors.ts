/*
 * Declares the refusals that the token sign-in can meet, each with its reasons and the stored data
 * that must be deleted. `JetonAuthentService` looks most of them up by reason and falls back on
 * `JetonTechnicalError`. That class has to be declared before the three that take it as their
 * base, because `extends` is evaluated while the module loads.
 */
import { SERVICE_UNAVAILABLE, TechnicalError } from '@zq/core';
import { refusal, type Deletion } from '../errors/refusal';

const EVERYTHING: readonly Deletion[] = ['token', 'userInfoData', 'siData'];

/**
 * Also made for an unknown reason, which it keeps as its message. It leaves the token alone, so an
 * unclear failure doesn't cost the device its silent sign-in.
 */
export class JetonTechnicalError extends refusal(
  { name: 'JetonTechnicalError', reasons: ['err_tech'], deletes: ['userInfoData'] },
  TechnicalError,
) {}

export class JetonError extends refusal(
  { name: 'JetonError', reasons: ['err_jeton'], deletes: EVERYTHING },
  JetonTechnicalError,
) {}

export class JetonExpireError extends refusal(
  { name: 'JetonExpireError', reasons: ['jeton_expire'], deletes: EVERYTHING },
  JetonTechnicalError,
) {}

export class JetonARegenererError extends refusal(
  { name: 'JetonARegenererError', reasons: ['jeton_a_regenerer'], deletes: EVERYTHING },
  JetonTechnicalError,
) {}

export class JetonAuthentAutresError extends refusal({
  name: 'JetonAuthentAutresError',
  reasons: ['err_autres'],
  sentence: SERVICE_UNAVAILABLE,
  deletes: ['userInfoData'],
}) {}

/**
 * `token` is not in the list, so `mustDeleteToken()` is false here.
 */
export class PasJetonError extends refusal({
  name: 'PasJetonError',
  reasons: ['pas_jeton'],
  sentence: SERVICE_UNAVAILABLE,
  deletes: ['userInfoData', 'siData'],
}) {}

export class TiersDesactiveError extends refusal({
  name: 'TiersDesactiveError',
  reasons: ['tiers_desactive'],
  sentence: "Vous n'avez pas accès à l'application",
  deletes: EVERYTHING,
}) {}

export class VersionAppError extends refusal({
  name: 'VersionAppError',
  reasons: ['err_version_app'],
  sentence:
    'Votre contrat Banque à Distance ne vous donne pas accès aux Services Mobiles. Veuillez prendre contact avec votre Conseiller.',
  deletes: EVERYTHING,
}) {}

/**
 * Error that ends the sign-in, because no other procedure can help. The keypad's package
 * has one of the same name.
 */
export class InscriptionObligatoireError extends refusal({
  name: 'InscriptionObligatoireError',
  reasons: ['insc_oblig'],
  sentence: 'Pour votre premier accès vous devez vous inscrire sur le site internet.',
}) {}
