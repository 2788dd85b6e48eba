import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';
import { RemoteData } from '../result';

type Props<A, E> = {
  remoteData: RemoteData<A, E>;
  /** Shown above the content in every state. */
  HeaderComponent?: ComponentType;
  LoadingComponent: ComponentType;
  FailureComponent: ComponentType<{ failure: E }>;
  SuccessComponent: ComponentType<{ data: A }>;
};

/** Content for each state of a value from the bank: loading, failed or loaded. */
export const RemoteDataComponent = observer(
  <A, E>({
    remoteData,
    HeaderComponent,
    LoadingComponent,
    FailureComponent,
    SuccessComponent,
  }: Props<A, E>) => (
    <>
      {HeaderComponent && <HeaderComponent />}
      {RemoteData.isSuccess(remoteData) ? (
        <SuccessComponent data={remoteData.value} />
      ) : RemoteData.isFailure(remoteData) ? (
        <FailureComponent failure={remoteData.error} />
      ) : (
        <LoadingComponent />
      )}
    </>
  ),
) as <A, E>(props: Props<A, E>) => React.ReactNode;
