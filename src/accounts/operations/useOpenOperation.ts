import { customSlugify } from '@zq/analytics';
import { useLatest } from '@zq/platform';
import { useCallback } from 'react';
import type { Carte } from '@/accounts/prestation';
import type { ClickKey } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { useStores } from '@/shared/store/access';
import { operationAt } from './listItems';
import type { Operation, OperationsSection } from './models';
import { calculateNumberOfOperations } from './operationRules';
import { targetOf, type OperationContext } from './operationTargets';

/**
 * Returns the function that opens a pressed operation. It stays the same between renders, so that the rows
 * don't render again.
 */
export const useOpenOperation = (
  click: ClickKey,
  sections: readonly OperationsSection<Operation>[],
  context: OperationContext,
) => {
  const { operationsStore } = useStores();
  const latest = useLatest({ sections, context });

  return useCallback(
    (row: number, carte?: Carte) => {
      const { sections, context } = latest.current;
      // `carte` is set for a card's monthly debit. Presses on it aren't reported.
      if (!carte) {
        trackClickHere(click, {
          typeCompte: customSlugify(context.typePrestation),
          nombreOperations: String(calculateNumberOfOperations(sections)),
        });
      }
      const operation = operationAt(sections, row);
      if (operation) {
        // Set before the list loses the focus, which would end a search. Its result must still be there when
        // the customer returns.
        operationsStore.setHasBeenOnDetailOpe(true);
        targetOf(operation)?.(operation, { ...context, carte });
      }
    },
    [click, operationsStore, latest],
  );
};
