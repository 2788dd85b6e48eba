/*
 * Lays out a question as a scrolling list, with the title as its header and one tile per answer. A
 * press hands the whole chosen item back through `onSelect`.
 */
import { BETWEEN_THE_BARS, Page, StyledReverseFlatList, Wrapper } from '@zq/components';
import type { ReactElement } from 'react';
import { TileListItem } from './TileListItem';

/**
 * `id` is the key of the list row, so it must be unique within one list.
 */
export type Choice = { id: string; label: string };

/**
 * `Item` keeps the caller's own type, so `onSelect` can read extra fields, such as `handler` in
 * the end date options.
 */
type Props<Item extends Choice> = {
  title: ReactElement;
  choices: readonly Item[];
  onSelect: (choice: Item) => void;
};

/** Page for a step with a list of answers. */
export const ChoiceList = <Item extends Choice>({ title, choices, onSelect }: Props<Item>) => (
  <Page forceInset={BETWEEN_THE_BARS}>
    <StyledReverseFlatList
      bounces={false}
      showsVerticalScrollIndicator={false}
      data={choices}
      keyExtractor={({ id }) => id}
      ListHeaderComponent={
        <Wrapper kind="large" marginHorizontal>
          {title}
        </Wrapper>
      }
      renderItem={({ item }) => <TileListItem label={item.label} onPress={() => onSelect(item)} />}
    />
  </Page>
);
