import type { Day } from '../world/days';

/** What the bank has told a customer about their accounts and contracts. */
export type Alert = {
  id: number;
  text: string;
  /** The account or contract that it is about. */
  product?: string;
  /** Of the category and of the type, as the bank's alert service codes them. */
  category: { code: string; label: string };
  type: string;
  day: Day;
  isRead?: boolean;
};

export const unreadOf = (alerts: readonly Alert[]): Alert[] => alerts.filter(({ isRead }) => !isRead);

/** As the application is told of it. */
export const toRecord = ({ id, text, product, category, type, day }: Alert) => ({
  idAlerte: id,
  descriptifCourtAlerte: text,
  ...(product && { libellePrestation: product }),
  libelleCategTypeAlerte: category.label,
  timestampDateEffetAlerte: Date.parse(`${day}T08:00:00Z`),
  pictoTypeAlerte: type,
  pictoCategTypeAlerte: category.code,
});
