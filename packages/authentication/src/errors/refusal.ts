import { AbstractUserFriendlyError } from '@zq/core';

/** What a refusal can call for deleting. */
export type Deletion = 'token' | 'userInfoData' | 'siData';

type Row = {
  name: string;
  /** The bank's reasons for this refusal; none for one that the application makes itself. */
  reasons?: readonly string[];
  /** What the customer reads; absent: the sentence of the base. */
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

/** One refusal of a sign-in service, as a class of its own that callers can tell from the others. */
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

/** Reads a reason of the bank in the refusals that one of its services knows; gives nothing for any other. */
export const findRefusal =
  <Kind extends Error>(refusals: readonly RefusalClass<Kind>[]) =>
  (raison?: string | null, action?: string | null): Kind | undefined => {
    const Refusal = refusals.find(({ reasons }) => raison && reasons.includes(raison));
    return Refusal && new Refusal(raison ?? '', action);
  };
