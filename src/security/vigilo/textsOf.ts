import type { OobTransactionInfo } from '@zq/oob-sdk';

type Described = Pick<OobTransactionInfo, 'sdkMetaContextList'>;

/** Returns the texts about an operation by their name, such as a line of its description. */
export const textsOf = ({ sdkMetaContextList }: Described): Partial<Record<string, string>> =>
  Object.fromEntries((sdkMetaContextList ?? []).map(({ Key, Value }) => [Key, Value]));
