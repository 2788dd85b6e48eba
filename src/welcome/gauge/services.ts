import {
  AbstractUserFriendlyError,
  encodeParameters,
  serviceBuilder,
  type Either,
  type ServerAnswer,
} from '@zq/core';
import type { GaugeAnswer, SettingsToSave } from './records';

type Outcome<Answer> = Promise<Either<Error, Answer>>;

/** Error with the same message for every failure of a save. */
export class SaveGaugeSettingsError extends AbstractUserFriendlyError {
  override name = 'SaveGaugeSettingsError';
  userFriendlyMessage = "Erreur lors de l'enregistrement de vos modifications";
}

/**
 * Loads the gauge. An answer without `commun` counts as a failure, because that part says whether the
 * customer wants a gauge.
 */
export const fetchMeteo = serviceBuilder.build<void, GaugeAnswer>({
  method: 'GET',
  endpoint: '/abm/restit/perso/meteo2.json',
  lists: { commun: {} },
});

/** Loads the settings. This answer and that of `fetchAbmAccounts` are encrypted for the device. */
export const fetchAbmPersoRestit = (): Outcome<ServerAnswer> => get('/abm/perso/restit.json');

export const fetchAbmAccounts = (): Outcome<ServerAnswer> => get('/abm/perso/comptes.json');

export const saveGaugeSettings = (settings: SettingsToSave): Outcome<ServerAnswer> =>
  get(`/abm/perso/enregistrer.json?${buildSaveSettingsString(settings)}`);

/** Returns the query for a save. The bank expects all six parameters, in this order. */
export const buildSaveSettingsString = (settings: SettingsToSave): string =>
  encodeParameters(
    {
      n15_seuilHaut: settings.seuilHaut,
      n15_seuilBas: settings.seuilBas,
      b64_idPrestationTech: settings.idPrestationTech,
      b64_numeroCarteTech: settings.numeroCarteTech,
      n15_restitPerso: settings.etatPerso,
      a100_codeAction: settings.codeAction,
    },
    'repeat',
  );

const get = <Answer>(endpoint: string) => serviceBuilder.build<void, Answer>({ method: 'GET', endpoint })();
