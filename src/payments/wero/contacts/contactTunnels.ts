import { Either } from '@zq/core';
import type { RouteName } from '@/shared/navigation/routes';
import type { useStores } from '@/shared/store/access';
import type { ScanUseCase } from '../qr-code/scannedCode';
import type { ProxyRecord, WeroPerson } from '../services/records';
import { UseCaseEntryType } from '../WeroStore';
import { createContactWero, type WeroContact } from './contact';
import { CONTACT_NOT_ATTAINABLE } from './messages';
import { checkProxy, checkProxyName } from './proxyChecks';

/** Differences between the step that chooses a payee and the step that chooses a payer. */
export type ContactTunnel = {
  title: string;
  isRequest: boolean;
  entry: UseCaseEntryType;
  /** Use of a QR code that the customer scans from this step. */
  useCase: Exclude<ScanUseCase, 'SCAN'>;
  check: (proxy: string) => Promise<Either<Error, ProxyRecord>>;
  /** Returns why the customer can't choose a person, or undefined if they can. */
  refuse: (found: ProxyRecord) => string | undefined;
  /** True if the message about a failed check is reported to analytics. */
  isFullyTracked: boolean;
  choose: (
    stores: ReturnType<typeof useStores>,
    person: WeroPerson,
    navigate: (route: RouteName) => void,
  ) => void;
};

export const payeeTunnel: ContactTunnel = {
  title: 'Vers quel\ndestinataire ?',
  isRequest: false,
  entry: UseCaseEntryType.EMMETTEUR_ENVOI,
  useCase: 'SCAN_ON_TRANSFER',
  check: checkProxy,
  refuse: ({ atteignableWero }) => (atteignableWero ? undefined : CONTACT_NOT_ATTAINABLE),
  isFullyTracked: false,
  choose: ({ weroTransferStore }, beneficiary, navigate) =>
    weroTransferStore.setItems({ beneficiary }, navigate),
};

export const payerTunnel: ContactTunnel = {
  title: 'a quel\ndestinataire ?',
  isRequest: true,
  entry: UseCaseEntryType.DESTINATAIRE_DEMANDE,
  useCase: 'SCAN_ON_REQUEST',
  check: checkProxyName,
  refuse: ({ canBePayer, message }) => (canBePayer ? undefined : message || CONTACT_NOT_ATTAINABLE),
  isFullyTracked: true,
  choose: ({ weroRequestStore }, transmitter, navigate) =>
    weroRequestStore.setItems({ transmitter }, navigate),
};

/** Returns the person whom a search in Wero has found, or nobody if the customer can't choose them. */
export const toContacts = (
  { refuse, isRequest }: ContactTunnel,
  answer: Either<Error, ProxyRecord>,
): WeroContact[] =>
  Either.isRight(answer) && !refuse(answer.right)
    ? [{ ...createContactWero(answer.right), contactCanBePayer: isRequest }]
    : [];
