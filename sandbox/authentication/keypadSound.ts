import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Keypad } from './Keypads';

let spokenDigits: Buffer | undefined;

/**
 * Returns a sound track that says the digits in the order of the keys. Each digit takes a tenth of its
 * length.
 */
export const speakKeypad = ({ digits }: Keypad): Buffer => {
  // The file says zero to nine in French, in parts of equal length that can be joined in any order.
  const spoken = (spokenDigits ??= readFileSync(join(__dirname, 'digits.mp3')));
  const length = spoken.length / 10;
  return Buffer.concat(digits.map((digit) => spoken.subarray(digit * length, (digit + 1) * length)));
};
