import { customSlugify } from '@zq/analytics';
import { useCallback, useRef } from 'react';
import type { Carte } from '@/accounts/prestation';
import type { ClickKey } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { useStores } from '@/shared/store/access';
import { operationAt } from './listItems';
import type { Operation, OperationsSection } from './models';
import { calculateNumberOfOperations } from './operationRules';
import { targetOf, type OperationContext } from './operationTargets';

/** What a press on one of the listed operations does; it stays the same function, so that no row is drawn again. */
export const useOpenOperation = (
  click: ClickKey,
  sections: readonly OperationsSection<Operation>[],
  context: OperationContext,
) => {
  const { operationsStore } = useStores();
  const latest = useRef({ sections, context });
  latest.current = { sections, context };

  return useCallback(
    (row: number, carte?: Carte) => {
      const { sections, context } = latest.current;
      // Presses on a card's monthly debit, which shows as the card, are not reported.
      if (!carte) {
        trackClickHere(click, {
          typeCompte: customSlugify(context.typePrestation),
          nombreOperations: String(calculateNumberOfOperations(sections)),
        });
      }
      const operation = operationAt(sections, row);
      if (operation) {
        // Said before the list loses the focus: what was searched for stays there for the way back.
        operationsStore.setHasBeenOnDetailOpe(true);
        targetOf(operation)?.(operation, { ...context, carte });
      }
    },
    [click, operationsStore],
  );
};
