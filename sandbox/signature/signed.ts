import { keypadCodes, one, operationToken, optionalAll, smsCode, text, token } from '../requests/forms';
import { list, type Parameters, type Rule } from '../requests/rules';

/** Fields of each way to sign: by secret code, by an approval on a phone, and by a code sent by SMS. */
const PROCEDURES = [
  { codsec: keypadCodes, cryptocvcs: token, vk_op: one('sign') },
  { n10_id_transaction: text, b64_jeton_transaction: operationToken, oob_op: one('sign') },
  { code: smsCode, context: operationToken, csa_op: one('sign') },
];

/** Fields of all ways to sign. */
export const signatureFields: Parameters = optionalAll(Object.assign({}, ...PROCEDURES));

/** Demands all the fields of one way to sign, and no others. */
export const oneSignature: Rule = ({ values }) => {
  const groups = PROCEDURES.map((fields) => Object.keys(fields));
  const sent = groups.flat().filter((name) => name in values);
  return groups.some((names) => names.join() === sent.join())
    ? undefined
    : `the signature has ${list(sent) || 'no fields'}, but the bank takes ${groups.map(list).join(' or ')}`;
};
