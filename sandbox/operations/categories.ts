/** Categories and sub-categories of the categorisation engine. */
const CATEGORIES = {
  courses: ['12', 'Vie quotidienne', '1201', 'Alimentation, supermarché'],
  loisirsCreatifs: ['12', 'Vie quotidienne', '1202', 'Bricolage, jardinage'],
  habillement: ['12', 'Vie quotidienne', '1203', 'Habillement'],
  restaurant: ['11', 'Loisirs', '1101', 'Restaurants, bars'],
  sport: ['11', 'Loisirs', '1102', 'Sport'],
  voyages: ['11', 'Loisirs', '1103', 'Vacances, week-ends'],
  sorties: ['11', 'Loisirs', '1104', 'Sorties, culture'],
  sante: ['9', 'Santé', '901', 'Pharmacie'],
  medecin: ['9', 'Santé', '902', 'Médecins'],
  mutuelle: ['9', 'Santé', '904', 'Mutuelle'],
  carburant: ['2', 'Auto, moto', '201', 'Carburant'],
  transport: ['13', 'Voyages, transports', '1302', 'Transports en commun'],
  energie: ['5', 'Logement', '502', 'Énergie'],
  loyer: ['5', 'Logement', '501', 'Loyer'],
  pretImmobilier: ['5', 'Logement', '505', 'Prêt immobilier'],
  maison: ['5', 'Logement', '507', 'Travaux, équipement'],
  internet: ['1', 'Abonnements, téléphonie', '101', 'Internet, téléphone'],
  ecole: ['3', 'Éducation, famille', '301', 'École, cantine'],
  impots: ['4', 'Impôts, taxes', '401', 'Impôts'],
  banque: ['10', 'Services financiers', '1001', 'Cotisation bancaire'],
  epargne: ['8', "Dépenses d'épargne", '801', 'Versement sur épargne'],
  versCompte: ['14', 'Mouvements internes débiteurs', '1401', 'Virement vers un de mes comptes'],
  deCompte: ['21', 'Mouvements internes créditeurs', '2101', "Virement d'un de mes comptes"],
  salaire: ['16', 'Revenus du travail', '1601', 'Salaire'],
  pension: ['17', 'Pensions et rentes', '1701', 'Retraite'],
  allocation: ['19', 'Allocations', '1901', 'Allocations familiales'],
  remboursement: ['20', 'Remboursements', '2001', 'Remboursement de santé'],
  interets: ['18', "Revenus d'épargne", '1801', 'Intérêts'],
  retrait: ['144', 'Retraits', '14401', "Retrait d'espèces"],
  cheque: ['1001', 'Chèques', '100101', 'Chèque émis'],
  depot: ['1002', 'Dépôts', '100201', 'Dépôt'],
  virementRecu: ['1003', 'Virements reçus', '100301', 'Virement reçu'],
  virementEmis: ['1004', 'Virements émis', '100401', 'Virement émis'],
  duJour: ['3000', 'Opération du jour', '3000', 'Opération du jour'],
  cartes: ['2000', 'Agregat', '2000', 'Agregat'],
  aucune: ['10000', 'Non catégorisé', '', ''],
} as const;

/** Categories of the bank's former table, by the ids of those that have replaced them. */
const FORMER: Partial<Record<string, [id: string, lib: string]>> = {
  '2': ['400', 'Transport'],
  '4': ['500', 'Impôts'],
  '5': ['200', 'Habitation'],
  '8': ['600', 'Épargne'],
  '9': ['300', 'Santé'],
  '11': ['700', 'Loisirs'],
  '12': ['100', 'Vie quotidienne'],
  '13': ['400', 'Transport'],
  '16': ['900', 'Salaires'],
  '2000': ['2000', 'Agregat'],
  '3000': ['3000', 'Opération du jour'],
};

export type CategoryKey = keyof typeof CATEGORIES;

/**
 * The key type guarantees an entry, so no fallback is needed. For example, 'energie' gives the
 * category 5 and the sub-category 502.
 */
export const categoryOf = (key: CategoryKey) => {
  const [id, lib, subId, subLib] = CATEGORIES[key];
  return { cat: { id, lib }, ssCat: { id: subId, lib: subLib } };
};

/**
 * Goes from the key to the present category id, and from that id to the former table. The former
 * table has a single level, so the category is repeated as its own sub-category: 'energie' has the
 * id 5 and gives 200 twice.
 */
export const formerCategoryOf = (key: CategoryKey) => {
  // Ids without an entry in the former table, such as 10 of 'banque', fall back to 1200. Several
  // present ids can share a former one: both 2 and 13 give 400.
  const [id, lib] = FORMER[CATEGORIES[key][0]] ?? ['1200', 'Non classés'];
  return { cat: { id, lib }, ssCat: { id, lib } };
};

/** Categories that only the bank itself gives to an operation. */
const NOT_TO_CHOOSE: readonly string[] = ['2000', '3000', '10000'];

/** Category that exists, but has no sub-category to choose. */
const WITHOUT_SUB_CATEGORIES = { id: '199', libelle: 'Frais professionnels', sousCategories: [] };

/** Returns everything that a customer can choose. */
export const toCategoryList = () => {
  // Filters by the category id, not by the key, which drops 'cartes', 'duJour' and 'aucune'.
  const choices = Object.values(CATEGORIES).filter(([id]) => !NOT_TO_CHOOSE.includes(id));
  // The map keeps one entry per id, at the place of its first appearance. For example, 'courses',
  // 'loisirsCreatifs' and 'habillement' share the id 12, so they become one category with the
  // sub-categories 1201, 1202 and 1203.
  const categories = [...new Map(choices.map(([id, libelle]) => [id, libelle]))].map(([id, libelle]) => ({
    id,
    libelle,
    sousCategories: choices
      .filter(([parent]) => parent === id)
      .map(([, , subId, subLibelle]) => ({ id: subId, libelle: subLibelle })),
  }));
  // Added by hand, because the categories above come from rows that each have a sub-category.
  return { categories: [...categories, WITHOUT_SUB_CATEGORIES] };
};

/**
 * Compares sub-category ids only, because a number can occur on both levels: 1001 gives 'banque',
 * although it is also the category id of 'cheque'. An id that isn't offered, such as 3000, gives
 * undefined, as do null and unknown ids.
 */
export const findCategory = (subCategory: string | null): CategoryKey | undefined =>
  (Object.keys(CATEGORIES) as CategoryKey[]).find(
    (key) => CATEGORIES[key][2] === subCategory && !NOT_TO_CHOOSE.includes(CATEGORIES[key][0]),
  );
