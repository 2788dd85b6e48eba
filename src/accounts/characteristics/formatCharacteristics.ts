import { formatAmountWithoutPositiveSymbol, getCurrencySymbol } from '@zq/components';
import { formatDateFr, type DateValue } from '@zq/core';
import { amountOf, type Montant } from '@/accounts/montant';
import { getAccountCharacteristicConfig, type ArgumentType, type Cell, type Element } from './templates';

/** What the bank tells: a type, and the fields that its words need. */
type Node = { type: string } & Partial<Record<string, unknown>>;
export type CharacteristicsPayload = { sections?: (Node & { cellules?: Node[] })[] };

export type CellContent = { label: string; value: string };
export type CharacteristicSection = { id: string; title: string; data: CellContent[] };

/** In the place of each section what it shows; nothing for one without cells. */
export const formatCharacteristics = (
  payload: CharacteristicsPayload | null,
): (CharacteristicSection | undefined)[] =>
  payload?.sections?.map(
    (section) =>
      section.cellules && {
        id: section.type,
        title: getABMCharacteristicNodeTitle(section),
        data: section.cellules.map(computeCellContent),
      },
  ) ?? [];

export const computeCellContent = (node: Node): CellContent => ({
  label: getABMCharacteristicNodeTitle(node),
  value: valueOf(node),
});

/** The bank words more than it wants to be shown: types without a rule have no value. */
const valueOf = ({ type, ...node }: Node): string => {
  if (WITH_LABEL.test(type)) {
    return formatArgument(node.libelle, 'STRING');
  }
  if (WITH_AMOUNT.test(type)) {
    return formatArgument(node.montant, 'MONTANT');
  }
  if (WITH_DATE.test(type)) {
    return formatArgument(node.date, 'DATE');
  }
  switch (type) {
    case 'TAUX_EN_VIGUEUR':
      return `${(node.tauxNominal as number | null) || ''}%`;
    case 'TEXTE':
      return formatArgument(node.valeur, 'STRING');
    default:
      return '';
  }
};

const WITH_LABEL =
  /^(FLUVIA_N_CPT_ASS|FLUVIA_RYTHME_REMB|OPT_CREDIT|FLUVIA_N_CB_ASS|FLUVIA_ASS_DIT|FLUVIA_ASS_PERTE_E|ASV_Lbl_00[1-8])$/;
const WITH_AMOUNT =
  /^(RESERVE_UTIL|RESERVE_DISPO|MENSUALITE|RESERVE_AUTO|MONTANT|DERNIER_RELEVE|ASV_Mnt_00[1-9]|ASV_AnneeEtMnt_00[12]|ASV_DateEtMnt_00[1-5])$/;
const WITH_DATE = /^(DATE|DATE_OUV|ASV_Date_00[1-6])$/;

/** The first title of the first line: what stands below it is never shown. */
export const getABMCharacteristicNodeTitle = (node: Node): string => {
  const element = getMatchingCell(node)?.[0]?.find(({ style }) => style === 'TITLE');
  return element ? formatTitle(element, node) : '';
};

/** Of several variants the one that uses most of the node's fields; the later one where two use as many. */
export const getMatchingCell = (node: Node): Cell | undefined => {
  const config = getAccountCharacteristicConfig(node.type);
  if (!config || 'cell' in config) {
    return config?.cell;
  }
  return config.variants
    .map((cell) => ({ cell, keys: keysOf(cell) }))
    .toSorted((one, other) => one.keys.length - other.keys.length)
    .findLast(({ keys }) => keys.every((key) => Object.hasOwn(node, key)))?.cell;
};

const keysOf = (cell: Cell): string[] =>
  cell.flat().flatMap(({ args = [] }) => args.map(([jsonkey]) => jsonkey));

export const formatTitle = ({ value = '', args = [] }: Element, node: Node): string =>
  args.reduce(
    (text, [jsonkey, type], index) =>
      text.replace(`$${index + 1}`, () => formatArgument(node[jsonkey], type)),
    value,
  );

export const formatArgument = (value: unknown, type: ArgumentType): string => {
  if (value === undefined || value === null || value === '') {
    return '';
  }
  switch (type) {
    case 'DATE':
      return formatDateFr(value as DateValue);
    case 'MONTANT': {
      const amount = amountOf(value);
      return amount === null
        ? ''
        : `${formatAmountWithoutPositiveSymbol(amount)} ${getCurrencySymbol((value as Montant).devise)}`;
    }
    default:
      return typeof value === 'string' || typeof value === 'number' ? String(value) : '';
  }
};
