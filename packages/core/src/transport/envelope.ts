/** Status block of every answer of the bank. */
export type ServerStatus = {
  statut: string;
  raison: string | null;
  action: string | null;
  origine: string;
  blocage?: { isHidden: boolean; url: string } | null;
};

/** Procedure by which the customer can reach a higher authentication level. */
export type StepUpProcedure = {
  type_proc: string;
  /** The procedure with the smallest number is tried first. */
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

/** Format in which all the bank's services answer. */
export type ServerAnswer<Donnees = unknown> = {
  commun: ServerStatus;
  donnees: Donnees;
  caract?: { chiffrement: boolean; id_cle: string } | null;
  chgtnivauth?: StepUpDemand | null;
};

/** Refusal of the bank: an error with all fields of the answer. */
export type ServerFailure = Error & Partial<ServerAnswer>;

export const isStatusSuccess = (statut: string): boolean => statut.toUpperCase() === 'OK';
export const isStatusFailure = (statut: string): boolean => !isStatusSuccess(statut);

/** True if the bank refused, or if the status block is damaged. An answer without this block is a success. */
export const isFailureResponse = (answer: unknown): boolean => {
  const commun = (answer as Partial<ServerAnswer> | null | undefined)?.commun;
  if (typeof commun !== 'object' || commun === null) {
    return commun !== undefined;
  }
  return typeof commun.statut === 'string' && isStatusFailure(commun.statut);
};
export const isSuccessResponse = (answer: unknown): boolean => !isFailureResponse(answer);
