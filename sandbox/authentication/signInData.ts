import { randomUUID } from 'node:crypto';
import type { Customer } from '../world/Customer';
import type { World } from '../world/World';

/**
 * Returns the data that a device keeps after a sign-in. The date is that of the connection before this one.
 */
export const signInData = (world: World, customer: Customer, device: string, consentProof = '') => ({
  jeton: giveDeviceToken(world, customer, device),
  code_etoile: `******${customer.number.slice(-2)}`,
  droits: customer.rights,
  profil_tiers: customer.tiers,
  id_stat: customer.statisticsId,
  date_dern_con: toCompactTime(customer.lastConnection),
  canal_dern_con: 'MOBILE',
  clesession: randomUUID(),
  id_cle: '1',
  id_reg_brand: '',
  ...(consentProof && { bio: world.deviceKeys.renew(customer, consentProof) }),
});

/** Returns a new token, by which the bank will recognise the customer of this device. */
export const giveDeviceToken = (world: World, customer: Customer, device: string): string => {
  const token = randomUUID();
  world.deviceTokens.set(token, { customer, device });
  return token;
};

const parisTime = new Intl.DateTimeFormat('sv-SE', {
  timeZone: 'Europe/Paris',
  dateStyle: 'short',
  timeStyle: 'medium',
});

/** Returns a time in Paris as "20240115093000". */
const toCompactTime = (moment: Date) => parisTime.format(moment).replaceAll(/\D/g, '');
