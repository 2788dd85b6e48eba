/*
 * Runs the loading services against the sandbox bank and checks which side of the `Either` an
 * outcome lands on. A bank is connected and a customer signed in before each test, and the tests
 * then make the bank explain, refuse or spoil its answers.
 */
import { Either, TechnicalError } from '@zq/core';
import { connectToBank } from '../../../sandbox/testing';
import {
  PelFunctionalError,
  pelDetailVirementService,
  pelHistoriqueService,
  pelListeComptesService,
} from './services';

const EXPLANATION = 'Votre plan est clôturé.';

let bank: ReturnType<typeof connectToBank>;

beforeEach(() => {
  bank = connectToBank();
  bank.signIn('10000001');
});

/**
 * Finds a refused payment through the history, so that no id has to be written into the tests. A
 * failed history or an empty list gives an empty id instead of an exception here.
 */
const refused = async () => {
  const history = await pelHistoriqueService();
  const { idVirement, montant } = (Either.isRight(history) && history.right.virementsRejetes[0]) || {};
  return { idVirement: idVirement ?? '', montant };
};

test('loads the plans, the payments and the detail of a payment', async () => {
  expect(await pelListeComptesService()).toMatchObject({
    right: { groupeCoupleComptes: [{ groupeRole: 'TITU' }] },
  });
  const { idVirement, montant } = await refused();
  expect(await pelDetailVirementService({ b64E_idVirement: idVirement })).toMatchObject({
    right: { idVirement, montant, etat: 'REJ', messageRejet: expect.any(String) },
  });
});

test('returns an explanation as the answer for the plans, and as an error for payments', async () => {
  // Must come before the loop, because the history returns an error and no id once the bank
  // explains a failure.
  const { idVirement } = await refused();
  const outcomes: unknown[] = [];
  for (const service of [
    pelListeComptesService,
    pelHistoriqueService,
    () => pelDetailVirementService({ b64E_idVirement: idVirement }),
  ]) {
    bank.explainPelFailure(EXPLANATION);
    outcomes.push(await service());
  }
  expect(outcomes).toMatchObject([
    { right: { messageErreur: EXPLANATION } },
    { left: { message: 'PelFunctionalError', userFriendlyMessage: EXPLANATION } },
    { left: { message: EXPLANATION } },
  ]);
  // `toMatchObject` above compares only properties. The class matters too: the list screen shows
  // the explanation for a `PelFunctionalError`, and a retry for any other error.
  expect(outcomes[1]).toHaveProperty('left', expect.any(PelFunctionalError));
  expect(outcomes[2]).toHaveProperty('left', expect.any(TechnicalError));
});

test('returns a technical error after a refusal or an unreadable answer', async () => {
  bank.fail('pel_historique.json', { raison: 'err_tech', times: 1 });
  expect(await pelHistoriqueService()).toMatchObject({ left: { name: 'TechnicalError', message: '' } });
  bank.changeAnswer('pel_historique.json', { 'commun.statut': 'EN_ATTENTE' }, { times: 1 });
  expect(await pelHistoriqueService()).toMatchObject({ left: { name: 'TechnicalError' } });
  // An answer without data becomes a technical error with an empty message.
  bank.leaveOut('pel_historique.json', 'donnees');
  expect(await pelHistoriqueService()).toMatchObject({ left: { name: 'TechnicalError', message: '' } });
  // Ends the earlier disturbance, so that the next failure comes from the decryption alone.
  bank.repair();
  bank.spoilEncryption();
  // The service passes on the decryption error with its own message.
  expect(await pelHistoriqueService()).toMatchObject({ left: { message: 'decrypt error' } });
});
