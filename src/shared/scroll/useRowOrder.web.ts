import { useMemo, type KeyboardEvent } from 'react';
import type { ReusingList, RowOrder } from './useRowOrder';

/** Milliseconds without new rows after which a list counts as at rest. */
const REST_MS = 150;

/**
 * Returns props for a list that reuses its rows. A browser reads them in the order of the page, and the Tab key
 * follows it. So the rows are put in order once the list is at rest, and before each press of Tab.
 */
export const useRowOrder = (list: ReusingList): RowOrder =>
  useMemo(() => {
    let rest: ReturnType<typeof setTimeout> | undefined;
    const order = () => {
      clearTimeout(rest);
      const scroller = list.current?.getScrollableNode() as HTMLElement | undefined;
      putInOrder([...(scroller?.querySelector(FIRST_ROW)?.parentElement?.children ?? [])] as HTMLElement[]);
    };
    return {
      // Rows that have left the screen would otherwise stay in the page, until the list needs them again.
      maxItemsInRecyclePool: 0,
      onCommitLayoutEffect: () => {
        clearTimeout(rest);
        rest = setTimeout(order, REST_MS);
      },
      onKeyDown: ({ key }: KeyboardEvent) => key === 'Tab' && order(),
    };
  }, [list]);

/** Selector of the rows in the element that scrolls. The list gives each of them its place. */
const FIRST_ROW = ':scope > div > div > [style*="position: absolute"]';

/** Moves as few rows as possible. A row that moves loses the focus, and a press on it has no effect. */
const putInOrder = (rows: HTMLElement[]) => {
  rows.sort((one, other) => parseFloat(one.style.top) - parseFloat(other.style.top));
  const used = rows.findIndex((row) => row.matches(':active, :focus-within'));
  const fixed = used < 0 ? rows.length >> 1 : used;
  for (let place = fixed + 1; place < rows.length; place++) {
    if (rows[place - 1].nextSibling !== rows[place]) {
      rows[place - 1].after(rows[place]);
    }
  }
  for (let place = fixed - 1; place >= 0; place--) {
    if (rows[place + 1].previousSibling !== rows[place]) {
      rows[place + 1].before(rows[place]);
    }
  }
};
