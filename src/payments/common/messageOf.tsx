import { RichText } from '@zq/components';

/** Returns the message of an error for the customer. The bank writes its messages in HTML. */
export const messageOf = ({ userFriendlyMessage }: Error & { userFriendlyMessage?: string }) =>
  userFriendlyMessage && <RichText html={userFriendlyMessage} centered />;
