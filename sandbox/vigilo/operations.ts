/** Operation that a customer is asked to approve, with the description that the bank gives. */
export type Operation = {
  /** "OOBA" means a sign-in. */
  type: string;
  title: string;
  /** "SEA_T_3DS" means a payment by card. */
  template?: string;
  /** Lines of the description, by their names. */
  details: Record<string, string>;
  /** Adds texts to show after an approval, a refusal or the report of a fraud. */
  hasOutcomes?: boolean;
  /** True if the bank suspects that somebody is talking the customer into it. */
  isSuspicious?: boolean;
  /**
   * True if the customer must approve a sign-in before reading the operation. With `isSuspicious`, the bank
   * suspects that sign-in, too.
   */
  isConfidential?: boolean;
  /** True if the time for an answer is already over. */
  isLate?: boolean;
};

export const SIGN_IN: Operation = {
  type: 'OOBA',
  title: 'Connexion à votre Espace Client',
  details: { Service: 'Espace Client' },
};

const beneficiary: Operation = {
  type: 'AJOUT_BENEFICIAIRE',
  title: 'Ajout d’un bénéficiaire',
  template: 'SEA_T_AB_IBAN',
  details: { Bénéficiaire: 'Garage Tournebride', IBAN: 'FR76 0000 1000 0200 0030 0040 085' },
};

const cardPayment: Operation = {
  type: 'PAIEMENT_CB',
  title: 'Paiement par carte',
  template: 'SEA_T_3DS',
  details: { Commerçant: 'Vélos & Cie <Nantes>', Montant: '129,90 EUR', Carte: '**** 4821' },
  hasOutcomes: true,
};

/** Operations that a journey or a developer can have a customer approve. */
export const OPERATIONS = {
  beneficiary,
  cardPayment,
  suspicious: { ...cardPayment, isSuspicious: true },
  confidential: { ...beneficiary, isConfidential: true },
  suspiciousSignIn: { ...beneficiary, isConfidential: true, isSuspicious: true },
  late: { ...beneficiary, isLate: true },
} satisfies Record<string, Operation>;
export type OperationName = keyof typeof OPERATIONS;
