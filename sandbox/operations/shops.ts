/*
 * Describes where the seed customers spend money, as plain data without any logic. Each entry
 * joins the text and category of an operation with the range of its price, and a few entries also
 * narrow the prices to round amounts or name another way of paying.
 */
import type { CategoryKey } from './categories';
import type { Cents } from './Operation';

/**
 * In the list below, `from` is lower than `to`, and where there is a `step`, both limits are
 * multiples of it. A new entry should keep to this, so that both limits are possible prices. With
 * 3_000, 6_000 and a step of 500, the prices are 30, 35, 40 and so on up to 60 euros.
 */
export type Shop = {
  /**
   * Not a key: entries can share a label and still differ in their prices, as the bakery does with
   * its three ranges. Merging them would change both the prices and how often the shop is visited.
   */
  label: string;
  /**
   * Left out where no single town fits, as for the trains and cheques, or where the label already
   * contains it, as for the cash machine.
   */
  town?: string;
  category: CategoryKey;
  /** Lowest and highest price of a purchase. */
  from: Cents;
  /**
   * In cents, like `from`: 11_890 stands for 118.90 euros.
   */
  to: Cents;
  /** Every price is a multiple of this. */
  step?: Cents;
  /**
   * Set below only for the cash withdrawal and the cheque. The other entries leave it out.
   */
  kind?: 'CARTE' | 'RETRAIT' | 'CHEQUE';
};

/**
 * Shops in which the seed customers spend their money. A shop that is listed twice is visited twice as often.
 */
export const SHOPS: readonly Shop[] = [
  { label: 'MARCHE DES TILLEULS', town: 'RENNES', category: 'courses', from: 2_380, to: 11_890 },
  { label: 'MARCHE DES TILLEULS', town: 'RENNES', category: 'courses', from: 1_240, to: 6_450 },
  { label: 'SUPERETTE LA GARENNE', town: 'RENNES', category: 'courses', from: 480, to: 3_260 },
  { label: 'SUPERETTE LA GARENNE', town: 'RENNES', category: 'courses', from: 320, to: 1_890 },
  { label: 'BOULANGERIE HERVIOU', town: 'RENNES', category: 'courses', from: 125, to: 1_340 },
  { label: 'BOULANGERIE HERVIOU', town: 'RENNES', category: 'courses', from: 125, to: 980 },
  { label: 'BOULANGERIE HERVIOU', town: 'RENNES', category: 'courses', from: 240, to: 1_120 },
  { label: 'PRIMEUR DU CANAL', town: 'RENNES', category: 'courses', from: 640, to: 2_870 },
  { label: 'FROMAGERIE MOUTIERVAL', town: 'RENNES', category: 'courses', from: 890, to: 3_120 },
  { label: 'ATELIER MIRABELINE', town: 'NANTES', category: 'habillement', from: 1_990, to: 11_900 },
  { label: 'CHAUSSURES BELLEPASSE', town: 'RENNES', category: 'habillement', from: 3_990, to: 12_900 },
  { label: 'BISTROT DES GRAVIERS', town: 'RENNES', category: 'restaurant', from: 1_450, to: 6_280 },
  { label: 'CREPERIE TY GWELVAN', town: 'SAINT-MALO', category: 'restaurant', from: 1_280, to: 4_760 },
  { label: 'CAFE LE PETIT NIVOT', town: 'RENNES', category: 'restaurant', from: 180, to: 1_150 },
  { label: 'LIBRAIRIE ENCRE ET VELIN', town: 'RENNES', category: 'sorties', from: 790, to: 4_450 },
  { label: 'CINEMA LE MIROIR', town: 'RENNES', category: 'sorties', from: 850, to: 2_550 },
  { label: 'PISCINE DES PRES VERTS', town: 'RENNES', category: 'sorties', from: 540, to: 1_620 },
  { label: 'PHARMACIE DU MOULIN', town: 'RENNES', category: 'sante', from: 380, to: 3_840 },
  { label: 'DR LENOUVRE', town: 'RENNES', category: 'medecin', from: 3_000, to: 6_000, step: 500 },
  { label: 'STATION OLIVRANE', town: 'CESSON', category: 'carburant', from: 3_150, to: 8_260 },
  { label: 'RELIANE TRAINS', category: 'transport', from: 1_500, to: 8_900, step: 50 },
  { label: 'BUS ET METRO URBELIA', town: 'RENNES', category: 'transport', from: 170, to: 1_630, step: 10 },
  { label: 'BRICO CASTELINE', town: 'CHANTEPIE', category: 'maison', from: 690, to: 9_480 },
  { label: 'JARDINERIE VERDELOUP', town: 'BETTON', category: 'maison', from: 590, to: 5_290 },
  {
    label: 'RETRAIT DAB RENNES LICES',
    category: 'retrait',
    from: 2_000,
    to: 10_000,
    step: 1_000,
    kind: 'RETRAIT',
  },
  { label: 'CHEQUE', category: 'cheque', from: 2_500, to: 12_000, step: 500, kind: 'CHEQUE' },
];
