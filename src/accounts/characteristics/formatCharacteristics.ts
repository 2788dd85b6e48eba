import { formatAmountWithoutPositiveSymbol, getCurrencySymbol } from '@zq/components';
import { formatDateFr, type DateValue } from '@zq/core';
import { amountOf, type Montant } from '@/accounts/montant';
import { getAccountCharacteristicConfig, type ArgumentType, type Cell, type Element } from './templates';

/** Part of the bank's answer: a type, and the fields that its text needs. */
type Node = { type: string } & Partial<Record<string, unknown>>;
export type CharacteristicsPayload = { sections?: (Node & { cellules?: Node[] })[] };

export type CellContent = { label: string; value: string };
export type CharacteristicSection = { id: string; title: string; data: CellContent[] };

/** Returns the title and the rows of each section, or undefined for a section without cells. */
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

/**
 * Returns the value of a row. Types without a rule here show only their title, even if the bank sends a
 * value.
 */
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

/** Returns the text of the title in the first line of the template. The other lines are never shown. */
export const getABMCharacteristicNodeTitle = (node: Node): string => {
  const element = getMatchingCell(node)?.[0]?.find(({ style }) => style === 'TITLE');
  return element ? formatTitle(element, node) : '';
};

/**
 * Returns the template for a node. Only variants whose fields are all in the node qualify. The one with the
 * most fields wins, and the later one if two have as many.
 */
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
