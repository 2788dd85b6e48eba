import { ProfileTier, storage } from '@zq/core';
import { canUseExternalAccount } from '@/accounts/canUseExternalAccount';
import { enumOf } from '@/shared/customer/enumOf';
import { isNotPBUser, isPBUser, isPrivateBankCustomer } from '@/shared/customer/privateBank';

export const WidgetType = enumOf(
  'COMPTE_A_VUE',
  'COMPTE_EPARGNE',
  'ASSURANCE',
  'PARRAINAGE',
  'COMPTES_EXTERNES',
  'INVESTIR',
  'PRET',
  'PELAGIO',
  'GESTION_CONSEIL',
  'GESTION_DELEGUEE',
  'PATRIMOINE',
  'WERO',
  'BOURSE',
  'JOVIX',
  'CASHBACK',
  'CARBO',
);
export type WidgetType = keyof typeof WidgetType;

/**
 * Ids in the customer's saved order. Savings and investments have the same one, because they share a place:
 * customers of the private bank see investments, all others see savings.
 */
export const WidgetId = {
  COMPTE_A_VUE: 0,
  COMPTE_EPARGNE: 1,
  INVESTIR: 1,
  ASSURANCE: 2,
  PARRAINAGE: 3,
  PRET: 4,
  CASHBACK: 5,
  PELAGIO: 6,
  PATRIMOINE: 7,
  WERO: 8,
  BOURSE: 9,
  COMPTES_EXTERNES: 10,
  JOVIX: 11,
  GESTION_CONSEIL: 12,
  GESTION_DELEGUEE: 13,
  CARBO: 14,
} as const satisfies Record<WidgetType, number>;
export type WidgetId = (typeof WidgetId)[WidgetType];

/** Fields of a row that the widget itself gets. */
export type WidgetRecord = { id: WidgetId; ordre: number; label: string; type: WidgetType };

export type WidgetConfig = WidgetRecord & {
  removable: boolean;
  /** Resolves to true if the customer may have the widget. */
  isAvailable: () => Promise<boolean>;
  displayByDefault: () => Promise<boolean>;
};

const always = async () => true;
const never = async () => false;

/**
 * True if the customer is offered the carbon footprint. The private bank's customers and those in Monaco
 * aren't.
 */
export const isEligibleCarbo = (): boolean =>
  !isPrivateBankCustomer() && !storage.User.utils.hasProfile(ProfileTier.MONEGASQUE);
export const getIsEligibleCarbo = async (): Promise<boolean> => isEligibleCarbo();

type Row = Omit<WidgetConfig, 'id' | 'type' | 'removable'>;

const row = (
  ordre: number,
  label: string,
  isAvailable: Row['isAvailable'],
  displayByDefault: Row['displayByDefault'],
): Row => ({ ordre, label, isAvailable, displayByDefault });

/** Rows with the same `ordre` keep the order of this table. */
const rows: Record<WidgetType, Row> = {
  COMPTE_A_VUE: row(1, 'Mes comptes bancaires', always, always),
  COMPTE_EPARGNE: row(2, 'Épargner', isNotPBUser, isNotPBUser),
  INVESTIR: row(2, 'Investir', isPBUser, isPBUser),
  ASSURANCE: row(3, 'Assurer', always, always),
  PARRAINAGE: row(4, 'Parrainage', always, always),
  PRET: row(5, 'Emprunter', always, never),
  GESTION_CONSEIL: row(6, 'Gestion conseil', isPBUser, isPBUser),
  GESTION_DELEGUEE: row(7, 'Gestion déleguée', isPBUser, isPBUser),
  CASHBACK: row(8, 'Cashback', always, always),
  PELAGIO: row(9, 'Pelagio', isPBUser, isPBUser),
  PATRIMOINE: row(10, 'Patrimoine', isPBUser, isPBUser),
  WERO: row(14, 'Wero', always, always),
  BOURSE: row(11, 'Bourse', always, never),
  COMPTES_EXTERNES: row(12, 'Comptes externes', canUseExternalAccount, canUseExternalAccount),
  JOVIX: row(13, 'JOVIX', always, never),
  CARBO: row(14, 'Carbo', getIsEligibleCarbo, always),
};

const record = (type: WidgetType): WidgetRecord => ({
  id: WidgetId[type],
  ordre: rows[type].ordre,
  label: rows[type].label,
  type,
});

export const widgetInvestir = record('INVESTIR');
export const widgetPret = record('PRET');

/** All widgets of the home page. */
export const widgetConfiguration: readonly WidgetConfig[] = (Object.keys(rows) as WidgetType[]).map(
  (type) => ({
    ...record(type),
    ...rows[type],
    removable: type !== 'COMPTE_A_VUE',
  }),
);
