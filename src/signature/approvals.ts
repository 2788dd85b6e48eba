import { ReactNavigationHelper } from '@zq/core';
import { OobRoutes } from '@/navigation/packageRoutes';

export type OobOutcome = 'ACCEPTED' | 'REFUSED' | 'ERROR' | 'CANCELED';

type Approval = {
  transactionId: string;
  /** Opens the keys at once. */
  startInAcceptState?: boolean;
  /** Otherwise the screen stays until the caller has something else to show: see `closeApproval`. */
  goBackOnTransactionApproved?: boolean;
};

type RemoteApproval = Approval & {
  terminalName: string;
  /** Of the services that tell how far the approval is, with their prefix. */
  zqSiteBaseUrl: string;
  expiration_date_hh?: string;
  expiration_date_mm?: string;
};

/** Has the customer approve or refuse, on this phone, what waits for them. */
export const validateOobTransaction = (approval: Approval): Promise<OobOutcome> =>
  openApproval(OobRoutes.VALIDATE_TRANSACTION, approval, (settle) => {
    // A link, the end of a session or a browser's back button can take the screen away without a word.
    let wasOpen = false;
    const forget = ReactNavigationHelper.navigationRef.addListener('state', ({ data }) => {
      const isOpen = data.state?.routes.some(({ name }) => name === OobRoutes.VALIDATE_TRANSACTION) ?? false;
      if (wasOpen && !isOpen) {
        settle('CANCELED');
      }
      wasOpen ||= isOpen;
    });
    return forget;
  });

/** Waits on a tablet until the customer has answered on their registered phone. */
export const poolingOobTransaction = (approval: RemoteApproval): Promise<OobOutcome> =>
  openApproval(OobRoutes.POOLING_TRANSACTION, approval);

/** The first thing that the screen reports counts. A second approval opens a screen of its own. */
const openApproval = async (
  route: string,
  { goBackOnTransactionApproved = false, ...parameters }: Approval,
  watch: (settle: (outcome: OobOutcome) => void) => () => void = () => () => {},
): Promise<OobOutcome> => {
  let stopWatching = () => {};
  try {
    return await new Promise<OobOutcome>((settle) => {
      stopWatching = watch(settle);
      ReactNavigationHelper.push(route, {
        ...parameters,
        onTransactionApproved: () => {
          settle('ACCEPTED');
          return goBackOnTransactionApproved;
        },
        onTransactionRefused: (isRefused: boolean) => settle(isRefused ? 'REFUSED' : 'ERROR'),
        onBackPress: () => settle('CANCELED'),
      });
    });
  } finally {
    stopWatching();
  }
};
