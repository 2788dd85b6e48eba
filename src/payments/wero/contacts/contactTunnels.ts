import { Either } from '@zq/core';
import type { RouteName } from '@/shared/navigation/routes';
import type { useStores } from '@/shared/store/access';
import type { ScanUseCase } from '../qr-code/scannedCode';
import type { ProxyRecord, WeroPerson } from '../services/records';
import { UseCaseEntryType } from '../WeroStore';
import { createContactWero, type WeroContact } from './contact';
import { CONTACT_NOT_ATTAINABLE } from './messages';
import { checkProxy, checkProxyName } from './proxyChecks';

/** In what choosing whom to pay and choosing whom to ask differ. */
export type ContactTunnel = {
  title: string;
  isRequest: boolean;
  entry: UseCaseEntryType;
  /** What a scanned code is then for. */
  useCase: Exclude<ScanUseCase, 'SCAN'>;
  check: (proxy: string) => Promise<Either<Error, ProxyRecord>>;
  /** Why this person can't be chosen; nothing when they can. */
  refuse: (found: ProxyRecord) => string | undefined;
  /** Whether analytics hear of a check that has failed, and of the people whom Wero has named. */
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

/** Whom a search in Wero has found, if they can be chosen. */
export const toContacts = (
  { refuse, isRequest }: ContactTunnel,
  answer: Either<Error, ProxyRecord>,
): WeroContact[] =>
  Either.isRight(answer) && !refuse(answer.right)
    ? [{ ...createContactWero(answer.right), contactCanBePayer: isRequest }]
    : [];
