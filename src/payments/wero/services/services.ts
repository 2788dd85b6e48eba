import { TechnicalError, WITH_DATA, serviceBuilder, type ServerAnswer } from '@zq/core';
import { SHOWN_BY_SCREEN, check, get, post } from '@/payments/common/endpoints';
import { vuPriHandleError, vuPriHandleSignedError } from '@/payments/common/errors';
import { isRefusal } from '@/security/signature/signedErrors';
import type { SignedParams } from '@/security/signature/signing';
import { ErrWeroUnansweredRequest, getFunctionalError } from './errors';
import type { CustomerCode, DebitAccount, ProxyRecord, RequestAccount, ScannedCode } from './records';

const OPERATIONS = '/icd/edo-operations/data';
const TRANSFERS = '/icd/vupri/data';

// The names of the fields for the device and the application differ from service to service.

/**
 * Returns the accounts that can receive the money of a request. Refuses customers who may not ask for money.
 */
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

/** Returns the highest amount of a request, in euros. */
export const weroGetPlafondDemandeService = serviceBuilder.build<void, ServerAnswer<number | string>>(
  get(`${OPERATIONS}/getPlafondDemande-authsec.json`),
  getFunctionalError,
);

export const weroGeneratingQrCodeService = serviceBuilder.build<
  { cl200_appId: string; cl200_paymentMeansId: string; cl200_deviceId: string; an200_montant: string },
  ServerAnswer<{ dataUri: string | null; displayName: string | null }>
>({ ...check(`${OPERATIONS}/qrcode/generer-demande-authsec.json`), ...WITH_DATA }, getFunctionalError);

/** Returns a QR code for each account. Others scan it to find the customer. */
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

/** Makes an answer fail, because it lacks the requested data. */
const refuse = (): never => {
  throw new TechnicalError();
};

/**
 * Returns how many requests of money wait for the customer. The screen shows a failure as an icon, so the
 * transport shows no message.
 */
export const weroPendingMoneyRequestService = serviceBuilder.build<
  void,
  ServerAnswer<{ nbrOperation?: number | null }>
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

/** Returns which of these contacts Wero knows. `an200_proxies` is a list in JSON. */
export const weroCheckProxiesService = serviceBuilder.build<
  { an200_deviceID: string; an200_appID: string; an200_proxies: string },
  ServerAnswer<{ proxies: ContactReachability[] }>
>(
  {
    ...post(`${OPERATIONS}/check-thumbnails-wero-authsec.json`),
    // The bank lists only the contacts that Wero knows. Without any, the list can be missing.
    lists: { donnees: { proxies: [] } },
    // This service runs by itself while a list scrolls. Only a customer who waits for the answer sees its
    // failure.
    handleFetchUIErrors: false,
  },
  getFunctionalError,
);

/** The bank can leave out the name and the proxy. */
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

/** Asks a person for money. The answer is the number of the request. */
export const weroRequestPaymentService = serviceBuilder.build<MoneyRequest, ServerAnswer<string | number>>(
  post(`${OPERATIONS}/createDemande-authsec.json`),
  (failure) => (isRefusal(failure) ? getFunctionalError(failure) : new ErrWeroUnansweredRequest()),
);

/** `b64e200_idProxy` is the phone number or the address in Base64. */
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

/** Checks whether the customer may still send this amount. */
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
>(
  { ...check(`${TRANSFERS}/vupri-check-payment-wero.json`), ...WITH_DATA, ...SHOWN_BY_SCREEN },
  vuPriHandleError,
);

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
