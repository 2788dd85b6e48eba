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

const record = (type: WidgetType, ordre: number, label: string): WidgetRecord => ({
  id: WidgetId[type],
  ordre,
  label,
  type,
});

export const widgetInvestir = record('INVESTIR', 2, 'Investir');
export const widgetPret = record('PRET', 5, 'Emprunter');

const row = (
  widget: WidgetRecord,
  isAvailable: () => Promise<boolean>,
  displayByDefault: () => Promise<boolean>,
): WidgetConfig => ({ ...widget, removable: widget.type !== 'COMPTE_A_VUE', isAvailable, displayByDefault });

/** All widgets of the home page. Rows with the same `ordre` keep the order of this list. */
export const widgetConfiguration: readonly WidgetConfig[] = [
  row(record('COMPTE_A_VUE', 1, 'Mes comptes bancaires'), always, always),
  row(record('COMPTE_EPARGNE', 2, 'Épargner'), isNotPBUser, isNotPBUser),
  row(widgetInvestir, isPBUser, isPBUser),
  row(record('ASSURANCE', 3, 'Assurer'), always, always),
  row(record('PARRAINAGE', 4, 'Parrainage'), always, always),
  row(widgetPret, always, never),
  row(record('GESTION_CONSEIL', 6, 'Gestion conseil'), isPBUser, isPBUser),
  row(record('GESTION_DELEGUEE', 7, 'Gestion déleguée'), isPBUser, isPBUser),
  row(record('CASHBACK', 8, 'Cashback'), always, always),
  row(record('PELAGIO', 9, 'Pelagio'), isPBUser, isPBUser),
  row(record('PATRIMOINE', 10, 'Patrimoine'), isPBUser, isPBUser),
  row(record('WERO', 14, 'Wero'), always, always),
  row(record('BOURSE', 11, 'Bourse'), always, never),
  row(record('COMPTES_EXTERNES', 12, 'Comptes externes'), canUseExternalAccount, canUseExternalAccount),
  row(record('JOVIX', 13, 'JOVIX'), always, never),
  row(record('CARBO', 14, 'Carbo'), getIsEligibleCarbo, always),
];
