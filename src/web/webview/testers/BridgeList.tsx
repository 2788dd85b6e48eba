/*
 * Lists test pages under a search field and hands the chosen one to its parent. Typing updates
 * `search`, which filters the entries at the next render, and pressing a link passes the HTML and
 * the label to `onNavigation`.
 */
import { FormInput, Link, StyledReverseFlatList, Wrapper } from '@zq/components';
import { useState } from 'react';

/** Test page for one method that web pages can call. Each label is unique. */
export type BridgeTestEntry = { label: string; html: string };

type OnNavigation = (html: string, label: string) => void;

type Props = { bridges: readonly BridgeTestEntry[]; onNavigation: OnNavigation };

export const BridgeList = ({ bridges, onNavigation }: Props) => {
  const [search, setSearch] = useState('');
  // Both sides are in lower case, so 'LOADER' finds 'closeLoader'. An empty search is part of
  // every label and shows the whole list.
  const found = bridges.filter(({ label }) => label.toLowerCase().includes(search.toLowerCase()));
  // With `handled`, a link reacts to the first tap while the keyboard is open.
  return (
    <StyledReverseFlatList
      data={found}
      keyExtractor={({ label }) => label}
      renderItem={({ item }) => <BridgeItem item={item} onNavigation={onNavigation} />}
      ListHeaderComponent={
        <Wrapper kind="regular" marginHorizontal marginVertical>
          <FormInput label="Recherche :" kind="filled" autoCapitalize="none" onChangeText={setSearch} />
        </Wrapper>
      }
      ListFooterComponent={<Wrapper kind="large" />}
      showsVerticalScrollIndicator={false}
      bounces={false}
      keyboardShouldPersistTaps="handled"
    />
  );
};

export const BridgeItem = ({ item, onNavigation }: { item: BridgeTestEntry; onNavigation: OnNavigation }) => (
  <Wrapper kind="regular" marginHorizontal>
    <Link onPress={() => onNavigation(item.html, item.label)}>{item.label}</Link>
  </Wrapper>
);
