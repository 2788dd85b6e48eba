import { RemoteCommonError } from '@zq/components';
import { RemoteData, isConsumedError, parseHtml, isSignInMissing, userFriendlyMessageOf } from '@zq/core';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TransfersSkeletonLoader } from '@/payments/common/skeletons';

type Props<Value> = {
  data: RemoteData<Value>;
  onRetry: () => void;
  retryLabel?: string;
  children: (value: Value) => ReactNode;
};

/**
 * Part of a step that needs data from the bank. If the customer has already read about a failure, it shows
 * nothing.
 */
export const RemotePart = <Value,>({ data, onRetry, retryLabel, children }: Props<Value>) => {
  const loading = () => (
    <View style={styles.loading}>
      <TransfersSkeletonLoader />
    </View>
  );
  return RemoteData.fold<Value, Error, ReactNode>({
    remoteData: data,
    onInitial: loading,
    onPending: loading,
    onFailure: (error) =>
      isConsumedError(error) && !isSignInMissing(error) ? null : (
        <RemoteCommonError
          // The bank can write a refusal in HTML.
          message={parseHtml(userFriendlyMessageOf(error) ?? '').text}
          buttonLabel={retryLabel}
          onPress={onRetry}
        />
      ),
    onSuccess: children,
  });
};

// The skeleton is as wide as the window, but the page around it has margins.
const styles = StyleSheet.create({ loading: { alignItems: 'center' } });
