import type { Customer } from '../world/Customer';

/** Zone and identifier of an advert. */
type Campaign = { [zone: string]: string };

/** The ad server: it knows no customers, only the codes that stand for their interests. */
export class Adverts {
  /** Shown to everybody, also to visitors without a code. */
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

/** The cookie that the bank sets at sign-in, escaped in the old way: "E1:Épargne-P3:Premier". */
export const targetingOf = ({ number, privateBanking }: Customer): string =>
  privateBanking ? 'E1%3A%C9pargne-P3%3APremier' : `E${number.slice(-1)}%3A%C9pargne-P1%3AParticulier`;
