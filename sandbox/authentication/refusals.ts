/** Answer of the bank to a sign-in that it refuses. */
export type Refusal = {
  raison: string;
  action?: string;
  /** "OK" sends the reason of the refusal in an answer whose status is a success. */
  statut?: 'OK' | 'NOK';
};

/** Customer numbers that the bank always refuses, whatever the secret code. Each gets another refusal. */
export const REFUSED_NUMBERS = new Map<string, Refusal>(
  Object.entries({
    '90000001': { raison: 'echec_authent' },
    '90000002': { raison: 'echec_authent', action: 'ACCOMPAGNEMENT' },
    '90000003': { raison: 'echec_authent', action: 'PORTAL_PRO' },
    '90000004': { raison: 'echec_authent', action: 'PORTAL_ENT', statut: 'OK' },
    '90000005': { raison: 'autre_client_jeton' },
    '90000006': { raison: 'max_attempt_reached' },
    '90000007': { raison: 'err_timeout_cv' },
    '90000008': { raison: 'err_jeton' },
    '90000009': { raison: 'niv_auth_insuff' },
    '90000010': { raison: 'err_tech' },
    '90000011': { raison: 'mdptmp_expire' },
    '90000012': { raison: 'insc_oblig' },
    '90000013': { raison: 'acces_bloq' },
    '90000014': { raison: 'acces_susp' },
    '90000015': { raison: 'acces_opo' },
    '90000016': { raison: 'abo_opo' },
    '90000017': { raison: 'pas_acces_bad' },
    '90000018': { raison: 'autre_client_profil' },
    '90000019': { raison: 'idPP' },
    '90000020': { raison: 'err_autres' },
  }),
);
