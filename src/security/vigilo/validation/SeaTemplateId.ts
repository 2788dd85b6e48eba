/**
 * Builds a type and an object of the same name from one list, so a new template is added only
 * here. `as const` keeps each name literal.
 */
const templates = [
  'SEA_T_AB_IBAN',
  'SEA_T_3DS',
  'SEA_T_TIVORA',
  'SEA_T_P2P',
  'SEA_T_MAJAP',
  'SEA_T_MAJT',
  'SEA_T_PRI_MIF_QUEST_INVEST',
  'SEA_T_PRI_VAD_SOUS_CALYPO',
  'SEA_T_PRI_ADD_TIERS_INTER',
  'SEA_T_PRI_VIRT_INT_UNIT',
  'SEA_T_PRI_VIRT_INT_UNIT_MAJ_TIERS',
  'SEA_T_PRI_VAD_MODIF_CARTE',
  'SEA_T_PRI_VAD_MODIF_CALYPO',
  'SEA_T_PRI_VAD_SOUS_CPTE',
  'SEA_T_PRI_VAD_MODIF_CPTE',
  'SEA_T_PRI_CB_PLAF_PAIEMENT',
  'SEA_T_PRI_CB_PLAF_RETRAIT',
] as const;

export type SeaTemplateId = (typeof templates)[number];

/** Kinds of operations that a customer can be asked to approve. */
export const SeaTemplateId = Object.fromEntries(templates.map((name) => [name, name])) as {
  /**
   * `Object.fromEntries` forgets the exact keys, and this cast restores them.
   */
  [Name in SeaTemplateId]: Name;
};
