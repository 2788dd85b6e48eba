import { RichText } from '@zq/components';

/** The sentence of an error: the bank writes its own in HTML. */
export const messageOf = ({ userFriendlyMessage }: Error & { userFriendlyMessage?: string }) =>
  userFriendlyMessage && <RichText html={userFriendlyMessage} centered />;
