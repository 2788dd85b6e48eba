/*
 * Turns the picture codes of an alert into icon names through two tables. The category always
 * yields an icon, while the type may yield none.
 */
import type { IconName } from '@zq/components';

/**
 * The `undefined` in the value type makes the compiler demand a fallback for codes that are not
 * listed.
 */
const categoryIcons: { readonly [code: string]: IconName | undefined } = {
  PC_ASSU: 'ico_alerte_category_assurance',
  PC_AVT: 'ico_alerte_category_avantages',
  PC_BOUR: 'ico_alerte_category_bourse',
  PC_CAMB: 'ico_alerte_category_contact',
  PC_CPTE: 'ico_alerte_category_comptes_cartes',
  PC_EPAR: 'ico_alerte_category_epargne',
  PC_PRET: 'ico_alerte_category_pret',
  PC_REG: 'ico_alerte_category_conformite',
  PC_SECU: 'ico_alerte_category_securite',
  PC_SIGN: 'ico_alerte_category_signature',
};

const typeIcons: { readonly [code: string]: IconName | undefined } = {
  PT_SLD: 'ico_alerte_type_warning',
  PT_DEP: 'ico_alerte_type_prelevement',
  PT_VERS: 'ico_alerte_type_versement',
  PT_BOUR: 'ico_alerte_type_autres_non_lues',
  PT_PI: 'ico_alerte_type_autres_non_lues',
};

/**
 * A missing or unlisted code gets the bell, while "PC_PRET" gives "ico_alerte_category_pret".
 */
export const getCategoryTypeAlerteIcon = (code?: string | null): IconName =>
  categoryIcons[code ?? ''] ?? 'ico_notif_bell';

/** Returns the small icon on top of the category's icon. Only some types have one. */
export const getTypeAlerteIcon = (code?: string | null): IconName | undefined => typeIcons[code ?? ''];
