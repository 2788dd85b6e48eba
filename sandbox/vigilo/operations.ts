/** What a customer is asked to approve, and how the bank describes it to them. */
export type Operation = {
  /** "OOBA" stands for a sign-in. */
  type: string;
  title: string;
  /** "SEA_T_3DS" stands for a payment by card. */
  template?: string;
  /** Named lines of its description. */
  details: Record<string, string>;
  /** Comes with texts of its own for after an approval, a refusal and the report of a fraud. */
  hasOutcomes?: boolean;
  /** The bank suspects that somebody talks the customer into it. */
  isSuspicious?: boolean;
  /** The customer must approve a sign-in before they may read it. */
  isConfidential?: boolean;
  /** Nobody answered in time. */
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

/** Operations that a journey or somebody at the console can have a customer asked for. */
export const OPERATIONS = {
  beneficiary,
  cardPayment,
  suspicious: { ...cardPayment, isSuspicious: true },
  confidential: { ...beneficiary, isConfidential: true },
  late: { ...beneficiary, isLate: true },
} satisfies Record<string, Operation>;
export type OperationName = keyof typeof OPERATIONS;
