import { TechnicalError, WITH_DATA, serviceBuilder, type ServerAnswer } from '@zq/core';
import { check, get, post } from '@/payments/common/endpoints';
import { vuPriHandleError, vuPriHandleSignedError } from '@/payments/common/errors';
import type { SignedParams } from '@/security/signature/signing';
import { ErrWeroUnansweredRequest, getFunctionalError } from './errors';
import type { CustomerCode, DebitAccount, ProxyRecord, RequestAccount, ScannedCode } from './records';

const OPERATIONS = '/icd/edo-operations/data';
const TRANSFERS = '/icd/vupri/data';

// Each service has its own spelling for the device and the application.

/** Where the customer may receive money; refusals say that they may not ask for any. */
export const weroControleSelEliService = serviceBuilder.build<
  { an200_deviceId: string; an200_appId: string },
  ServerAnswer<{ listeComptes: RequestAccount[]; existeCompteEligible: boolean }>
>(
  {
    ...get(`${OPERATIONS}/getListeComptesDemande-authsec.json`),
    lists: { donnees: { listeComptes: [] } },
  },
  getFunctionalError,
);

/** The most that can be asked for at once, in euros. */
export const weroGetPlafondDemandeService = serviceBuilder.build<void, ServerAnswer<number | string>>(
  get(`${OPERATIONS}/getPlafondDemande-authsec.json`),
  getFunctionalError,
);

export const weroGeneratingQrCodeService = serviceBuilder.build<
  { cl200_appId: string; cl200_paymentMeansId: string; cl200_deviceId: string; an200_montant: string },
  ServerAnswer<{ dataUri: string | null; displayName: string | null }>
>({ ...check(`${OPERATIONS}/qrcode/generer-demande-authsec.json`), ...WITH_DATA }, getFunctionalError);

/** One code for each account, by which others find the customer. */
export const weroListQrCodeService = serviceBuilder.build<
  { an200_idDevice: string; cl200_idApp: string },
  ServerAnswer<CustomerCode[]>
>(get(`${OPERATIONS}/qrcode/generer-compte-authsec.json`), getFunctionalError, (answer) =>
  Array.isArray(answer.donnees) ? answer : refuse(),
);

export const weroDecodeQrCodeService = serviceBuilder.build<{ an200_url: string }, ServerAnswer<ScannedCode>>(
  { ...get(`${OPERATIONS}/qrcode/decodeURL-authsec.json`), ...WITH_DATA },
  getFunctionalError,
  (answer) => (answer.donnees.shareUrlDecode ? answer : refuse()),
);

/** An answer without what was asked for counts as failed. */
const refuse = (): never => {
  throw new TechnicalError();
};

/** How many requests for money wait. An icon in place of the number shows a failure, so the transport shows no message. */
export const weroPendingMoneyRequestService = serviceBuilder.build<
  void,
  ServerAnswer<{ nbrOperation: number | null }>
>(
  {
    ...get(`${OPERATIONS}/getNbrDemandeEnCours-authsec.json`),
    ...WITH_DATA,
    handleFetchUIErrors: false,
  },
  getFunctionalError,
);

type Reachability<Name extends string> = { [Proxy in Name]: string | null } & {
  attainable: boolean;
  canBePayer: boolean;
  isContactFromWero: boolean;
};

export type ContactReachability = {
  recordID: string;
  contactAttainable: boolean;
  contactCanBePayer: boolean;
  contactNimbra?: boolean | null;
  phoneNumbers?: Reachability<'number'>[] | null;
  emailAddresses?: Reachability<'email'>[] | null;
};

/** Which of several contacts Wero knows; `an200_proxies` is a list as JSON. */
export const weroCheckProxiesService = serviceBuilder.build<
  { an200_deviceID: string; an200_appID: string; an200_proxies: string },
  ServerAnswer<{ proxies: ContactReachability[] }>
>(
  {
    ...post(`${OPERATIONS}/check-thumbnails-wero-authsec.json`),
    // Whom Wero doesn't know is not in the list, or there is none.
    lists: { donnees: { proxies: [] } },
    // It runs by itself as a list scrolls: customers only hear of a failure when they wait for the answer.
    handleFetchUIErrors: false,
  },
  getFunctionalError,
);

/** What a customer has asked about need not come back. */
export type ToldProxy = Omit<ProxyRecord, 'displayName' | 'proxyValue'> & {
  displayName: string | null;
  proxyValue: string | null;
};

export const weroCheckProxyNameService = serviceBuilder.build<
  { an200_value: string },
  ServerAnswer<ToldProxy>
>({ ...get(`${OPERATIONS}/getProxyName-authsec.json`), ...WITH_DATA }, getFunctionalError);

export type MoneyRequest = {
  an200_montant: string;
  an200_title?: string;
  an200_message?: string;
  an200_idCompte: string;
  an200_payerShareId?: string;
  an200_proxyValue?: string;
  an200_deviceId: string;
  an200_appId: string;
};

/** Asks somebody for money; answers with the number of the request. */
export const weroRequestPaymentService = serviceBuilder.build<MoneyRequest, ServerAnswer<string | number>>(
  post(`${OPERATIONS}/createDemande-authsec.json`),
  (failure) => (failure ? getFunctionalError(failure) : new ErrWeroUnansweredRequest()),
);

/** `b64e200_idProxy` is Base64 of what the customer has typed. */
export const weroCheckProxyService = serviceBuilder.build<
  { b64e200_idProxy: string; an200_deviceID: string; an200_appID: string },
  ServerAnswer<ToldProxy>
>({ ...get(`${TRANSFERS}/vupri-check-proxy-wero.json`), ...WITH_DATA }, vuPriHandleError);

export const weroListAccountsService = serviceBuilder.build<
  { an200_deviceID: string; an200_appID: string; an200_isBack: boolean },
  ServerAnswer<{
    listeEmetteursWero: DebitAccount[];
    plafondWeroEnvoiArgent: number | string;
    hasOtherEligibleAccounts: boolean;
  }>
>(
  { ...get(`${TRANSFERS}/vupri-liste-comptes-wero.json`), lists: { donnees: { listeEmetteursWero: [] } } },
  vuPriHandleError,
);

/** Whether the customer may still send so much. */
export const weroCheckOutstandingService = serviceBuilder.build<{ an200_montant: string }, ServerAnswer>(
  get(`${TRANSFERS}/vupri-check-encours-wero.json`),
  vuPriHandleError,
);

export type PaymentCheckQuery = {
  b64e200_idCompteEmetteur: string;
  b64e200_idProxy?: string;
  an200_proxy?: string;
  an200_montant: string;
  cl200_devise: 'EUR';
  an200_deviceID: string;
  an200_deviceModel: string;
  an200_appID: string;
  cl500_titleMotif?: string;
  cl500_messageMotif?: string;
  an200_payeeShareId?: string;
  b64e200_displayName?: string;
};

export const weroCheckPaymentService = serviceBuilder.build<
  PaymentCheckQuery,
  ServerAnswer<{ idVirement: string; referencePaiementEncrypted: string }>
>({ ...check(`${TRANSFERS}/vupri-check-payment-wero.json`), ...WITH_DATA }, vuPriHandleError);

export type PaymentSaveQuery = {
  b64e200_idVirement: string;
  cl1000_jtn: string;
  an200_deviceID: string;
  an200_deviceModel: string;
  an200_appID: string;
  cl500_titleMotif?: string;
  cl500_messageMotif?: string;
} & SignedParams;

export const weroSavePaymentService = serviceBuilder.build<PaymentSaveQuery, ServerAnswer>(
  post(`${TRANSFERS}/vupri-save-payment-wero.json`),
  vuPriHandleSignedError,
);
