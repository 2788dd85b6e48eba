import { getSectionListDataGroupBy, type Section } from '@/accounts/getSectionListDataGroupBy';
import type { OrderEntry } from '../services/records';

export const transfersToCome = 'Les virements à venir';
export const pastTransfers = 'Les virements passés';

const getSection = ({ statut }: Pick<OrderEntry, 'statut'>): string =>
  statut === 'EN_COURS' || statut === 'EN_CREATION' ? transfersToCome : pastTransfers;

/** Returns the coming orders first, then the past ones. Within a section, the bank's sequence stays. */
export const transformOrderArrayToSectionData = <Entry extends Pick<OrderEntry, 'statut'>>(
  orders: readonly Entry[],
): Section<Entry>[] => {
  const sections = getSectionListDataGroupBy(orders, getSection);
  return sections[0]?.key === pastTransfers ? sections.toReversed() : sections;
};
