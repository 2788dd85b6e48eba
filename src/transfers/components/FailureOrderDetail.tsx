import { RemoteCommonError, Wrapper } from '@zq/components';
import { isConsumedError } from '@zq/core';

type Props = { error: Error & { userFriendlyMessage?: string }; onRefresh: () => void };

/** An order that did not load. Nothing when the customer has been told already. */
export const FailureOrderDetail = ({ error, onRefresh }: Props) =>
  isConsumedError(error) ? null : (
    <Wrapper centered marginVertical={24}>
      <RemoteCommonError message={error.userFriendlyMessage} onPress={onRefresh} />
    </Wrapper>
  );
