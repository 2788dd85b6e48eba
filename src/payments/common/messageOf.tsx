import { RichText } from '@zq/components';
import { userFriendlyMessageOf } from '@zq/core';

/** Returns the message of an error for the customer. The bank writes its messages in HTML. */
export const messageOf = (error: Error) => {
  const message = userFriendlyMessageOf(error);
  return message && <RichText html={message} centered />;
};
