import { RemoteCommonError, Wrapper } from '@zq/components';
import { CentredPage } from './CentredPage';

type Props = {
  onRetry: () => void;
  /** Text of the message. By default, it says that the service can’t be reached. */
  message?: string;
};

/** Message shown instead of a screen whose code or data couldn't be loaded, or that couldn't be rendered. */
export const ScreenFailure = ({ onRetry, message }: Props) => (
  <CentredPage>
    <Wrapper marginHorizontal>
      <RemoteCommonError message={message} onPress={onRetry} />
    </Wrapper>
  </CentredPage>
);
