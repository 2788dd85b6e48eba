/** Page on which a security zone holds a customer. */
export type ZonePage = { isHidden: boolean; url: string };

/** Status block of an answer. Fields that a service sets replace the usual ones. */
export type Status = {
  statut: string;
  raison: string | null;
  action: string | null;
  origine: string;
  blocage?: ZonePage;
};

const CARACT = { chiffrement: false, compression: false, must_recheck: false, delai_val: 0, id_cle: null };

export const success = <Donnees>(donnees: Donnees, status: Partial<Status> = {}) => ({
  commun: { statut: 'OK', raison: null, action: null, origine: 'CBO', ...status } satisfies Status,
  donnees,
  caract: CARACT,
});

export const failure = (raison: string, status: Partial<Status> = {}) => ({
  commun: { statut: 'NOK', raison, action: null, origine: 'CBO', ...status } satisfies Status,
  donnees: null,
  caract: CARACT,
});
