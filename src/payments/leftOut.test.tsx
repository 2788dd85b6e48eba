/*
 * Checks that payment screens survive an answer in which the bank leaves out a single field. For
 * each row, `readWhole` opens the screen once with the complete answer and collects the paths of
 * its fields. The test then opens the screen again for each path that isn't listed as needed, with
 * that field left out. The screen must offer its buttons or a retry, and show no text that looks
 * broken.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { themeWrapper } from '@zq/components';
import { ReactNavigationHelper, type ServerAnswer } from '@zq/core';
import { getUniqueId } from '@zq/platform';
import type { ComponentType } from 'react';
import { SyntheseProduit } from '@/accounts/synthese/SyntheseProduit';
import { createRootStore, type RootStore } from '@/app/store/RootStore';
import { Routes } from '@/shared/navigation/routes';
import { makeStack } from '@/shared/navigation/stackScreens';
import { StoresContext } from '@/shared/store/access';
import { connectToBank } from '../../sandbox/testing';
import { PelTransferScreen } from './housing-savings/PelTransferScreen';
import { PelTransferTrackingDetailScreen } from './housing-savings/PelTransferTrackingDetailScreen';
import { PelTransferTrackingScreen } from './housing-savings/PelTransferTrackingScreen';
import { TransmitterScreen } from './transfers/accounts/TransmitterScreen';
import { DetailsBeneficiaryScreen } from './transfers/beneficiaries/DetailsBeneficiaryScreen';
import { ManageBeneficiariesScreen } from './transfers/beneficiaries/ManageBeneficiariesScreen';
import { OneOffTransferDetailScreen } from './transfers/follow-up/OneOffTransferDetailScreen';
import { PermanentTransferScreen } from './transfers/follow-up/PermanentTransferScreen';
import { UnifiedTransfersFollowScreen } from './transfers/follow-up/UnifiedTransfersFollowScreen';
import { ConfirmationScreen } from './transfers/recap/ConfirmationScreen';
import { today } from './transfers/rules/schedule';
import { TransferTypeScreen } from './transfers/type/TransferTypeScreen';

type Bank = ReturnType<typeof connectToBank>;

type Row = {
  /** Service whose answer lacks another field in each run. */
  service: string;
  // Each screen has a route of its own, so their properties have no common type.
  // oxlint-disable-next-line typescript/no-explicit-any
  screen: ComponentType<any>;
  /**
   * Gets the bank, because the identifiers in the parameters come from the data of its sandbox
   * world.
   */
  params?: (bank: Bank) => object;
  /** Makes the choices of the earlier steps. */
  choose?: (root: RootStore) => Promise<void>;
  /** Name of the buttons that must still work. */
  works: RegExp;
  /** How many of these buttons there must be at least. One, if missing. */
  count?: number;
  /** Fields that the screen needs. Without them, it may offer less. */
  needed?: string[];
};

const ACCOUNTS = 'vupri-liste-comptes.json';
const ORDER = 'vupri-detail-ordre.json';
/**
 * Parameters for the first order of the given type that the test customer has. Without such an
 * order, the test stops here with an error.
 */
const orderOf = ({ bank: { world } }: Bank, type: string) => ({
  refSI: world.transfers.of(world.customer('10000001')!).find((order) => order.type === type)!.id,
});

/**
 * The accounts must be loaded first, because both choices are taken from the loaded lists.
 */
const chooseAccounts = async ({ vupriStore }: RootStore) => {
  await vupriStore.fetchAccountsVuPri();
  vupriStore.editCompteTransmitter(vupriStore.listeDetailEmetteurs?.[0]);
  vupriStore.editCompteBeneficiaire(vupriStore.listeBeneficiairesEtEmetteurs?.[0]);
};

/**
 * The confirmation page needs a complete transfer: both accounts, an amount, a reason and a date.
 */
const chooseAll = async (root: RootStore) => {
  await chooseAccounts(root);
  root.vupriStore.editAmount('12,50');
  root.vupriStore.editReason('Loyer');
  root.vupriStore.editDebitDate(today());
};

/**
 * Gives the product overview its property, because the rows hold components and pass them nothing
 * but the route.
 */
const CurrentAccounts = () => <SyntheseProduit prestationType="COMPTE_A_VUE" />;

/**
 * Entries in `needed` are compared with the end of a path. `prestations` therefore exempts the
 * list itself, while the fields inside its rows are still tested.
 */
const rows: Row[] = [
  {
    service: 'liste-prestations-authsec.json',
    screen: CurrentAccounts,
    works: /./,
    count: 3,
    needed: ['syntheseParGroupeProduit', 'prestations', 'groupeProduit', 'etatPrestation'],
  },
  { service: ACCOUNTS, screen: TransmitterScreen, works: /./, count: 3, needed: ['listeDetailEmetteurs'] },
  {
    service: ACCOUNTS,
    screen: TransferTypeScreen,
    choose: chooseAccounts,
    works: /^Virement (classique|immédiat)/,
    needed: ['sctIsAuthorized'],
  },
  {
    service: 'vupri-check.json',
    screen: ConfirmationScreen,
    choose: chooseAll,
    works: /^Valider le virement$/,
  },
  {
    service: 'vupri-liste-ordres.json',
    screen: UnifiedTransfersFollowScreen,
    works: /./,
    count: 5,
    needed: ['listeDesOrdres'],
  },
  {
    service: ORDER,
    screen: OneOffTransferDetailScreen,
    params: (bank) => orderOf(bank, 'SCT'),
    works: /^Renouveler le virement$/,
  },
  {
    service: ORDER,
    screen: PermanentTransferScreen,
    params: (bank) => orderOf(bank, 'VPR'),
    works: /^Arrêter le virement$/,
    needed: ['indicateurAnnulable'],
  },
  {
    service: 'liste-beneficiaires-authsec.json',
    screen: ManageBeneficiariesScreen,
    works: /./,
    count: 3,
    needed: ['beneficiaries'],
  },
  {
    service: 'detail-beneficiaires-authsec.json',
    screen: DetailsBeneficiaryScreen,
    params: ({ bank: { world } }) => ({
      codeAccount: world.beneficiaries.of(world.customer('10000001')!)[0].id,
    }),
    works: /^Envoyer de l'argent$/,
  },
  {
    service: 'pel_listecomptecouples.json',
    screen: PelTransferScreen,
    works: /^Valider$/,
    needed: ['nombreTotalOccurrence'],
  },
  { service: 'pel_historique.json', screen: PelTransferTrackingScreen, works: /./ },
  {
    service: 'pel_detailvirement.json',
    screen: PelTransferTrackingDetailScreen,
    // The screen must offer the cancellation, so the transfer is chosen by its state and not by
    // its position.
    params: ({ bank: { world } }) => ({
      idVirement: world.pelTransfers
        .of(world.customer('10000001')!, world.today)
        .find(({ state }) => state === 'ATT')!.id,
    }),
    works: /^Annuler le virement$/,
    needed: ['annulable'],
  },
];

/** Opens the screen of a row, with new stores. */
const open = async (bank: Bank, { screen: Screen, params, choose }: Row) => {
  // New stores keep an answer from the previous run from filling in for the missing field.
  const root = createRootStore();
  await act(async () => choose?.(root));
  // The screen of each row is placed under the same route. The tests depend on the screen and its
  // parameters, not on the route's name.
  const Stack = makeStack(Routes.TransfersHub, [{ route: Routes.TransfersHub, screen: Screen }]);
  return render(
    themeWrapper(
      <StoresContext.Provider value={root}>
        <NavigationContainer
          ref={ReactNavigationHelper.navigationRef}
          initialState={{ routes: [{ name: Routes.TransfersHub, params: params?.(bank) }] }}
        >
          <Stack />
        </NavigationContainer>
      </StoresContext.Provider>,
    ),
  );
};

/**
 * A retry button counts as a working screen, because the customer can still go on from there.
 */
const hasRetry = () => screen.queryByRole('button', { name: 'Réessayer' }) !== null;

const LIMIT_MS = 180_000;
/** Longer than the test of a single field can take. */
const RESERVE_MS = 30_000;

test.each(rows.map((row) => [row.service, row.screen.name || 'screen', row] as const))(
  'works without any single field of %s',
  async (service, _, row) => {
    // No field is started later than 150 seconds after the beginning, which is the limit of 180
    // less the reserve of 30.
    const lastStart = Date.now() + LIMIT_MS - RESERVE_MS;
    const bank = connectToBank();
    bank.signIn('10000001');
    const { fields, wrong } = await readWhole(bank, service, () => open(bank, row));
    // Guards against an answer that is nearly empty, with which the loop below would prove almost
    // nothing.
    expect(fields.length).toBeGreaterThan(3);
    // Without the identifier of an account, for example, the application can't ask correctly.
    bank.expectWrongRequest('');
    // Failures are collected, so that one run names every field that breaks the screen and not
    // just the first.
    const broken: string[] = [];
    for (const field of fields.filter((name) => !row.needed?.some((needed) => name.endsWith(needed)))) {
      // A test that runs into its time limit isn't stopped. It would close the screens of the next row.
      if (Date.now() > lastStart) {
        throw new Error(`Out of time before ${field}`);
      }
      // The previous omission is undone first, so that only one field is missing at a time.
      bank.repair();
      bank.leaveOut(service, field);
      await open(bank, row);
      try {
        // The screen loads its data after it has been opened, so the condition is tried again
        // until it holds or the wait ends.
        await waitFor(() => {
          const buttons = screen.queryAllByRole('button', { name: row.works, disabled: false });
          expect(hasRetry() || buttons.length >= (row.count ?? 1)).toBe(true);
        });
        // Texts that looked wrong with the complete answer too don't count against the missing
        // field.
        expect(wrongTexts().filter((text) => !wrong.includes(text))).toEqual([]);
      } catch (error) {
        broken.push(`${field}: ${(error as Error).message}`);
      }
      // Runs after a failure as well. Otherwise the old screen would still be mounted while the
      // next field is tested.
      screen.unmount();
    }
    expect(broken).toEqual([]);
  },
  LIMIT_MS,
);

/**
 * Returns all fields of an answer, decrypted if necessary, and the texts that look wrong even with the
 * complete answer.
 */
const readWhole = async (bank: Bank, service: string, ask: () => Promise<unknown>) => {
  // Kept for the calls inside the replacement and to restore it at the end.
  const { fetch } = bank.bank;
  const fields = new Set<string>();
  bank.bank.fetch = async (request, init) => {
    const response = await fetch(request, init);
    if (new URL(request instanceof Request ? request.url : request).pathname.endsWith(service)) {
      // A body can be read only once. The copy is read here, and the application gets the
      // original.
      const { donnees, caract } = (await response.clone().json()) as ServerAnswer;
      const device = await getUniqueId();
      // The fields of an encrypted answer become visible only after decryption with the key of
      // this device.
      const whole = caract?.chiffrement
        ? bank.bank.world.productKeys.decrypted({ device } as never, donnees as string)
        : donnees;
      note(whole, 'donnees', fields);
    }
    return response;
  };
  await ask();
  await waitFor(() => expect(fields.size).toBeGreaterThan(0));
  // The fields are known as soon as the answer arrives, but the screen still needs a moment to
  // draw it.
  await act(() => new Promise((resolve) => setTimeout(resolve, 200)));
  // Must be read before the screen is unmounted. A text that starts with "0,00" counts as wrong,
  // but "10,00" doesn't, because a digit stands before the match.
  const wrong = wrongTexts();
  screen.unmount();
  bank.bank.fetch = fetch;
  return { fields: [...fields], wrong };
};

/**
 * Collects the path of each value. For `{ a: [{ b: 1 }, { b: 2 }] }` under `donnees`, the set
 * holds `donnees`, `donnees.a` and `donnees.a.b`.
 */
const note = (value: unknown, path: string, fields: Set<string>): void => {
  // The rows of a list share its path, so a field is left out of all rows together. An empty list
  // adds no path.
  if (Array.isArray(value)) {
    value.forEach((row) => note(row, path, fields));
  } else if (typeof value === 'object' && value !== null) {
    fields.add(path);
    Object.entries(value).forEach(([name, inner]) => note(inner, `${path}.${name}`, fields));
  } else {
    // Null ends up here too, so a field without a value is also tested as missing.
    fields.add(path);
  }
};

/**
 * Returns the texts that look like a missing value. An empty account also shows 0, even with the complete
 * answer.
 */
const wrongTexts = () =>
  textsOf(screen.toJSON()).filter((text) => /\b(null|undefined|NaN|Invalid)\b|(?<![\d,. ])0,00/.test(text));

type Drawn = ReturnType<typeof screen.toJSON> | string;

/**
 * Flattens the drawn tree into its texts, from the outside in. Accessibility labels are included,
 * because a missing value can show up there as well.
 */
const textsOf = (drawn: Drawn | readonly Drawn[]): string[] => {
  if (typeof drawn === 'string') {
    return [drawn];
  }
  // `toJSON` returns null if nothing is drawn.
  if (drawn === null) {
    return [];
  }
  if (Array.isArray(drawn)) {
    return drawn.flatMap(textsOf);
  }
  const { props, children } = drawn as Exclude<Drawn, string | readonly unknown[] | null>;
  return [String(props.accessibilityLabel ?? ''), ...(children ?? []).flatMap(textsOf)];
};
