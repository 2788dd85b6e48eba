import type { Day } from '../world/days';

/** Message of the bank to a customer about an account or a contract. */
export type Alert = {
  id: number;
  text: string;
  /** Name of the account or contract. */
  product?: string;
  /** Category of the alert. Like `type`, it has a code of the bank's alert service. */
  category: { code: string; label: string };
  type: string;
  day: Day;
  isRead?: boolean;
};

export const unreadOf = (alerts: readonly Alert[]): Alert[] => alerts.filter(({ isRead }) => !isRead);

/** Returns the alert as the bank's service sends it. */
export const toRecord = ({ id, text, product, category, type, day }: Alert) => ({
  idAlerte: id,
  descriptifCourtAlerte: text,
  ...(product && { libellePrestation: product }),
  libelleCategTypeAlerte: category.label,
  timestampDateEffetAlerte: Date.parse(`${day}T08:00:00Z`),
  pictoTypeAlerte: type,
  pictoCategTypeAlerte: category.code,
});
