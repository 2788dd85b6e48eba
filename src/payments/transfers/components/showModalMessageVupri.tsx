/*
 * Reports a failed action to analytics and shows its message in an error modal. The check for an
 * error that was already read comes first and ends everything, so such an error is neither
 * reported nor shown here. The tracking function can also be called by itself when no modal is
 * wanted.
 */
import { customSlugify } from '@zq/analytics';
import { Modal } from '@zq/components';
import { isConsumedError, userFriendlyMessageOf } from '@zq/core';
import { VupriFunctionalError } from '@/payments/common/errors';
import { HTMLDescription } from '@/payments/common/HTMLDescription';
import { AnalyticsService, Screens } from '@/shared/analytics';

/** Analytics event for an error, and the action that failed. */
export type ErrorTracking = { route: 'VupriErrorActionDetail' | 'VupriErrorAddingBenef'; action: string };

/**
 * Shows why an action on an order or a beneficiary failed, unless the customer has already read the error.
 */
export const showModalMessageVupri = (
  error: Error,
  { tracking, onClose }: { tracking?: ErrorTracking; onClose?: () => void } = {},
): void => {
  // `onClose` doesn't run in this case, so a caller can't rely on it after every failure.
  if (isConsumedError(error)) {
    return;
  }
  if (tracking) {
    trackingError(tracking.route, error, tracking.action);
  }
  // `onClose` is attached twice, to the button and to a closing by the customer, so both ways out
  // continue alike.
  Modal.show({
    uniqueID: 'PRI_useOrderDetailModalInfo',
    modalProps: { isVisible: true },
    modalKind: 'error',
    modalChildren: <HTMLDescription centered description={userFriendlyMessageOf(error) ?? ''} />,
    contentProps: { primaryButton: { text: 'Retour', onPress: onClose }, isCloseIconHidden: true },
    onUserClose: onClose,
  });
};

/**
 * Broken business rules are told apart from technical errors by the class of the error. A consumed
 * error is reported by its name instead of its message.
 */
export const trackingError = (route: ErrorTracking['route'], error: Error, action: string): void =>
  void AnalyticsService.trackScreen(Screens[route], {
    action,
    typeErreur: error instanceof VupriFunctionalError ? 'regle-de-gestion' : 'erreur-technique',
    errorCode: customSlugify(isConsumedError(error) ? error.name : userFriendlyMessageOf(error)),
  });
