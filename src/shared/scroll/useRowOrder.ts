import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import type { RefObject } from 'react';

export type ReusingList = RefObject<Pick<FlashListRef<unknown>, 'getScrollableNode'> | null>;
export type RowOrder = Pick<FlashListProps<unknown>, 'maxItemsInRecyclePool' | 'onCommitLayoutEffect'>;

/** Returns no props, because phones read the rows of a list by their places on the screen. */
export const useRowOrder = (_list: ReusingList): RowOrder | undefined => undefined;
