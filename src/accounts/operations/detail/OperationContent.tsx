/*
 * Lays out the panels of one loaded operation and connects them to the stores. The details arrive
 * ready through the props, while the account and the state of a category change are read from the
 * stores, so the observer renders again when they change. Panels that allow changes appear only if
 * the data they need are there. Two hooks add the tick and the handling of a return from the tag
 * page.
 */
import { customSlugify } from '@zq/analytics';
import { Wrapper } from '@zq/components';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { AnalyticsService } from '@/shared/analytics';
import { useStores } from '@/shared/store/access';
import { AmountPanel } from '../AmountPanel';
import { openTagPage } from '../tags/openTagPage';
import { TagPanelManaged } from '../tags/TagPanelManaged';
import { useTagPageReturn, type TagPageReturn } from '../tags/useTagPageReturn';
import { CategoryPanelManaged } from './CategoryPanelManaged';
import type { OperationDetails } from './OperationDetailsStore';
import { OperationTag } from './OperationTag';
import { PaimentDetails, PanelInfo, PanelSousCategorie } from './panels';
import { usePointage } from './usePointage';

/**
 * Adds to the details what the tag page hands back, which goes straight on to `useTagPageReturn`.
 */
type Props = TagPageReturn & { details: OperationDetails };

/** Details of an operation, with everything that the customer can change. */
export const OperationContent = observer(({ details, ...tagPageReturn }: Props) => {
  const { operation, currency, operationType, typePrestation } = details;
  const { operationsStore, operationDetailsStore } = useStores();
  // One status serves both the category and the tag panel, so a change of category puts both into
  // their loading state.
  const isCategoryChanging = operationDetailsStore.categoryUpdateStatus === 'loading';
  const account = operationsStore.currentIdPrestationTechnique;
  const pointage = usePointage(operation);
  useTagPageReturn(operation, tagPageReturn);

  // Turns a missing mark into false, so that the analytics get `true` or `false` and not
  // `undefined`.
  const isPointed = !!operation.tagged;
  // Runs on the first display and again when the tick or the account type changes, so ticking an
  // operation reports the screen once more with the new value. Other renders don't report it.
  useEffect(() => {
    void AnalyticsService.trackScreen('OperationDetailSuccess', {
      typeCompte: customSlugify(typePrestation),
      operationPointee: customSlugify(String(isPointed)),
    });
  }, [typePrestation, isPointed]);

  // The tag panel needs the operation's id and a current account besides the tags, because
  // `openTagPage` is called with that account. Without any one of them the panel is left out.
  return (
    <Wrapper marginHorizontal marginVertical>
      <Wrapper kind="medium">
        <AmountPanel amount={operation.montant} currency={currency} />
      </Wrapper>
      <PanelSousCategorie operation={operation} />
      <PaimentDetails operation={operation} />
      {operationType && operation.categorisable && (
        <CategoryPanelManaged
          operation={operation}
          operationType={operationType}
          typePrestation={typePrestation}
          loading={isCategoryChanging}
        />
      )}
      {operationType && operation.tags && operation.idOpe && account && (
        <TagPanelManaged
          tags={operation.tags}
          loading={isCategoryChanging}
          onPress={() => openTagPage(operation, account, typePrestation)}
        />
      )}
      <OperationTag title="Pointer l'opération" {...pointage} />
      <PanelInfo operation={operation} />
    </Wrapper>
  );
});
