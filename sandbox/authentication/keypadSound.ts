import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Keypad } from './Keypads';

let spokenDigits: Buffer | undefined;

/** Says the digit of each key in key order, each in a tenth of the track. */
export const speakKeypad = ({ digits }: Keypad): Buffer => {
  // Zero to nine in French, as pieces of one length that can be played in any order.
  const spoken = (spokenDigits ??= readFileSync(join(__dirname, 'digits.mp3')));
  const length = spoken.length / 10;
  return Buffer.concat(digits.map((digit) => spoken.subarray(digit * length, (digit + 1) * length)));
};
