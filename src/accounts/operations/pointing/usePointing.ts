import { ToastMessage } from '@zq/components';
import { Either, ReactNavigationHelper, createSessionCheck } from '@zq/core';
import { useLatest } from '@zq/platform';
import { useCallback, useState } from 'react';
import { AnalyticsService, type ClickKey } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { Routes } from '@/shared/navigation/routes';
import { useTask } from '@/shared/presence/useTask';
import { remoteConfig } from '@/shared/remote-config';
import { useStores } from '@/shared/store/access';
import type { OperationCourante } from '../models';
import { getOperationsPointedFromIds } from '../operationRules';
import { SourceOperation } from '../records';
import {
  buildUpdatePointageMultipleOperationsService,
  encodePointage,
  type PointageOutcome,
} from './services';
import { useOperationsPointed } from './useOperationsPointed';

/** Values that describe the list in the reports. */
export type PointingValues = {
  nombreOperations: string;
  nombreOperationsPointees: string;
  presence_raccourcis: string;
  devise: string;
  typeCas: string;
  categorieCompte: string;
  typeCompte: string;
};

type Pointed = {
  /** Engine that categorised the list. Only operations from Tallyon can be ticked together. */
  operationType?: SourceOperation;
  prestationIdTechnique?: string;
  /** True if the operations are inside an aggregate, not in the account's list itself. */
  isInAggregate?: boolean;
  values: PointingValues;
};

export type Pointing = ReturnType<typeof usePointing>;

/**
 * Returns the state and the functions of the mode in which customers tick several operations and send all
 * changes at once.
 */
export const usePointing = ({
  operationType,
  prestationIdTechnique,
  isInAggregate = false,
  values,
}: Pointed) => {
  const { operationsStore } = useStores();
  const [isPointing, setIsPointing] = useState(false);
  const [errorRecap, setErrorRecap] = useState<PointageOutcome>();
  const {
    listOperationsToPoint: selection,
    modifyOperationPointed,
    abortOperationPointed,
  } = useOperationsPointed();

  const canPoint = operationType === SourceOperation.Tallyon;
  const latestValues = useLatest(values);
  const track = useCallback(
    (click: ClickKey, more?: object) => trackClickHere(click, { ...latestValues.current, ...more }),
    [latestValues],
  );

  const switchMode = () => {
    abortOperationPointed();
    // The account's list reports the state before the press. An aggregate reports the state after it.
    track('OperationsDetailTogglePointage', {
      statutToggle: isPointing === isInAggregate ? 'desactive' : 'active',
    });
    setIsPointing(!isPointing);
  };

  const isPointed = useCallback(
    ({ idOpe, tagged }: OperationCourante): boolean => canPoint && (selection.get(idOpe) ?? !!tagged),
    [canPoint, selection],
  );

  /** Stays the same between renders, so that a tick only renders its own row again. */
  const point = useCallback(
    (idOpe: string, pointed: boolean, initialStatus: boolean) => {
      if (pointed) {
        track('OperationsDetailPointage');
      }
      modifyOperationPointed({ idOp: idOpe, pointed, initialStatus });
    },
    [track, modifyOperationPointed],
  );

  const cancel = () => {
    abortOperationPointed();
    setIsPointing(false);
  };

  const [validate, isLoading] = useTask(async () => {
    if (!prestationIdTechnique) {
      return;
    }
    track('OperationsDetailValidatePointage');
    // A message about an earlier attempt would cover the result of this one.
    ToastMessage.hide();
    // The customer can change more ticks before the bank answers. Its answer only applies to those that were
    // sent.
    const sent = selection;
    const isCustomerThere = createSessionCheck();
    const outcome = await buildUpdatePointageMultipleOperationsService({
      b64e200_prestationIdTechnique: prestationIdTechnique,
      b64e200_operationsPointage: encodePointage(sent),
    });
    if (!isCustomerThere(outcome)) {
      return;
    }
    if (Either.isLeft(outcome)) {
      await operationsStore.followFailedChange(outcome.left, () =>
        ToastMessage.show({
          type: 'error',
          text1: 'Une erreur est survenue. Veuillez réessayer ultérieurement.',
        }),
      );
      abortOperationPointed();
      return;
    }
    const donnees = outcome.right.donnees ?? {};
    const { operationsModifieesSucces: acknowledged } = donnees;
    setIsPointing(false);
    operationsStore.updatePointageOperationsList(
      getOperationsPointedFromIds(sent, acknowledged ?? []),
      isInAggregate,
    );
    if (hasFailures(donnees)) {
      setErrorRecap(donnees);
      void AnalyticsService.trackScreen('OperationsDetailErrorPointage', latestValues.current);
    } else {
      ToastMessage.show({ type: 'success', text1: 'Votre action a été prise en compte' });
      void AnalyticsService.trackScreen('OperationsDetailSuccessPointage', latestValues.current);
      if (!acknowledged) {
        // The bank accepted the ticks without naming them, so only its list shows them.
        await operationsStore.readAnew();
      }
    }
  });

  const showFailures = () => {
    track('OperationsDetailEchecPointage');
    ReactNavigationHelper.navigate(Routes.PointageRecapError, errorRecap);
    setErrorRecap(undefined);
  };

  return {
    /** True if the list has the switch for this mode. */
    isOffered: canPoint && remoteConfig.getBoolean('pointage_multiple_enabled'),
    isPointing,
    isPointed,
    point,
    switchMode,
    cancel,
    validate,
    isLoading,
    count: selection.size,
    hasFailures: !!errorRecap,
    showFailures,
    dismissFailures: () => setErrorRecap(undefined),
  };
};

const hasFailures = (outcome: PointageOutcome): boolean =>
  !!outcome.operationsModifieesNonPointeesEnEchec?.length ||
  !!outcome.operationsModifieesPointeesEnEchec?.length;
