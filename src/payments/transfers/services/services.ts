import { WITH_DATA, requireFields, serviceBuilder, type ErrorMapper, type ServerAnswer } from '@zq/core';
import { SHOWN_BY_SCREEN, check, get, post } from '@/payments/common/endpoints';
import { vuPriHandleError, vuPriHandleSignedError, vuPriHandleShownError } from '@/payments/common/errors';
import type { SignedParams } from '@/security/signature/signing';
import type {
  CheckAnswer,
  ModifiableOrder,
  OrderDetailAnswer,
  OrdersListAnswer,
  TransferAccountsAnswer,
} from './records';

const DATA = '/icd/vupri/data';

/** Fields of a transfer to check. Days are written "05/03/2026". A null is sent as an empty field. */
export type CheckQuery = {
  b64e200_idCompteEmetteur: string;
  b64e200_idCompteBeneficiaire: string;
  cl200_nomBeneficiaire: string | null;
  an200_montant: string;
  cl200_devise: 'EUR';
  dt10_dateExecution: string;
  cl500_motif: string | null;
  cl500_reference: string | null;
  an200_typeVirement: string;
  an200_vespa: boolean;
  cl200_periodicite_viper: string | null;
  cl200_date_debut_viper: string | null;
  cl200_date_fin_viper: string | null;
  an200_deviceID: string;
  an200_verificationOfPayeeID: string | null;
  an200_deviceModel: string;
};

/**
 * Fields of a checked transfer to save. The optional ones are only sent for a new transfer, not for a change.
 */
export type SaveQuery = {
  b64e200_idVirement: string;
  an200_deviceModel: string;
  an200_useAuthenticationFromService?: boolean;
  cl1000_jtn?: string;
  an200_deviceID?: string;
} & SignedParams;

/** Fields of a changed permanent transfer. The unchanged ones are sent, too: see `unchangedOrder`. */
export type ModificationQuery = {
  an200_idTransfer: string;
  dt10_nextDueDate?: string;
  dt10_endDate?: string | null;
  cl500_motif?: string;
  cl500_referencePaiement?: string;
  an200_amount: string;
  cl200_periodicity?: string;
};

type OrderQuery = { an200_idVirement: string };

const buildAccounts = (options: { handleFetchUIErrors?: false }, toError: ErrorMapper) =>
  serviceBuilder.build<void, TransferAccountsAnswer>(
    {
      ...get(`${DATA}/vupri-liste-comptes.json?an200_isBack=false`),
      ...options,
      lists: {
        donnees: { listeEmetteursBeneficiaires: { listeDetailEmetteurs: [], listeDetailBeneficiaires: [] } },
      },
    },
    toError,
    requireFields('listeEmetteursBeneficiaires'),
  );

export const fetchAccounts = buildAccounts({}, vuPriHandleShownError);

/** Reads the accounts again before a check. The recap shows the failure, as it does for the check. */
export const fetchAccountsForCheck = buildAccounts(SHOWN_BY_SCREEN, vuPriHandleError);

export const checkVuPri = serviceBuilder.build<CheckQuery, CheckAnswer>(
  { ...check(`${DATA}/vupri-check.json`), ...WITH_DATA, ...SHOWN_BY_SCREEN },
  vuPriHandleError,
);

/** Returns the reference under which the bank keeps the result of the VOP for an account. */
export const checkReferenceVopReference = serviceBuilder.build<
  { b64e200_idAccount: string },
  ServerAnswer<{ id: string }>
>(get(`${DATA}/get-reference-vop-authsec.json`));

export const saveTransferVupriService = serviceBuilder.build<SaveQuery, ServerAnswer>(
  post(`${DATA}/vupri-save.json`),
  vuPriHandleSignedError,
);

export const updatePermanentTransferCheckVupriService = serviceBuilder.build<
  ModificationQuery,
  ServerAnswer<{ idVirement: string }>
>({ ...check(`${DATA}/vupri-check-modification.json`), ...WITH_DATA }, vuPriHandleError);

export const ordersListVupriService = serviceBuilder.build<void, OrdersListAnswer>(
  {
    ...get(`${DATA}/vupri-liste-ordres.json?an200_isPremierAppel=true&an200_nbOrdres=25`),
    lists: { donnees: { listeDesOrdres: [] } },
  },
  vuPriHandleError,
);

export const orderDetailVupriService = serviceBuilder.build<OrderQuery, OrderDetailAnswer>(
  { ...get(`${DATA}/vupri-detail-ordre.json`), ...WITH_DATA },
  vuPriHandleError,
);

/** Returns a permanent transfer with the days to which its next payment can be moved. */
export const orderDetailModificationPermanentTransferVupriService = serviceBuilder.build<
  OrderQuery,
  ServerAnswer<ModifiableOrder>
>({ ...get(`${DATA}/vupri-detail-modification.json`), ...WITH_DATA }, vuPriHandleError);

export const cancellationCheckVupriService = serviceBuilder.build<OrderQuery, ServerAnswer>(
  check(`${DATA}/vupri-annulation-check.json`),
  vuPriHandleError,
);

/** Cancels an order that hasn't been carried out yet. */
export const cancellationValidateVupriService = serviceBuilder.build<OrderQuery & SignedParams, ServerAnswer>(
  post(`${DATA}/vupri-annulation-validate.json`),
  vuPriHandleSignedError,
);

/** Stops a permanent transfer. */
export const cancellationViperOrder = serviceBuilder.build<OrderQuery & SignedParams, ServerAnswer>(
  post(`${DATA}/vupri-delete-viper.json`),
  vuPriHandleSignedError,
);

export const reachabilitiesVupriService = serviceBuilder.build<
  { an200_bicEmetteur?: string; an200_bicBeneficiaire?: string },
  ServerAnswer<{ atteignable: boolean }>
>({ ...get(`${DATA}/vupri-reachabilities.json`), ...WITH_DATA }, vuPriHandleError);
