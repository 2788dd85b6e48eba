import { RemoteCommonError, Wrapper } from '@zq/components';
import { isConsumedError, parseHtml, isSignInMissing, userFriendlyMessageOf } from '@zq/core';

type Props = { error: Error; onRefresh: () => void };

/**
 * Message with a retry button for an order that didn't load. Empty if the customer has already read the
 * error. A sign-in that the customer gave up has shown no error, so it gets the button.
 */
export const FailureOrderDetail = ({ error, onRefresh }: Props) =>
  isConsumedError(error) && !isSignInMissing(error) ? null : (
    <Wrapper centered marginVertical={24}>
      {/* The bank can send a refusal as HTML. */}
      <RemoteCommonError message={parseHtml(userFriendlyMessageOf(error) ?? '').text} onPress={onRefresh} />
    </Wrapper>
  );
