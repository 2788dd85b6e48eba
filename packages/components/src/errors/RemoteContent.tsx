import { RemoteData } from '@zq/core';
import type { ComponentType, ReactNode } from 'react';
import { Wrapper } from '../typography/Wrapper';
import { RemoteCommonError } from './RemoteCommonError';

type Props<A> = {
  data: RemoteData<A>;
  reload: () => unknown;
  /** Placeholder while the data load. */
  Loading: ComponentType;
  children: (value: A) => ReactNode;
};

/**
 * Shows a placeholder, an error with a button to try again, or the content, depending on the state of the
 * data.
 */
export const RemoteContent = <A,>({ data, reload, Loading, children }: Props<A>) => {
  if (RemoteData.isSuccess(data)) {
    return children(data.value);
  }
  return RemoteData.isFailure(data) ? (
    <Wrapper centered>
      <RemoteCommonError onPress={reload} />
    </Wrapper>
  ) : (
    <Loading />
  );
};
