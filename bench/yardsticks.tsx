import { FlashList } from '@shopify/flash-list';
import { ServiceBuilder, Fetcher } from '@zq/core';
import { registerRootComponent } from 'expo';
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';
import { transportHeaders } from './transportHeaders';

type Row = { idOpe: string; libOpe: string; mnt: number };

/** Plain list for comparison. It draws each operation of the same answer as two texts. */
const PlainList = () => {
  const [rows, setRows] = useState<Row[]>([]);
  const show = async () => {
    const response = await fetch(new URLSearchParams(location.search).get('answer')!, {
      headers: transportHeaders,
    });
    const answer = (await response.json()) as { donnees: { operations: { operations: Row[] } } };
    setRows(answer.donnees.operations.operations);
  };
  return (
    <View style={{ flex: 1 }}>
      <Pressable role="button" aria-label="Afficher" onPress={() => void show()}>
        <Text>Afficher</Text>
      </Pressable>
      <FlashList
        data={rows}
        keyExtractor={({ idOpe }) => idOpe}
        renderItem={({ item }) => <PlainRow {...item} />}
        // Removes rows that have left the screen, as the application's lists do in a browser.
        maxItemsInRecyclePool={0}
      />
    </View>
  );
};

const PlainRow = ({ libOpe, mnt }: Row) => (
  <View style={{ flexDirection: 'row', height: 64 }}>
    <Text>{libOpe}</Text>
    <Text>{mnt}</Text>
  </View>
);

/**
 * Returns the milliseconds for a number of calls, with a built service and by hand. Both get the same answer,
 * without a network.
 */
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
