import { obfuscateAccountNumber } from '@zq/components';
import { formatDateFr, formatDisplayDateFr, type DateValue } from '@zq/core';
import type { Categorie, OperationCouranteDTO, OperationFutureDTO, SourceOperation, Tag } from './records';

/** Operations of one day. */
export type OperationsSection<Model> = {
  readonly title: string;
  readonly data: readonly Model[];
  /** Number of operations. Unlike `data`, it doesn't create their models. */
  readonly count: number;
};

/** Booked operation, as lists and details show it. */
export type OperationCourante = {
  kind: 'OperationCourante';
  idOpe: string;
  /** Null if the bank sends no amount. */
  montant: number | null;
  libelle: string;
  libelleComplet: string;
  operationCategorisable: string;
  categorisable: boolean;
  prestationIdAssocie: string;
  /** True if the operation groups others, as a card's monthly debit does. */
  agregat?: boolean | null;
  operationsFillesByDate: OperationsSection<OperationCourante>[];
  cat?: Categorie | null;
  ssCat?: Categorie | null;
  dateOpe: DateValue;
  dateChargement?: DateValue | null;
  statutOperation?: string | null;
  operationType?: SourceOperation | null;
  tagged?: boolean | null;
  tags?: Tag[] | null;
};

/** Future operation, as lists and details show it. */
export type OperationFuture = {
  kind: 'OperationFuture';
  idOpe: string;
  montant: number;
  libelle: string;
  libelleComplet: string;
  operationCategorisable?: string | null;
  categorisable: boolean;
  prestationIdAssocie?: string | null;
  agregat?: boolean | null;
  operationsFillesByDate: OperationsSection<OperationFuture>[];
  dateEcheance: string;
  misAJour?: boolean | null;
  numeroCompteFormate?: string | null;
  labelNumeroCompte?: string | null;
  operationType: 'GTC';
  isVirement?: boolean | null;
};

export type Operation = OperationCourante | OperationFuture;

export const mapOperationDTOtoOperationModel = (record: OperationCouranteDTO): OperationCourante => ({
  kind: 'OperationCourante',
  idOpe: record.idOpe,
  montant: record.mnt ?? null,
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

export const mapOperationFutureDTOtoOperationModel = (record: OperationFutureDTO): OperationFuture => ({
  kind: 'OperationFuture',
  idOpe: record.idOpe,
  montant: Number.parseFloat(record.montant?.value ?? ''),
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

/** Returns a label such as "CARTE VISA N° **** 1234 débités au 31/01/2024". */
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
 * Groups records by day, in the order in which the days first appear. The bank can send a time with each day, so
 * the records of one day can have different dates.
 */
export const mapOperationsSectionByDate = <
  Field extends 'dateOpe' | 'dateEcheance' | 'dateJournal',
  DTO extends Record<Field, DateValue>,
  Model,
>(
  records: readonly DTO[] | null | undefined,
  dateField: Field,
  toModel: (record: DTO) => Model,
): OperationsSection<Model>[] => {
  const sections = new Map<string, DaySection<DTO, Model>>();
  for (const record of records ?? []) {
    const day = titleOf(record[dateField]);
    const section = sections.get(day) ?? new DaySection(day, toModel);
    sections.set(day, section);
    section.records.push(record);
  }
  return [...sections.values()];
};

/**
 * Operations of one day. Their models are created when the day is first shown, because a list can contain ten
 * thousand operations.
 */
class DaySection<DTO, Model> implements OperationsSection<Model> {
  readonly records: DTO[] = [];
  private operations: Model[] | undefined;

  constructor(
    readonly title: string,
    private readonly toModel: (record: DTO) => Model,
  ) {}

  get data(): readonly Model[] {
    return (this.operations ??= this.records.map((record) => this.toModel(record)));
  }

  get count(): number {
    return this.records.length;
  }
}

/** Titles by date. The list is grouped again with each batch, and to format a date is slow. */
const titles = new Map<DateValue, string>();

const titleOf = (date: DateValue): string => {
  let title = titles.get(date);
  if (title === undefined) {
    title = formatDisplayDateFr(date);
    titles.set(date, title);
  }
  return title;
};
