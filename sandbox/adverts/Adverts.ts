import type { Customer } from '../world/Customer';

/** Identifier of the advert in each zone. */
type Campaign = { [zone: string]: string };

/** Server of the adverts. Requests contain a code for the customer's interests, but never the customer. */
export class Adverts {
  /** Adverts for everybody, even for visitors without a code. */
  readonly forAll: Campaign = {};

  private readonly campaigns: { [code: string]: Campaign } = {
    'E1-P3': {
      PRI_nouvelle_Appli_AccueilParrainage: 'image-liee',
      PRI_nouvelle_Appli_Accueil: 'tuile',
    },
  };

  find(code: string, zone: string): string {
    return this.forAll[zone] ?? this.campaigns[code]?.[zone] ?? '';
  }
}

/**
 * Returns the cookie that the bank sets at a sign-in, such as "E1:Épargne-P3:Premier". It is encoded as by
 * the old function `escape`.
 */
export const targetingOf = ({ number, privateBanking }: Customer): string =>
  privateBanking ? 'E1%3A%C9pargne-P3%3APremier' : `E${number.slice(-1)}%3A%C9pargne-P1%3AParticulier`;
