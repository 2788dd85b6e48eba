import { createHash } from 'node:crypto';

/** Customers who receive notifications, by the installation of the application. */
export class PushEnrolments {
  private readonly customers = new Map<string, string[]>();

  /** Returns the end of all identifiers that an installation may enrol. */
  suffixOf(installation: string): string {
    return createHash('sha256').update(installation).digest('hex').slice(0, 12);
  }

  /** Enrols customers. Returns false if one of the identifiers was made for another installation. */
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

  /** Returns the statistics identifiers of the enrolled customers, by installation. */
  list(): Record<string, string[]> {
    return Object.fromEntries(this.customers);
  }
}
