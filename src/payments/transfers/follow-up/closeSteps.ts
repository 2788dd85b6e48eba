import { closeInTransfers, screensInTransfers } from '@/payments/common/navigation';
import { Routes } from '@/shared/navigation/routes';

type OrderScreen = { params?: { refSI?: string } };

/**
 * Closes the steps above the page of a permanent transfer, up to the one with the key `last`. Closing only
 * that one would leave the customer at the question that led to it. Without `last`, closes all steps. Returns
 * true if it has closed any.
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
