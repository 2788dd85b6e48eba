import { FlashList } from '@shopify/flash-list';
import { ServiceBuilder, Fetcher } from '@zq/core';
import { registerRootComponent } from 'expo';
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';

type Row = { key: string; label: string; amount: string };

const ROWS = 10_000;

/** As many rows as the long account has operations, each of two plain texts. */
const PlainList = () => {
  const [rows, setRows] = useState<Row[]>([]);
  const show = () => {
    performance.mark('rows');
    setRows(
      Array.from({ length: ROWS }, (_, index) => ({
        key: String(index),
        label: `Ligne ${index}`,
        amount: `${index},00 €`,
      })),
    );
  };
  return (
    <View style={{ flex: 1 }}>
      <Pressable role="button" aria-label="Afficher" onPress={show}>
        <Text>Afficher</Text>
      </Pressable>
      <FlashList
        data={rows}
        keyExtractor={({ key }) => key}
        renderItem={({ item }) => <PlainRow {...item} />}
      />
    </View>
  );
};

const PlainRow = ({ label, amount }: Row) => (
  <View style={{ flexDirection: 'row', height: 64 }}>
    <Text>{label}</Text>
    <Text>{amount}</Text>
  </View>
);

/** Milliseconds for a number of calls, by a built service and by hand, of the same answer without a network. */
const timeServiceCalls = async (answer: string, calls: number) => {
  const respond = async () => new Response(answer, { headers: { 'Content-Type': 'application/json' } });
  Fetcher.overrideDefaultFetcher(respond);
  const service = new ServiceBuilder('').build({ method: 'GET', endpoint: '/comptes.json' });
  const byHand = async () => JSON.parse(await (await respond()).text()) as unknown;

  const time = async (call: () => Promise<unknown>) => {
    const start = performance.now();
    for (let done = 0; done < calls; done++) {
      await call();
    }
    return performance.now() - start;
  };
  return { service: await time(service), byHand: await time(byHand) };
};

Object.assign(globalThis, { timeServiceCalls });
registerRootComponent(PlainList);
