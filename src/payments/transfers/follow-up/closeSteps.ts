import { closeInTransfers, screensInTransfers } from '@/payments/common/navigation';
import { Routes } from '@/shared/navigation/routes';

type OrderScreen = { params?: { refSI?: string } };

/**
 * Closes the steps over the page of a permanent transfer, up to the last one that is meant: one alone would leave its
 * customer with the question that led to it. Says whether that one was still open.
 */
export const closeSteps = (refSI: string, last?: string): boolean => {
  const open = screensInTransfers();
  const isOfOrder = ({ params }: OrderScreen) => params?.refSI === refSI;
  const page = open.findIndex(
    (screen) => screen.name === Routes.PermanentTransferDetail && isOfOrder(screen),
  );
  const end = last === undefined ? open.length : open.findIndex(({ key }) => key === last) + 1;
  const steps = page < 0 ? [] : open.slice(page + 1, end).filter(isOfOrder);
  closeInTransfers(...steps.map(({ key }) => key));
  return steps.length > 0;
};
