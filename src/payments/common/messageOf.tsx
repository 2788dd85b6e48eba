import { RichText } from '@zq/components';
import type { ReactNode } from 'react';
import { VupriFunctionalError } from './errors';

/** The sentence of an error; the bank writes its own in HTML. */
export const messageOf = (error: Error & { userFriendlyMessage?: string }): ReactNode =>
  error instanceof VupriFunctionalError ? (
    <RichText html={error.userFriendlyMessage} centered />
  ) : (
    error.userFriendlyMessage
  );
