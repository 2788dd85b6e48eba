import { AbstractUserFriendlyError } from '@zq/core';

/** Stored data that a refusal makes useless. */
export type Deletion = 'token' | 'userInfoData' | 'siData';

type Row = {
  name: string;
  /** Reason codes of the bank for this refusal. An error that the application itself makes has none. */
  reasons?: readonly string[];
  /** Sentence that the customer reads. By default, it is that of `Base`. */
  sentence?: string;
  deletes?: readonly Deletion[];
};

export type Refusal = Error & {
  userFriendlyMessage: string;
  mustDeleteToken: () => boolean;
  mustDeleteUserInfoData: () => boolean;
  mustDeleteSIData: () => boolean;
};

type RefusalBase = new (raison?: string) => Error & { userFriendlyMessage: string };

/** Returns an error class for one refusal of a sign-in service, so that callers can recognise it. */
export const refusal = (
  { name, reasons = [], sentence, deletes = [] }: Row,
  Base: RefusalBase = AbstractUserFriendlyError as unknown as RefusalBase,
) =>
  class extends Base {
    static readonly reasons = reasons;
    override name = name;

    constructor(raison?: string) {
      super(raison);
      if (sentence !== undefined) {
        this.userFriendlyMessage = sentence;
      }
    }

    mustDeleteToken(): boolean {
      return deletes.includes('token');
    }
    mustDeleteUserInfoData(): boolean {
      return deletes.includes('userInfoData');
    }
    mustDeleteSIData(): boolean {
      return deletes.includes('siData');
    }
  };

export type RefusalClass<Kind extends Error = Refusal> = {
  readonly reasons: readonly string[];
  new (raison: string, action?: string | null): Kind;
};

/**
 * Returns a function that makes the error for a reason code of the bank. It returns undefined if none of
 * these refusals has this reason.
 */
export const findRefusal =
  <Kind extends Error>(refusals: readonly RefusalClass<Kind>[]) =>
  (raison?: string | null, action?: string | null): Kind | undefined => {
    const Refusal = refusals.find(({ reasons }) => raison && reasons.includes(raison));
    return Refusal && new Refusal(raison ?? '', action);
  };
