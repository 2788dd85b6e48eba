/*
 * Changes the secret code of a signed-in customer. Both codes are read from one keypad, then the
 * change is judged, and only then is anything stored. The device's former tokens are dropped
 * before it gets a new one, and a proof of consent also brings a new key for biometrics.
 */
import { bankRoutes, signedIn } from '../bankRoutes';
import { failure, success } from '../envelope';
import { readForm } from '../readForm';
import { keypadCodes, one, optional, text, token } from '../requests/forms';
import { inOrder } from '../requests/rules';
import type { Customer } from '../world/Customer';
import type { World } from '../world/World';
import { SAS } from './answers';
import { refusalOfDigits } from './secretCode';
import { giveDeviceToken } from './signInData';

/** Number of latest secret codes that a customer can't choose again, including the present one. */
const REMEMBERED_CODES = 3;

/**
 * Service that changes a customer's secret code. They type the old code and the new one on the same keypad.
 */
export const codeChangeRoutes = bankRoutes()
  .takes(
    {
      codsec_old: keypadCodes,
      codsec_new: keypadCodes,
      cryptocvcs: token,
      vk_op: one('chcode'),
      dpe: text,
      ktoken_pdc: optional(token),
      bio_hash_database: optional(token),
    },
    inOrder,
  )
  .post('/sec/vk/chgcode.json', signedIn, async (c) => {
    const { world, session } = c.var;
    const { customer } = session;
    const form = await readForm(c.req);
    const entries = ['codsec_old', 'codsec_new'].map((name) => (form.get(name) ?? '').split(','));
    // Both codes must be read in one call, because reading uses up the keypad. A refused change
    // therefore needs a new keypad too.
    const codes = world.keypads.readAll(form.get('cryptocvcs') ?? '', entries);
    if (!codes) {
      return c.json(failure('err_timeout_cv', SAS));
    }
    const [current, wanted] = codes;
    const raison = form.get('vk_op') === 'chcode' ? refusalOfChange(customer, current, wanted) : 'err_autres';
    if (raison) {
      return c.json(failure(raison, SAS));
    }

    // The present code goes to the front, so that `refusalOfChange` finds the codes from latest to
    // oldest.
    customer.formerCodes = [customer.secretCode, ...customer.formerCodes];
    customer.secretCode = wanted;
    const device = form.get('dpe') ?? '';
    // A renewal that fails shows only in the status within `bio`, as the secret code has already
    // changed by then.
    const proof = form.get('ktoken_pdc');
    // This must come before the new token is given, since it deletes whatever tokens are
    // registered for this customer and device.
    forgetDevice(world, customer, device);
    return c.json(
      success(
        {
          jeton: giveDeviceToken(world, customer, device),
          ...(proof && { bio: world.deviceKeys.renew(customer, proof) }),
        },
        SAS,
      ),
    );
  });

const refusalOfChange = (customer: Customer, current: string, wanted: string) => {
  if (refusalOfDigits(customer, current)) {
    return 'mauvais_code_secret';
  }
  // With the present code C and the former codes B, A and Z, the new code can't be C, B or A, but
  // Z is allowed again.
  if ([customer.secretCode, ...customer.formerCodes].slice(0, REMEMBERED_CODES).includes(wanted)) {
    return 'code_reutilise';
  }
  if (isTrivial(wanted)) {
    return 'nouveau_code_trivial';
  }
  // Customer 10000001 can't choose 100000.
  if (customer.number.startsWith(wanted)) {
    return 'nouveau_code_interdit';
  }
  // A code that doesn't belong to its position was read as "?", so an entry such as "12?456" ends
  // here.
  return /^\d{6}$/.test(wanted) ? undefined : 'err_autres';
};

/**
 * Refuses one repeated digit, such as 111111, and runs up or down, such as 234567 or 876543. The
 * rows don't wrap around, so 890123 passes.
 */
const isTrivial = (code: string) =>
  /^(\d)\1+$/.test(code) || ['0123456789', '9876543210'].some((row) => row.includes(code));

/** Makes the tokens invalid that this device got before the change. */
const forgetDevice = ({ deviceTokens }: World, customer: Customer, device: string) => {
  deviceTokens.forEach((known, token) => {
    if (known.customer === customer && known.device === device) {
      deviceTokens.delete(token);
    }
  });
};
