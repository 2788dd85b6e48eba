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
 * What the customer's saved order holds. Savings and investments are one place on the home screen: the private
 * bank's customers see one face of it, all others the other.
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

/** What a widget is given of its own row. */
export type WidgetRecord = { id: WidgetId; ordre: number; label: string; type: WidgetType };

export type WidgetConfig = WidgetRecord & {
  removable: boolean;
  /** Whether the customer may have the widget at all. */
  isAvailable: () => Promise<boolean>;
  displayByDefault: () => Promise<boolean>;
};

const always = async () => true;
const never = async () => false;

/** The carbon footprint is not offered to the private bank's customers, nor in Monaco. */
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

/** Every widget of the home screen. Rows of equal `ordre` follow each other as they stand here. */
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
