import { useNavigation } from '@react-navigation/native';
import { Paragraph } from '@zq/components';
import { RemoteData, RemoteDataFlatListComponent } from '@zq/core';
import type { OOBSDKResponse, OobTransactionInfo } from '@zq/oob-sdk';
import type { ComponentType } from 'react';
import { FlatList, type StyleProp, type ViewStyle } from 'react-native';
import type { Navigation } from '@/shared/navigation/routes';
import { withoutLapsed } from '../isLapsed';
import { Loader } from '../Loader';
import { TransactionItem } from './TransactionItem';

type Props = {
  transactions: RemoteData<OobTransactionInfo[], OOBSDKResponse>;
  /** Shown instead of an empty list. */
  Nothing: ComponentType;
  contentStyle?: StyleProp<ViewStyle>;
};

/** List of operations, without those that ended before the customer decided. */
export const TransactionsList = ({ transactions, Nothing, contentStyle }: Props) => {
  const navigation = useNavigation<Navigation>();
  return (
    <RemoteDataFlatListComponent
      remoteData={RemoteData.selectRemoteData(transactions, withoutLapsed)}
      ListComponent={FlatList}
      LoadingComponent={Loader}
      FailureComponent={Unavailable}
      ListEmptyComponent={Nothing}
      keyExtractor={({ transactionId }: OobTransactionInfo) => transactionId}
      renderItem={({ item }: { item: OobTransactionInfo }) => (
        <TransactionItem transaction={item} navigate={navigation.navigate} />
      )}
      showsVerticalScrollIndicator={false}
      bounces={false}
      contentContainerStyle={contentStyle}
    />
  );
};

/** Shown if the operations can't be loaded. `Nothing` would say that there are none. */
const Unavailable = () => <Paragraph centered>Service indisponible</Paragraph>;
