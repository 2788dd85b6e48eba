/*
 * Chooses the icon and the French sentence that stand in for an empty list of accounts. The rows
 * are built once, when the module loads, and a lookup without a family falls back to a general
 * sentence. The RIB message stays outside the table and has field names of its own.
 */
import type { IconSource } from '@zq/components';
import type { PrestationType } from './prestation';

type Row = { iconNotEnoughMoney: IconSource; textNotEnoughMoney: string };

const row = (iconNotEnoughMoney: IconSource, textNotEnoughMoney: string): Row => ({
  iconNotEnoughMoney,
  textNotEnoughMoney,
});

/**
 * One object serves both COMPTE_EPARGNE and EPARGNE_A_TERME, so changing it changes both.
 */
const NO_SAVINGS = row('ico_not_enough_saving', "Vous ne disposez d’aucun produit d'épargne");

/**
 * The Record type requires a row for each PrestationType, so a missing family fails to compile.
 */
const rows: Record<PrestationType, Row> = {
  COMPTE_A_VUE: row('ico_not_enough_credit', 'Vous ne disposez d’aucun compte courant'),
  EPARGNE_FINANCIERE: row('ico_not_enough_insurance', 'Vous ne disposez pas de prestation de ce type'),
  COMPTE_EPARGNE: NO_SAVINGS,
  INVESTISSEMENT: row('ico_not_enough_investment', 'Vous ne disposez d’aucun investissement'),
  PRET: row('ico_not_enough_credit', 'Vous ne disposez d’aucun prêt'),
  EPARGNE_A_TERME: NO_SAVINGS,
  COMPTES_EXTERNES: row('ico_external_account', "Vous n'avez ajouté aucun compte externe"),
};

/** Returns the icon and the text for a customer who has no account of this family. */
export const getIconAndTextByAccountType = (typePrestation?: PrestationType): Row =>
  (typePrestation && rows[typePrestation]) ?? row('ico_not_enough_credit', 'Vous ne disposez d’aucun compte');

export const getIconAndTextForEmptyRib = () => ({
  iconExternalAccount: 'ico_external_account' as const,
  textRibEmpty: "Vous ne disposez d’aucun compte autorisant l'affichage du RIB",
});
