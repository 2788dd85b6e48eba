import { opaqueId } from '../accounts/Account';
import type { Customer } from '../world/Customer';
import type { World } from '../world/World';

/** Person whom Wero knows by a phone number, an e-mail address or a tag. */
export type Person = {
  name: string;
  proxies: string[];
  /** False for a person who can be paid, but not asked for money. */
  canBePayer: boolean;
  /** Missing for people of other banks. */
  customer?: Customer;
};

/** People of other banks. */
const OUTSIDE: Omit<Person, 'customer'>[] = [
  { name: 'ANNA K.', proxies: ['0612345678', 'anna.keller@example.net', '@annak'], canBePayer: true },
  { name: 'BRUNO T.', proxies: ['+33698765432'], canBePayer: true },
  { name: 'CAFE DES QUAIS', proxies: ['quais@example.net', '@quais'], canBePayer: false },
];

/**
 * Returns everybody whom Wero knows. A customer's phone number and address are made from the customer number.
 */
export const peopleOf = (world: World): Person[] => [
  ...OUTSIDE,
  ...world.customers.filter(isEnrolled).map((customer) => ({
    name: customer.name.replace(/^(MME|M\.) /, ''),
    proxies: [`06${customer.number}`, `${customer.number}@example.net`],
    canBePayer: true,
    customer,
  })),
];

export const isEnrolled = ({ tiers }: Customer): boolean => tiers.HI425 === 'true';

/** Converts "+33 6 12 34 56 78" to "0612345678". */
const normalise = (proxy: string) =>
  proxy
    .toLowerCase()
    .replaceAll(/[\s.()-]/g, '')
    .replace(/^(\+|00)33/, '0');

export const findPerson = (world: World, proxy: string): Person | undefined =>
  peopleOf(world).find(({ proxies }) => proxies.some((known) => normalise(known) === normalise(proxy)));

export const proxyIdOf = (proxy: string): string => opaqueId(`proxy ${normalise(proxy)}`);

export const findByProxyId = (world: World, id: string | null): Person | undefined =>
  peopleOf(world).find(({ proxies }) => proxies.some((proxy) => proxyIdOf(proxy) === id));

/** Returns what Wero knows about a number, address or tag that a customer has typed. */
export const toProxy = (world: World, typed: string) => {
  const person = findPerson(world, typed);
  return {
    idTechniqueProxy: proxyIdOf(typed),
    displayName: person?.name ?? '',
    proxyValue: typed,
    atteignableWero: person !== undefined,
    canBePayer: person?.canBePayer ?? false,
    contactNimbra: false,
    /** Only a scanned code has one. */
    shareId: null,
    message: person && !person.canBePayer ? 'Ce contact ne peut pas recevoir de demande d’argent.' : null,
  };
};
