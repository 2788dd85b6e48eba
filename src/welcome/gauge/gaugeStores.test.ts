/*
 * Runs the gauge's stores against a simulated bank, which `connectToBank` sets up anew for each
 * test. The first group checks how `GaugeStore` derives the fill and the balance from an answer,
 * and what remains after a failure or a reset. The second group saves settings with one store and
 * reads them back with another, so both must talk to the same bank. Late answers are simulated by
 * holding a request, acting in the meantime and then releasing it.
 */
import { Modal } from '@zq/components';
import { RemoteData, RequestServiceBase } from '@zq/core';
import { connectToBank } from '../../../sandbox/testing';
import { AbmAccountsStore } from './AbmAccountsStore';
import { GaugeSettingsStore } from './GaugeSettingsStore';
import { GaugeStore } from './GaugeStore';
import type { GaugeInfos, SettingsToSave } from './records';
import { SaveGaugeSettingsStore } from './SaveGaugeSettingsStore';

const CAMILLE = '10000001';
const GAUGE = 'meteo2.json';
const SAVE = 'enregistrer.json';

/**
 * `valeur` counts cents because of the two decimals: `euros(-2_050)` stands for -20.5.
 */
const euros = (valeur: number) => ({ valeur, posDecimale: 2, devise: 'EUR' });

describe('the gauge', () => {
  const instant = { soldeCavInstantane: euros(1_000) };

  // Each row holds a name, the gauge's fields in the answer, the expected fill and the expected
  // balance. The first row guards the difference between 0 and a missing index: the instant index
  // 0 must win over 40. In the third row the instant index 70 is ignored, since its balance is
  // missing, and 150 gives a fill of 1.5.
  test.each<[string, GaugeInfos, fraction: number, balance: number | undefined]>([
    ['is empty at an instant index of 0', { ...instant, indexCavInstantane: 0, indexCav: 40 }, 0, 10],
    [
      'uses `indexCav` if there is no instant index',
      { ...instant, soldeCav: euros(2_000), indexCav: 40 },
      0.4,
      10,
    ],
    [
      'uses `soldeCav` and `indexCav` if there is no instant balance',
      { soldeCav: euros(-2_050), indexCavInstantane: 70, indexCav: 150 },
      1.5,
      -20.5,
    ],
    ['is empty if the balance is below the lower threshold', { soldeCav: euros(0), indexCav: -30 }, 0, 0],
    ['is empty without a balance', {}, 0, undefined],
    ['is empty if the balance has no amount', { soldeCavInstantane: { devise: 'EUR' } }, 0, undefined],
  ])('%s', async (_name, donnees, fraction, balance) => {
    const bank = connectToBank();
    const commun = { statut: 'OK', raison: null, action: null, origine: 'CBO' };
    // Despite its name, `fail` also serves to put a body of the test's own in place of the bank's
    // answer.
    bank.fail(GAUGE, { body: JSON.stringify({ commun, donnees }) });
    const store = new GaugeStore();
    await store.fetchGaugeInfos();
    expect([store.gaugeProgressValue, store.soldeCav]).toEqual([fraction, balance]);
  });

  test('has no data before the bank has answered, and none after a failure', async () => {
    const bank = connectToBank();
    bank.signIn('10000003');
    const store = new GaugeStore();
    const read = () => [store.gaugeInfosReason, store.idPrestaTech, store.gaugeProgressValue];
    expect(read()).toEqual([null, null, 0]);
    await store.fetchGaugeInfos();
    expect(read()).toEqual(['perso_masquee', null, 0]);
    // The same store loads a second time, so this also proves that the reason from the first
    // answer doesn't outlive a failure.
    bank.fail(GAUGE, { raison: 'err_tech' });
    await store.fetchGaugeInfos();
    expect(read()).toEqual([null, null, 0]);
    expect(RemoteData.isFailure(store.remoteGaugeInfos)).toBe(true);
  });

  test('drops an answer that arrives after a reset', async () => {
    const bank = connectToBank();
    bank.signIn(CAMILLE);
    const store = new GaugeStore();
    const release = bank.hold(GAUGE);
    const late = store.fetchGaugeInfos();
    // Gives the request time to reach the held answer. The reset must come while the request is
    // under way, and the release after it, or the test would prove nothing about late answers.
    await new Promise((resolve) => setTimeout(resolve, 20));
    store.reset();
    release();
    await late;
    expect(store.remoteGaugeInfos.tag).toBe('RemoteInitial');
  });
});

describe('the settings', () => {
  let bank: ReturnType<typeof connectToBank>;
  // Both stores are shared by the tests of this group. `settings` is emptied before each one,
  // while `saving` empties itself once an answer has been handled in a session that still lasts.
  const settings = new GaugeSettingsStore();
  const saving = new SaveGaugeSettingsStore();
  const showModal = jest.spyOn(Modal, 'show').mockImplementation(() => {});

  beforeEach(() => {
    bank = connectToBank();
    bank.signIn(CAMILLE);
    settings.reset();
    showModal.mockClear();
  });

  // Takes the identifier of the second account from the bank's own list, so that the bank
  // recognises it when the settings are saved. If the list can't be loaded, `joint` is undefined
  // and the test stops with an exception here.
  const loadChoice = async (): Promise<SettingsToSave> => {
    const accounts = new AbmAccountsStore();
    await accounts.fetchAccountsGauge();
    const [, joint] = RemoteData.isSuccess(accounts.remoteAbmAccounts)
      ? accounts.remoteAbmAccounts.value.comptes
      : [];
    return {
      seuilHaut: 1_000,
      seuilBas: -500,
      idPrestationTech: joint.idPrestationTech,
      numeroCarteTech: '',
      etatPerso: 0,
      codeAction: 'UPD',
    };
  };

  test('are saved with six parameters in a fixed order, and read again', async () => {
    const choice = await loadChoice();
    expect(await saving.saveGaugeSettings(choice)).toBe(true);
    // Comparing entries rather than an object makes the order of the parameters count too.
    expect(Object.entries(bank.log(SAVE)[0].parameters)).toEqual([
      ['n15_seuilHaut', '1000'],
      ['n15_seuilBas', '-500'],
      ['b64_idPrestationTech', choice.idPrestationTech],
      ['b64_numeroCarteTech', ''],
      ['n15_restitPerso', '0'],
      ['a100_codeAction', 'UPD'],
    ]);
    await settings.fetchGaugeSettings();
    expect(settings.remoteGaugeSettings).toMatchObject({
      value: {
        libellePrestation: 'Compte joint',
        restitPerso: 0,
        seuilBas: { valeur: -500 },
        seuilHaut: { valeur: 1_000 },
      },
    });
  });

  test('show a message each time the bank refuses them', async () => {
    // The upper threshold now equals the lower one, -500, which the bank refuses. The second
    // attempt shows that a refusal doesn't block or silence the next save.
    const choice = { ...(await loadChoice()), seuilHaut: -500 };
    expect(await saving.saveGaugeSettings(choice)).toBe(false);
    expect(await saving.saveGaugeSettings(choice)).toBe(false);
    expect(showModal).toHaveBeenCalledTimes(2);
    expect(showModal.mock.lastCall?.[0].modalChildren).toBe(
      "Erreur lors de l'enregistrement de vos modifications",
    );
    expect(saving.remoteSaveGaugeSettings.tag).toBe('RemoteInitial');
  });

  test('show no message if the session ends before the answer', async () => {
    const choice = await loadChoice();
    bank.fail(SAVE, { raison: 'err_is' });
    // The error is prepared first and then held back, so the session is already over when it
    // arrives. `saveGaugeSettings` then returns false before it gets to the message.
    const release = bank.hold(SAVE);
    const late = saving.saveGaugeSettings(choice);
    await new Promise((resolve) => setTimeout(resolve, 20));
    RequestServiceBase.abortAll();
    release();
    expect(await late).toBe(false);
    expect(showModal).not.toHaveBeenCalled();
  });

  test('count as failed if they are encrypted for another device', async () => {
    bank.spoilEncryption();
    await settings.fetchGaugeSettings();
    expect(settings.remoteGaugeSettings.tag).toBe('RemoteFailure');
  });
});
