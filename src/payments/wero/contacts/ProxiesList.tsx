/*
 * Shows a growing part of a person's entries, with the name above and a button below while some
 * are still hidden. The parent owns the check: it receives the picked entry and gives back
 * `awaited`, which sets each row to loading, disabled or free. Both callbacks also receive the
 * number of rows on screen, for analytics.
 */
import { Icon, Paragraph, Title, Touchable, Userpic } from '@zq/components';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { WeroAccountTile } from '../components/WeroAccountTile';
import { weroBadge } from '../weroLogo';
import type { ProxyEntry } from './contact';

/**
 * Serves as the first limit and as the growth per tap.
 */
const STEP = 5;

type Props = {
  displayName: string;
  proxies: readonly ProxyEntry[];
  /** Number or address that is being checked, if any. */
  awaited: string | null;
  onSelectedProxy: (entry: ProxyEntry, shown: number) => void;
  onShowMore: (shown: number) => void;
};

/** Numbers and addresses of a person. A button shows more than the first five. */
export const ProxiesList = ({ displayName, proxies, awaited, onSelectedProxy, onShowMore }: Props) => {
  const [limit, setLimit] = useState(STEP);
  // The limit may exceed the length, since `slice` stops at the end. With 12 entries, the limits
  // 5, 10 and 15 show 5, 10 and 12 rows, and then the button disappears.
  const shown = proxies.slice(0, limit);
  const showMore = () => {
    // Reports the count before the list grows: with 12 entries, the first tap sends 5 and the
    // second 10.
    onShowMore(shown.length);
    setLimit(limit + STEP);
  };
  // With `awaited` null, no row is disabled. Otherwise the rows with that proxy load, repeated
  // ones included, and the others are disabled.
  return (
    <FlatList
      data={shown}
      // The phone can return the same number twice.
      keyExtractor={({ proxy }, index) => `${index} ${proxy}`}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.list}
      ListHeaderComponent={
        <View style={styles.person}>
          <Userpic name={displayName} size={40} colorize />
          <Title kind="semi" style={styles.name}>
            {displayName}
          </Title>
        </View>
      }
      renderItem={({ item }) => (
        <WeroAccountTile
          subtitle={item.proxy}
          iconLeft="ico_person"
          iconRight={item.attainable ? weroBadge : undefined}
          reachable={item.attainable}
          isLoading={awaited === item.proxy}
          isDisabled={awaited !== null && awaited !== item.proxy}
          onPress={() => onSelectedProxy(item, shown.length)}
        />
      )}
      ListFooterComponent={
        shown.length < proxies.length ? (
          <Touchable onPress={showMore} style={styles.more}>
            <Paragraph kind="semiLink">Afficher plus</Paragraph>
            <Icon name="ico_chevron_down" />
          </Touchable>
        ) : null
      }
    />
  );
};

const styles = StyleSheet.create({
  list: { paddingBottom: 24 },
  person: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 12 },
  name: { flex: 1 },
  more: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, padding: 16 },
});
