/*
 * Checks that orders are split by status into coming and past ones, in that sequence.
 */
import { transformOrderArrayToSectionData } from './orderSections';

// The first row begins with a past order, so it also covers the swap of the sections.
test.each([
  [
    'TRAITE EN_COURS ANNULE EN_CREATION',
    ['Les virements à venir: EN_COURS EN_CREATION', 'Les virements passés: TRAITE ANNULE'],
  ],
  ['EN_COURS SUSPENDU', ['Les virements à venir: EN_COURS', 'Les virements passés: SUSPENDU']],
  ['NOUVEAU', ['Les virements passés: NOUVEAU']],
])('groups orders with the status %s', (statuses, expected) => {
  const sections = transformOrderArrayToSectionData(statuses.split(' ').map((statut) => ({ statut })));
  expect(sections.map(({ key, data }) => `${key}: ${data.map(({ statut }) => statut).join(' ')}`)).toEqual(
    expected,
  );
});
