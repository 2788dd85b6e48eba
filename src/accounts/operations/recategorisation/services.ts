import type { ServiceBuilder } from '@zq/core';
import { cboHandleUnanswered } from '@/accounts/cboHandleError';
import type { SourceOperation } from '../records';

/**
 * Data that the bank needs to change a category. The first three fields are the parts of the operation's id.
 */
export type CategoryChange = {
  id: string;
  operationDate: string;
  technicalPrestationId: string;
  newSubCategoryId: string;
  isCategorisable: true;
  splitId: '0';
  operationType: SourceOperation;
};

type Form = {
  an200_id: string;
  an200_dateOperation: string;
  b64e200_prestationIdTechnique: string;
  an200_idNewSousCategorie: string;
  an200_categorisable: boolean;
  an200_idSplit: string;
  an200_operationType: SourceOperation;
  /** If true, operations with the same label change, too. */
  an200_updateAll: boolean;
};

export const buildModifyCategoryService = (builder: ServiceBuilder) => {
  const modify = builder.build<Form, unknown>(
    { method: 'POST', endpoint: '/icd/cbo/data/modifier-categorie-authsec.json' },
    cboHandleUnanswered,
  );
  return (change: CategoryChange, updateAll: boolean) =>
    modify({
      an200_id: change.id,
      an200_dateOperation: change.operationDate,
      b64e200_prestationIdTechnique: change.technicalPrestationId,
      an200_idNewSousCategorie: change.newSubCategoryId,
      an200_categorisable: change.isCategorisable,
      an200_idSplit: change.splitId,
      an200_operationType: change.operationType,
      an200_updateAll: updateAll,
    });
};
