/*
 * Decides by the codes of an account which kinds of transfer it can take part in. `among` turns a
 * list of codes into a check, and the rules that need several values combine such checks with
 * further comparisons. Missing codes count as no match, so callers can pass incomplete accounts.
 * Whether instant transfers are active depends on a date instead.
 */
import { isDateExpired } from '@zq/core';

export const CodePays = { FRANCE: 'FR', MONACO: 'MC' } as const;

/**
 * The codes are texts because their zeros count: '064' would not match a number 64.
 */
export const CodeProduit = {
  FLUVIA: '138',
  AVANCE_PATRIMONIALE: '064',
  CAV_DOMESTIQUE_1: '050',
  CAV_DOMESTIQUE_2: '051',
  CAV_PERSONNEL_ZQ_1: '010',
  CAV_PERSONNEL_ZQ_2: '011',
  COUVERTURE_SRD: '078',
  CREDIT_FIDEVA_PROVISA: '046',
  PEA_ESPECES: '090',
  PLAN_EPARGNE_POPULAIRE: '047',
} as const;

export const CodeSousProduit = {
  COMPTE_TITRES_PEA: '000',
  PEA_ESPECES: '003',
  PEA_PME_ESPECES: '004',
  DCS: '272',
} as const;

export const FormatCompte = { SEPA: 'S' } as const;

/**
 * Returns a check that compares exactly and gives false for null and undefined.
 */
const among =
  (...codes: string[]) =>
  (code?: string | null): boolean =>
    typeof code === 'string' && codes.includes(code);

const {
  FLUVIA,
  AVANCE_PATRIMONIALE,
  CAV_DOMESTIQUE_1,
  CAV_DOMESTIQUE_2,
  CAV_PERSONNEL_ZQ_1,
  CAV_PERSONNEL_ZQ_2,
  COUVERTURE_SRD,
  CREDIT_FIDEVA_PROVISA,
  PEA_ESPECES,
  PLAN_EPARGNE_POPULAIRE,
} = CodeProduit;

const isAlwaysSpecific = among(
  PEA_ESPECES,
  COUVERTURE_SRD,
  CREDIT_FIDEVA_PROVISA,
  PLAN_EPARGNE_POPULAIRE,
  FLUVIA,
);

/**
 * '064' is specific only together with '272': the pair '064' and '000' gives false.
 */
export const isPrestationSpecifique = (
  codeProduit?: string | null,
  codeSousProduit?: string | null,
): boolean =>
  isAlwaysSpecific(codeProduit) ||
  (codeProduit === AVANCE_PATRIMONIALE && codeSousProduit === CodeSousProduit.DCS);

/** True for a current account. */
export const isPrestationCAV = among('001', '003', '010', '011', '020', '021', '022', '050', '051');

export const isPrestationViponNonDifferable = among(CREDIT_FIDEVA_PROVISA, COUVERTURE_SRD);

export const isTransmitterEligibleForVPR = among(
  CAV_PERSONNEL_ZQ_1,
  CAV_PERSONNEL_ZQ_2,
  CAV_DOMESTIQUE_1,
  CAV_DOMESTIQUE_2,
);

const canReceivePermanently = among('007', '010', '011', '048', '050', '051', '053', '054', '069', '070');

/**
 * There are two independent ways to be eligible. The flag needs a French or Monegasque IBAN or the
 * format 'S', while a listed product is enough alone, even without an IBAN.
 */
export const isBeneficiaireEligibleForVPR = (
  iban?: string | null,
  indicateurICB?: boolean | null,
  formatCompte?: string | null,
  codeProduit?: string | null,
): boolean => {
  // Reads the first two characters as they are, so the IBAN has to start with its country in
  // capitals.
  const isNational = among(CodePays.FRANCE, CodePays.MONACO)(iban?.slice(0, 2));
  return (
    (!!indicateurICB && (isNational || computeIsZoneSEPAExcludingFrance(formatCompte))) ||
    canReceivePermanently(codeProduit)
  );
};

/**
 * Looks only at the format and never at the country.
 */
export const computeIsZoneSEPAExcludingFrance = (formatCompte?: string | null): boolean =>
  formatCompte === FormatCompte.SEPA;

/** True if the beneficiary can already receive instant transfers. */
export const benefIsActifForIP = (beneficiary?: { dateActivationIP?: string | null } | null): boolean => {
  // No beneficiary means false, but a beneficiary without a date counts as active.
  if (!beneficiary) {
    return false;
  }
  const { dateActivationIP } = beneficiary;
  return !dateActivationIP || isDateExpired(dateActivationIP);
};
