/** Status block of every answer of the bank. */
export type ServerStatus = {
  statut: string;
  raison: string | null;
  action: string | null;
  origine: string;
  blocage?: { isHidden: boolean; url: string } | null;
};

/** One procedure that the customer may use to reach a higher authentication level. */
export type StepUpProcedure = {
  type_proc: string;
  /** A smaller number is tried first. */
  priorite: number;
  reason?: string | null;
  unavailability_reason?: string | null;
  ts?: string | null;
};

export type StepUpDemand = {
  cible: string;
  courant: string;
  prefix?: string | null;
  list_proc: StepUpProcedure[];
};

/** The envelope in which all the bank's services answer. */
export type ServerAnswer<Donnees = unknown> = {
  commun: ServerStatus;
  donnees: Donnees;
  caract?: { chiffrement: boolean; id_cle: string } | null;
  chgtnivauth?: StepUpDemand | null;
};

/** A failure envelope: an error object that carries every member of the answer. */
export type ServerFailure = Error & Partial<ServerAnswer>;

export const isStatusSuccess = (statut: string): boolean => statut.toUpperCase() === 'OK';
export const isStatusFailure = (statut: string): boolean => !isStatusSuccess(statut);

/** An answer without a status block is a success; with something else in the place of that block it is damaged. */
export const isFailureResponse = (answer: unknown): boolean => {
  const commun = (answer as Partial<ServerAnswer> | null | undefined)?.commun;
  if (typeof commun !== 'object' || commun === null) {
    return commun !== undefined;
  }
  return typeof commun.statut === 'string' && isStatusFailure(commun.statut);
};
export const isSuccessResponse = (answer: unknown): boolean => !isFailureResponse(answer);
