/*
 * Turns records of booked and future operations into models for display, and groups operations
 * into one section per day. Each mapper hands its child records to the grouping function together
 * with itself, so children get the same shape as their parent at any depth. Section titles are
 * worded on demand through a cache that all sections share.
 */
import { formatDateFr, formatDisplayDateFr, type DateValue } from '@zq/core';
import { obfuscateAccountNumber } from '@zq/components';
import type { Categorie, OperationCouranteDTO, OperationFutureDTO, SourceOperation, Tag } from './records';

/** The operations of one day. */
export type OperationsSection<Operation> = { readonly title: string; readonly data: Operation[] };

/** A booked operation, as lists and details show it. */
export type OperationCourante = {
  kind: 'OperationCourante';
  idOpe: string;
  montant: number;
  libelle: string;
  libelleComplet: string;
  operationCategorisable: string;
  categorisable: boolean;
  prestationIdAssocie: string;
  /** Groups other operations, as a card's monthly debit does. */
  agregat?: boolean;
  operationsFillesByDate: OperationsSection<OperationCourante>[];
  cat?: Categorie;
  ssCat?: Categorie;
  dateOpe: DateValue;
  dateChargement?: DateValue;
  statutOperation?: string;
  operationType?: SourceOperation;
  tagged?: boolean;
  tags?: Tag[];
};

/** An operation to come, as lists and details show it. */
export type OperationFuture = {
  kind: 'OperationFuture';
  idOpe: string;
  montant: number;
  libelle: string;
  libelleComplet: string;
  operationCategorisable?: string;
  categorisable: boolean;
  prestationIdAssocie?: string;
  agregat?: boolean;
  operationsFillesByDate: OperationsSection<OperationFuture>[];
  dateEcheance: string;
  misAJour?: boolean;
  numeroCompteFormate?: string;
  labelNumeroCompte?: string;
  operationType: 'GTC';
  isVirement?: boolean;
};

/**
 * Check `kind` before reading a date: `dateOpe` exists only on booked operations and
 * `dateEcheance` only on future ones.
 */
export type Operation = OperationCourante | OperationFuture;

/**
 * `agregat` is derived here from the child list: undefined without a list, false for an empty one,
 * true otherwise. The recursion ends at a record without children, whose sections are an empty
 * array.
 */
export const mapOperationDTOtoOperationModel = (record: OperationCouranteDTO): OperationCourante => ({
  kind: 'OperationCourante',
  idOpe: record.idOpe,
  montant: record.mnt,
  libelle: record.libOpe,
  libelleComplet: record.libOpeComplet,
  operationCategorisable: record.operationCategorisable,
  categorisable: record.categorisable,
  prestationIdAssocie: record.prestationIdAssocie,
  agregat: record.listeOpeFilles ? record.listeOpeFilles.length > 0 : undefined,
  operationsFillesByDate: mapOperationsSectionByDate(
    record.listeOpeFilles,
    'dateOpe',
    mapOperationDTOtoOperationModel,
  ),
  cat: record.cat,
  ssCat: record.ssCat,
  dateOpe: record.dateOpe,
  dateChargement: record.dateChargement,
  statutOperation: record.statutOperation,
  operationType: record.operationType,
  tagged: record.tagged,
  tags: record.tags,
});

/**
 * The amount arrives as text, so "-42.50" becomes -42.5. Only an aggregate with a due date gets
 * the composed label; `libelleComplet` keeps the label as received in both cases. Unlike for
 * booked operations, `agregat` is copied from the record and not worked out from its children.
 */
export const mapOperationFutureDTOtoOperationModel = (record: OperationFutureDTO): OperationFuture => ({
  kind: 'OperationFuture',
  idOpe: record.idOpe,
  montant: Number.parseFloat(record.montant.value),
  libelle:
    record.agregat && record.dateEcheance
      ? formateLibelleAgregatOperationFuture(record)
      : record.libelleAAfficher,
  libelleComplet: record.libelleAAfficher,
  operationCategorisable: record.operationCategorisable,
  categorisable: record.categorisable,
  prestationIdAssocie: record.prestationIdAssocie,
  agregat: record.agregat,
  operationsFillesByDate: mapOperationsSectionByDate(
    record.operationsFilles,
    'dateEcheance',
    mapOperationFutureDTOtoOperationModel,
  ),
  dateEcheance: record.dateEcheance,
  misAJour: record.misAJour,
  numeroCompteFormate: record.numeroCompteFormate,
  labelNumeroCompte: record.labelNumeroCompte,
  operationType: 'GTC',
  isVirement: record.virement,
});

/** "CARTE VISA N° **** 1234 débités au 31/01/2024" */
export const formateLibelleAgregatOperationFuture = ({
  libelle,
  labelNumeroCompte,
  numeroCompteFormate,
  dateEcheance,
}: OperationFutureDTO): string =>
  [
    libelle,
    labelNumeroCompte,
    numeroCompteFormate ? obfuscateAccountNumber(numeroCompteFormate) : '',
    `débités au ${formatDateFr(dateEcheance)}`,
  ].join(' ');

/**
 * One section for each day, in the order in which the days first appear. A list can hold ten thousand records: days
 * are told apart by their text, and titles are worded when they are first shown.
 */
export const mapOperationsSectionByDate = <
  Field extends 'dateOpe' | 'dateEcheance',
  DTO extends Record<Field, DateValue>,
  Model,
>(
  records: readonly DTO[] | null | undefined,
  dateField: Field,
  toModel: (record: DTO) => Model,
): OperationsSection<Model>[] => {
  // Missing and empty lists both give an empty array, so callers can loop over the result without
  // a check.
  if (!records?.length) {
    return [];
  }
  // A Map keeps insertion order, which gives the order of the sections. Records dated 31, 30, 31
  // give two sections: the 31st with two operations, then the 30th with one.
  const sections = new Map<string, OperationsSection<Model>>();
  for (const record of records) {
    const date = record[dateField];
    // Date objects would be compared by identity as keys, so the text is used. Values whose texts
    // differ, even only in the time, open separate sections.
    const day = String(date);
    let section = sections.get(day);
    if (!section) {
      section = {
        // A getter delays the formatting until the title is read. Spreading a section into a new
        // object reads it at once and loses that gain.
        get title() {
          return titleOf(date);
        },
        data: [],
      };
      sections.set(day, section);
    }
    section.data.push(toModel(record));
  }
  return [...sections.values()];
};

/**
 * Shared by all lists, so a date string that comes back after a reload is not formatted again. The
 * key is the value itself, not its text.
 */
const titles = new Map<DateValue, string>();

const titleOf = (date: DateValue): string => {
  let title = titles.get(date);
  // Compares with undefined so that even an empty title would count as cached.
  if (title === undefined) {
    title = formatDisplayDateFr(date);
    titles.set(date, title);
  }
  return title;
};
