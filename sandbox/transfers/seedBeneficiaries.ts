/*
 * Supplies the starting beneficiaries of a few customers, chosen by customer number. Between them
 * they cover the cases that the transfer services tell apart: different answers to the check of
 * the name, a missing name, an unreachable bank, a foreign format, no instant transfers or instant
 * transfers only from a later day. Days are computed from `today`, so the cases keep their meaning
 * whenever the bank starts. seedOrders.ts calls this function again and finds its payees by name.
 */
import type { Customer } from '../world/Customer';
import { addDays, type Day } from '../world/days';
import { beneficiary, type Beneficiary } from './Beneficiary';

/** Returns the beneficiaries that a customer has when the bank starts. Customers without seeds have none. */
export const seedBeneficiaries = ({ number }: Customer, today: Day): Beneficiary[] =>
  seeds[number]?.(today) ?? [];

/**
 * Keyed by customer number; a number without an entry yields an empty list. The names are also
 * references: `toPayee` in seedOrders.ts looks for an exact match and throws without one, so
 * renaming a beneficiary here means renaming it there too. One without a name cannot be the payee
 * of a seeded order. The values are functions because some entries depend on the day, such as the
 * one whose instant transfers begin two days after `today`.
 */
const seeds: Partial<Record<string, (today: Day) => Beneficiary[]>> = {
  '10000001': (today) => [
    beneficiary({ name: 'Julien Moreau', label: 'Julien', account: '14518000280004071822071' }),
    beneficiary({
      name: 'Garage Tournebride',
      account: '20041010050155290441726',
      price: 350,
      payee: {
        status: 'ALMOST_MATCH',
        nameOfPayee: 'SARL GARAGE DE TOURNEBRIDE',
        clientResponsibilityEngaged: true,
      },
    }),
    beneficiary({
      name: 'Léa Fontanel',
      account: '30002005500006311850714',
      payee: { status: 'NO_MATCH', nameOfPayee: null, clientResponsibilityEngaged: true },
    }),
    beneficiary({
      name: 'Association Les Pinsons',
      account: '30438001000070245991358',
      payee: { status: 'UNAVAILABLE', nameOfPayee: null, clientResponsibilityEngaged: true },
    }),
    beneficiary({
      name: 'Immo Soleniane',
      account: '14518000280005190277490',
      payee: { status: 'UNAVAILABLE', nameOfPayee: null, clientResponsibilityEngaged: false },
    }),
    beneficiary({
      name: null,
      label: 'Ancien bailleur',
      account: '20041010050160337728811',
    }),
    beneficiary({
      name: 'Carrières Brévanne',
      account: '30002005500007720014463',
      takesInstant: false,
    }),
    beneficiary({
      name: 'Marta Kowalczyk',
      country: 'PL',
      account: '109010140000071219812874',
      isReachable: false,
    }),
    beneficiary({
      name: 'Nour Ben Salah',
      country: 'TN',
      account: '10006035183598478831',
      format: 'H',
      takesInstant: false,
    }),
    beneficiary({
      name: 'Éric Vasseur',
      account: '30438001000081190456627',
      instantSince: addDays(today, 2),
    }),
    beneficiary({
      name: 'Maison Aubrelle',
      label: 'Fleuriste',
      account: '20041010050173360918805',
      address: {
        building: '12 bis',
        street: 'rue des Tanneurs',
        postalCode: '59800',
        city: 'Lille',
        country: 'FR',
      },
    }),
    beneficiary({
      name: 'Odile Kermarec',
      account: '30438001000092207715540',
      address: { street: '4 quai du Moulin', city: 'Quimper', country: 'FR' },
    }),
  ],
  '10000004': () => [beneficiary({ name: 'Immo Soleniane', account: '14518000280005190277490' })],
  '10000006': () => [beneficiary({ name: 'Ana Marsan', account: '30002005500001930226172' })],
  '10000007': () => [beneficiary({ name: 'Tontine des Voisins', account: '20041010050144180036509' })],
};
