import { randomUUID } from 'node:crypto';

type Connection = { address: string; pendingAnswers: number; isRefused: boolean };

/**
 * Connections that customers are opening to other banks. The bank answers "pending" until it has the address
 * at which the customer signs in there.
 */
export class Connections {
  /**
   * How the next connections go: after how many "pending" answers, and whether they are refused in the end.
   */
  next = { pendingAnswers: 0, isRefused: false };
  private readonly underWay = new Map<string, Connection>();

  open(address: string) {
    if (this.next.pendingAnswers === 0 && !this.next.isRefused) {
      return { ...COMPLETED, urlRedirectionDSP2: address };
    }
    const transactionId = randomUUID();
    this.underWay.set(transactionId, { ...this.next, address });
    return { ...PENDING, transactionId };
  }

  ask(transactionId = '') {
    const connection = this.underWay.get(transactionId);
    if (!connection) {
      return undefined;
    }
    if (connection.pendingAnswers-- > 0) {
      return PENDING;
    }
    this.underWay.delete(transactionId);
    return connection.isRefused ? REFUSED : { ...COMPLETED, urlRedirectionDSP2: connection.address };
  }
}

const COMPLETED = { transactionStatus: 'COMPLETED' };
const PENDING = { transactionStatus: 'PENDING', urlRedirectionDSP2: null };
const REFUSED = { transactionStatus: 'LOGIN_FAILED', urlRedirectionDSP2: null };
