import { createHash } from 'node:crypto';

/** Whom the bank's pushes reach, and on which installation of the application. */
export class PushEnrolments {
  private readonly customers = new Map<string, string[]>();

  /** The end of each identifier that an installation may enrol. */
  suffixOf(installation: string): string {
    return createHash('sha256').update(installation).digest('hex').slice(0, 12);
  }

  /** False when one of the identifiers was not made for this installation. */
  enrol(installation: string, identifiers: string[]): boolean {
    const end = `@${this.suffixOf(installation)}`;
    const areOwn = installation !== '' && identifiers.every((identifier) => identifier.endsWith(end));
    if (areOwn) {
      this.customers.set(
        installation,
        identifiers.map((identifier) => identifier.slice(0, -end.length)),
      );
    }
    return areOwn;
  }

  /** The statistics identifiers of the customers of each installation. */
  list(): Record<string, string[]> {
    return Object.fromEntries(this.customers);
  }
}
