import { Either, RemoteData, RemoteField, type ServerAnswer } from '@zq/core';
import { action, makeObservable, observableRef, runInAction } from 'mobx';
import type { SignatureStore } from '@/security/signature/SignatureStore';
import { ActionLevel } from '@/security/signature/signing';
import {
  checkBankDataService,
  checkPersonalsInfoService,
  generateTokenBenefService,
  saveBenefService,
  type BankDataAnswer,
  type PersonalsInfoAnswer,
  type SaveBeneficiaryQuery,
} from '../services/beneficiaries';

export type NewBeneficiary = {
  beneficiaryName: string;
  /** Reference that the check of the bank details returned. */
  refSiCheckDetailBank: string;
  /** Missing if the customer gives no address. */
  adressCountryCode?: string;
  beneficiaryWording: string;
  adressLine: string;
  buildingNumber: string;
  countrySubDivision: string;
  postalCode: string;
  isForeignCurrency?: boolean;
  city: string;
};

/** State of the steps in which a customer adds a beneficiary. */
export class AddBeneficiaryStore {
  /** Account number in the first step. It tells one new beneficiary from another. */
  typedAccount = '';

  private readonly bankDetail = new RemoteField<BankDataAnswer>();
  private readonly personalsInfo = new RemoteField<PersonalsInfoAnswer>();
  private readonly save = new RemoteField<ServerAnswer>();
  /** Identifies the addition under way. `reset` clears it, so that a late outcome changes nothing. */
  private run: object | null = null;

  constructor(
    private readonly signatureStore: SignatureStore,
    /**
     * Clears the lists of beneficiaries. `added` is the new account number. It is undefined if the bank
     * refused the addition.
     */
    private readonly forgetBeneficiaries: (added?: string) => void,
  ) {
    makeObservable<this, 'run'>(this, {
      run: observableRef,
      onGoToBankData: action,
      onGoToPersonalsData: action,
      onGoToRecap: action,
      reset: action,
    });
  }

  /** True from the press on the recap until the bank has answered or the customer gives up. */
  get gettingToken(): boolean {
    return this.run !== null;
  }

  get dataCheckBankDetail(): RemoteData<BankDataAnswer> {
    return this.bankDetail.data;
  }

  get dataCheckPersonalsInfo(): RemoteData<PersonalsInfoAnswer> {
    return this.personalsInfo.data;
  }

  get dataSaveBenef(): RemoteData<ServerAnswer> {
    return this.save.data;
  }

  /** True while the addition is on its way to the bank. The customer can't give it up then. */
  get isSaving(): boolean {
    return RemoteData.isPending(this.save.data);
  }

  /** Drops the checks of both steps, even if one is still under way. */
  onGoToBankData = (): void => {
    this.bankDetail.reset();
    this.personalsInfo.reset();
  };

  onGoToPersonalsData = (): void => this.personalsInfo.reset();

  onGoToRecap = (): void => this.save.reset();

  /** Clears all steps. Gives up an addition that still waits for its signature. */
  reset = (): void => {
    if (this.gettingToken) {
      this.signatureStore.reset();
    }
    this.run = null;
    this.typedAccount = '';
    this.onGoToBankData();
    this.onGoToRecap();
  };

  checkBankData = (accountNumber: string, bic: string): Promise<RemoteData<BankDataAnswer>> =>
    loadIfWanted(this.bankDetail, () =>
      checkBankDataService({ cl200_accountNumber: accountNumber, cl200_bic: bic }),
    );

  checkPersonalsInfo = (given: NewBeneficiary): Promise<RemoteData<PersonalsInfoAnswer>> =>
    loadIfWanted(this.personalsInfo, () =>
      checkPersonalsInfoService({
        cl200_beneficiaryName: given.beneficiaryName,
        cl200_refSiCheckDetailBank: given.refSiCheckDetailBank,
        cl200_adressCountryCode: given.adressCountryCode,
        cl500_adressLine: given.adressLine,
        cl200_buildingNumber: given.buildingNumber,
        cl200_countrySubDivision: given.countrySubDivision,
        cl200_postalCode: given.postalCode,
        cl200_beneficiaryWording: given.beneficiaryWording,
        cl200_city: given.city,
        cl200_foreignCurrency: given.isForeignCurrency,
      }),
    );

  saveBeneficiary = (query: SaveBeneficiaryQuery): Promise<Either<Error, ServerAnswer>> =>
    this.save.load(() => saveBenefService(query));

  /**
   * Has the addition signed and sends it. Returns an initial value if there is no outcome to show, for
   * example because the customer gave up the signature.
   */
  generateTokenBenef = async (reference: string): Promise<RemoteData<ServerAnswer>> => {
    if (this.gettingToken) {
      return RemoteData.initial();
    }
    const run = {};
    runInAction(() => {
      this.run = run;
      this.save.reset();
    });
    const { typedAccount } = this;
    const outcome = await this.signatureStore.sendSigned({
      request: async () => {
        const answer = await generateTokenBenefService({ an200_idAccount: reference });
        return Either.map(answer, ({ donnees }) => ({
          action_level: ActionLevel.TRES_SENSIBLE,
          b64_jeton_transaction: donnees.jetonAcquisition,
        }));
      },
      send: (signed, { b64_jeton_transaction: cl1000_jtn }) =>
        this.saveBeneficiary({ an200_idAccount: reference, cl1000_jtn, ...signed }),
      forgetChanged: (isRefused) => this.forgetBeneficiaries(isRefused ? undefined : typedAccount),
    });
    if (this.run !== run) {
      return RemoteData.initial();
    }
    if (!outcome) {
      this.save.reset();
    } else if (RemoteData.isInitial(this.dataSaveBenef)) {
      // The request was never sent, so `save` has to get the failure here.
      await this.save.load(async () => outcome);
    }
    runInAction(() => {
      this.run = null;
    });
    return this.dataSaveBenef;
  };
}

/**
 * Runs a check. Returns an initial value if its outcome is no longer wanted, because the customer typed
 * something else or went to another step.
 */
const loadIfWanted = async <Answer>(
  field: RemoteField<Answer>,
  check: () => Promise<Either<Error, Answer>>,
): Promise<RemoteData<Answer>> => {
  const outcome = await field.load(check);
  return field.holds(outcome) ? field.data : RemoteData.initial();
};
