import { randomBytes, randomInt } from 'node:crypto';

export const POSITIONS = 6;
export const ROWS = 2;
export const COLUMNS = 5;
const KEYS = ROWS * COLUMNS;
const LIFETIME_MS = 10 * 60_000;

export type Keypad = {
  cryptogram: string;
  /** The digit on each key, in key order. */
  digits: readonly number[];
  /** One block of ten codes for each position of the secret code. */
  grid: readonly string[];
  drawnAt: number;
};

/** Scrambled keypads. Each has a cryptogram of its own, and can be used once. */
export class Keypads {
  private readonly keypads = new Map<string, Keypad>();

  draw(): Keypad {
    this.forgetExpired();
    const keypad = {
      cryptogram: randomBytes(24).toString('base64url'),
      digits: shuffled(Array.from({ length: KEYS }, (_, digit) => digit)),
      grid: Array.from({ length: POSITIONS }, differentCodes).flat(),
      drawnAt: Date.now(),
    };
    this.keypads.set(keypad.cryptogram, keypad);
    return keypad;
  }

  find(cryptogram: string): Keypad | undefined {
    return this.keypads.get(cryptogram);
  }

  /** Returns the digits for the typed codes, or undefined if the keypad is unknown, used or too old. */
  read(cryptogram: string, codes: readonly string[]): string | undefined {
    return this.readAll(cryptogram, [codes])?.[0];
  }

  /** Does the same for several secret codes that were typed on one keypad. */
  readAll(cryptogram: string, entries: readonly (readonly string[])[]): string[] | undefined {
    this.forgetExpired();
    const keypad = this.keypads.get(cryptogram);
    this.keypads.delete(cryptogram);
    return (
      keypad &&
      entries.map((codes) => codes.map((code, position) => digitOf(keypad, code, position)).join(''))
    );
  }

  private forgetExpired() {
    for (const { cryptogram, drawnAt } of this.keypads.values()) {
      if (Date.now() - drawnAt > LIFETIME_MS) {
        this.keypads.delete(cryptogram);
      }
    }
  }
}

/** Returns the digit for a code, or "?" if the code doesn't belong to this position. */
const digitOf = ({ grid, digits }: Keypad, code: string, position: number) =>
  digits[grid.slice(position * KEYS, (position + 1) * KEYS).indexOf(code)] ?? '?';

const shuffled = (digits: number[]): number[] => {
  const rest = [...digits];
  return digits.map(() => rest.splice(randomInt(rest.length), 1)[0]);
};

const differentCodes = (): string[] => {
  const codes = new Set<string>();
  while (codes.size < KEYS) {
    codes.add(randomBytes(4).toString('hex'));
  }
  return [...codes];
};
