/*
 * Defines the codes and names for types of transfer, and the functions that turn a code into an
 * icon or a text. Two sets of values live side by side: text codes such as 'INS' for orders, and
 * the numbers 0 to 3 for the customer's choice in the wizard. Orders go through `lookOf`, which
 * falls back to the classic look, while wizard choices are looked up in records that cover all
 * four numbers.
 */
import type { IconName } from '@zq/components';

/** Types of transfer in the bank's services. */
export const TransferType = {
  VIPON: 'SCT',
  VI: 'TRF',
  IP: 'INS',
  FLUVIA: 'FLV',
  DCS: 'DCS',
  PEP: 'PEP',
  SRD: 'SRD',
  PROVISA: 'PVS',
  PEA: 'PEA',
  VPR: 'VPR',
} as const;
/**
 * Union of the code values, such as 'SCT' or 'VPR', and not of the keys. It shares its name with
 * the constant, so one import serves as both value and type.
 */
export type TransferType = (typeof TransferType)[keyof typeof TransferType];

/** Roles that a customer can have in an account. */
export const AccountOwner = { TITU: 'TITU', REPR: 'REPR', MAND: 'MAND', GRIB: 'GRIB' } as const;

/** Types of transfer from which the customer chooses in the wizard. */
export const TransferTypeChoice = { CLASSIC: 0, DEFERRED: 1, INSTANT: 2, PERMANENT: 3 } as const;
export type TransferTypeChoice = (typeof TransferTypeChoice)[keyof typeof TransferTypeChoice];

/**
 * Short names for the computed keys of the records below.
 */
const { CLASSIC, DEFERRED, INSTANT, PERMANENT } = TransferTypeChoice;

/**
 * The `Record` type makes the compiler reject a new choice that has no name here. The names have
 * no accents, unlike those shown to the customer.
 */
export const TransferTypeLabelTracking: Record<TransferTypeChoice, string> = {
  [CLASSIC]: 'classique',
  [DEFERRED]: 'differe',
  [INSTANT]: 'instantane',
  [PERMANENT]: 'permanent',
};

/**
 * These texts also serve as the identity of a tile through `TypeTile['type']`, so each must stay
 * different from the others.
 */
export const LabelTypeTransfer = {
  CLASSIC: 'Virement classique',
  DEFERRED: 'Virement différé',
  INSTANT: 'Virement instantané',
  PERMANENT: 'Virement permanent',
} as const;

export const VirementType = {
  virementClassique: 'Virement classique',
  virementPermanent: 'Virement permanent',
  virementInstantane: 'Virement instantané',
} as const;

export const VirementTypeDetail = {
  virementClassique: 'Classique',
  virementPermanent: 'Permanent',
  virementInstantane: 'Instantané',
  wero: 'Wero',
} as const;

export const AccountRoleInTransfer = { TRANSMITTER: 0, RECEIVER: 1 } as const;
export type AccountRoleInTransfer = (typeof AccountRoleInTransfer)[keyof typeof AccountRoleInTransfer];

const ROLE_NAMES: Record<AccountRoleInTransfer, string> = {
  [AccountRoleInTransfer.TRANSMITTER]: 'Émetteur',
  [AccountRoleInTransfer.RECEIVER]: 'Destinataire',
};

/**
 * Gives an empty text, rather than undefined, for a number outside the two roles.
 */
export const getAccountRoleForHuman = (role: AccountRoleInTransfer): string => ROLE_NAMES[role] ?? '';

/**
 * Read by `getTypeTransfer`, where a null choice counts as CLASSIC and gives 'Unique'. CLASSIC is
 * 0, so a test for a missing choice must use `??` or null and not truthiness.
 */
const RECAP_TYPES: Record<TransferTypeChoice, string> = {
  [CLASSIC]: 'Unique',
  [DEFERRED]: 'Différé',
  [INSTANT]: 'Instantané',
  [PERMANENT]: 'Permanent',
};

/** Returns the name of a type of transfer in the recap. */
export const getTypeTransfer = (choice: TransferTypeChoice | null): string => RECAP_TYPES[choice ?? CLASSIC];

type Look = { icon: IconName; inList: string; inDetail: string };

const classicLook: Look = {
  icon: 'ico_virement_differe',
  inList: VirementType.virementClassique,
  inDetail: VirementTypeDetail.virementClassique,
};

/**
 * Just the codes that differ from the classic look. `Partial` makes a lookup possibly undefined,
 * which obliges `lookOf` to supply a fallback.
 */
const looks: Partial<Record<string, Look>> = {
  [TransferType.IP]: {
    icon: 'ico_virement_instantane',
    inList: VirementType.virementInstantane,
    inDetail: VirementTypeDetail.virementInstantane,
  },
  [TransferType.VPR]: {
    icon: 'ico_virPer',
    inList: VirementType.virementPermanent,
    inDetail: VirementTypeDetail.virementPermanent,
  },
};

/**
 * Accepts any text, null or undefined. 'VPR' gives the permanent look, while 'TRF', an unknown
 * code or a missing one gives `classicLook`.
 */
const lookOf = (type?: string | null) => looks[type ?? ''] ?? classicLook;

/** Entry of the list of orders. It has `wero` if it is a payment between people. */
type ListedOrder = { type?: string | null; wero?: unknown };

export const getIconByTypeOfTransfer = (type?: string | null): IconName => lookOf(type).icon;

/**
 * `wero` takes precedence over `type`: an order with type 'INS' and a `wero` value gets the Wero
 * icon, not the instant one.
 */
export const getIconByTypeOfTransferForSuivi = ({ type, wero }: ListedOrder): IconName =>
  wero ? 'picto_wero' : lookOf(type).icon;

/**
 * Must test `wero` as the icon function above does, or a row would show an icon and a name that
 * disagree.
 */
export const getIntituleTypeOfTransferForSuivi = ({ type, wero }: ListedOrder): string =>
  wero ? VirementTypeDetail.wero : lookOf(type).inList;

/**
 * Gives the short form, such as 'Permanent' where the list says 'Virement permanent'. It takes no
 * `wero`, so it can't return 'Wero'.
 */
export const getIntituleTypeOfTransferForDetail = (type?: string | null): string => lookOf(type).inDetail;
