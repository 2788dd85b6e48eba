import { Either, RemoteData, RemoteField, parseDateOptionFrToDate, type ServerAnswer } from '@zq/core';
import { crashlytics } from '@zq/platform';
import { action, computed, makeObservable, observable, observableRef, reaction } from 'mobx';
import { Routes, type RouteName } from '@/shared/navigation/routes';
import { plainAccountNumber } from '../rules/iban';
import type { Periodicity } from '../rules/periodicity';
import { isEndDateAcceptable, today } from '../rules/schedule';
import { changeToTypingApostrophe } from '../rules/textFields';
import { TransferTypeChoice } from '../rules/types';
import type { TransferAccounts, TransferAccountsAnswer, VupriAccount } from '../services/records';
import { checkReferenceVopReference, fetchAccounts } from '../services/services';
import { isSpecificType, typeOf } from './transferType';

type Navigate = (route: RouteName) => void;
type Side = 'emitter' | 'beneficiary';

const selectionScreens = {
  emitter: Routes.SelectTransferSource,
  beneficiary: Routes.SelectTransferDestination,
} as const;

/** What the customer has chosen so far, and which step comes next. */
export abstract class TransferWizard {
  compteEmetteur: VupriAccount | null = null;
  beneficiaire: VupriAccount | null = null;
  /** In euros, with a point before the cents. */
  amount: string | null = null;
  debitDate: Date | null = null;
  transferTypeChoice: TransferTypeChoice | null = null;
  permanentTransferPeriodicity: Periodicity | null = null;
  permanentTransferStartDate: Date | null = null;
  /** False once the customer wants it to go on until further notice. */
  permanentTransferEndDateOption: boolean | null = null;
  permanentTransferEndDate: Date | null = null;
  /** Empty when the customer gives none. */
  reason: string | null = null;
  paymentReference: string | null = null;

  /** Contracts that other screens have chosen, also before the accounts are there. */
  selectedTransmitterIdPrestation: string | null = null;
  selectedBeneficiaireIdPrestation: string | null = null;

  /** Of the accounts, the token or the save; the check has its own. */
  error: Error | null = null;

  /** The bank checks no names now. It came with the accounts, and holds while they are asked for anew. */
  vopDisabled = false;

  readonly accounts = new RemoteField<TransferAccountsAnswer>();
  /** On which they were asked for. */
  private accountsDay = 0;
  private readonly vopReference = new RemoteField<ServerAnswer<{ id: string }>>();
  /** Accounts chosen by IBAN before the lists were there. */
  private awaited: Partial<Record<Side, () => void>> = {};
  /** Account numbers of new beneficiaries whom the bank's list of payees may still lack. */
  private readonly newPayees = new Set<string>();

  constructor() {
    makeObservable(this, {
      compteEmetteur: observableRef,
      beneficiaire: observableRef,
      amount: observable,
      debitDate: observableRef,
      transferTypeChoice: observable,
      permanentTransferPeriodicity: observable,
      permanentTransferStartDate: observableRef,
      permanentTransferEndDateOption: observable,
      permanentTransferEndDate: observableRef,
      reason: observable,
      paymentReference: observable,
      selectedTransmitterIdPrestation: observable,
      selectedBeneficiaireIdPrestation: observable,
      error: observableRef,
      vopDisabled: observable,
      listeBeneficiairesEtEmetteurs: computed,
      selectedTransmitter: computed,
      selectedBeneficiaire: computed,
      typeTransfer: computed,
      editCompteTransmitter: action,
      editCompteBeneficiaire: action,
      editSelectedTransmitterIdPrestation: action,
      resetSelectedTransmitterIdPrestation: action,
      editSelectedBeneficiaireIdPrestation: action,
      resetSelectedBeneficiaireIdPrestation: action,
      editAmount: action,
      editDebitDate: action,
      setTransferTypeChoice: action,
      setPermanentTransferPeriodicity: action,
      setPermanentTransferStartDate: action,
      setUntilFurtherNoticeOption: action,
      setPermanentTransferEndDate: action,
      editReason: action,
      clearVirememtPermanentStepTypeOfTransfer: action,
      resetPaymentReference: action,
      resetTransferTypeParameters: action,
      resetTransferWizard: action,
      reset: action,
    });
    reaction(
      () => this.listAccountsVuPri?.vopDisabled,
      (vopDisabled) => {
        this.vopDisabled = vopDisabled ?? this.vopDisabled;
      },
    );
    reaction(
      () => this.selectedTransmitter,
      (account) => this.editCompteTransmitter(account),
    );
    reaction(
      () => this.selectedBeneficiaire,
      (account) => this.editCompteBeneficiaire(account),
    );
  }

  /** Clears what went wrong, here and in the check. */
  abstract resetError: () => void;
  /** The customer begins anew: what was checked or is being signed for the former transfer is dropped. */
  protected abstract forgetSubmission(): void;
  protected abstract showError(error: Error): void;

  get listAccountsVuPri(): TransferAccounts | null {
    return RemoteData.isSuccess(this.accounts.data) ? this.accounts.data.value.donnees : null;
  }

  get listeDetailEmetteurs(): VupriAccount[] | null {
    return this.listAccountsVuPri?.listeEmetteursBeneficiaires.listeDetailEmetteurs ?? null;
  }

  /** Whom the customer may pay from the account that they have chosen. */
  get listeBeneficiairesEtEmetteurs(): VupriAccount[] | null {
    return this.allBeneficiaries?.filter(({ id }) => id !== this.compteEmetteur?.id) ?? null;
  }

  get selectedTransmitter(): VupriAccount | undefined {
    return byContract(this.listeDetailEmetteurs, this.selectedTransmitterIdPrestation);
  }

  get selectedBeneficiaire(): VupriAccount | undefined {
    return byContract(this.allBeneficiaries, this.selectedBeneficiaireIdPrestation);
  }

  /** The first day on which the bank moves money. Undefined until the accounts are there. */
  get firstDay(): Date | undefined {
    return parseDateOptionFrToDate(
      this.listAccountsVuPri?.listeEmetteursBeneficiaires.premiereDateExecutionPossible,
    );
  }

  /** Under which the bank remembers what it knows of the payee's name. */
  get referenceVop(): { id: string } | null {
    return RemoteData.isSuccess(this.vopReference.data) ? this.vopReference.data.value.donnees : null;
  }

  get typeTransfer() {
    return typeOf(this.transferTypeChoice, this.compteEmetteur, this.beneficiaire);
  }

  get isSpecific(): boolean {
    return isSpecificType(this.typeTransfer);
  }

  get isAllRequiredDataAvailable(): boolean {
    return !!(this.compteEmetteur && this.beneficiaire && this.amount && this.debitDate);
  }

  /** Who makes a transfer permanent can go back before they have said how often it is made. */
  get isScheduleMissing(): boolean {
    return (
      this.transferTypeChoice === TransferTypeChoice.PERMANENT &&
      !(this.permanentTransferPeriodicity && this.permanentTransferStartDate)
    );
  }

  /**
   * The step after those that are done. Read it only to navigate: a reference that the transfer can't carry is dropped,
   * and the customer passes the reason once more.
   */
  get nextTransferScreen(): RouteName {
    const isPermanent = this.transferTypeChoice === TransferTypeChoice.PERMANENT;
    const steps: [isMissing: boolean, screen: RouteName][] = [
      [!this.compteEmetteur, Routes.SelectTransferSource],
      [!this.beneficiaire, Routes.SelectTransferDestination],
      [!this.amount, Routes.CreateTransferAmount],
      [!this.debitDate, Routes.SelectTransferType],
      [isPermanent && !this.permanentTransferPeriodicity, Routes.CreatePermanentTransferPeriodicity],
      [isPermanent && !this.permanentTransferStartDate, Routes.CreatePermanentTransferStartDate],
      [
        isPermanent && !this.permanentTransferEndDate && this.permanentTransferEndDateOption === null,
        Routes.CreatePermanentTransferEndDateOptions,
      ],
      [this.reason === null, Routes.CreateTransferReason],
    ];
    const missing = steps.find(([isMissing]) => isMissing);
    if (missing) {
      return missing[1];
    }
    if (this.isSpecific && this.paymentReference) {
      this.resetPaymentReference();
      return Routes.CreateTransferReason;
    }
    return Routes.TransferConfirmation;
  }

  /**
   * Loads the accounts, unless they are there or under way. With them comes the first day on which money can move: after
   * midnight in Paris, which is early evening in the Antilles, the bank takes no order for the day before.
   */
  askForAccounts = (): void => {
    const { data } = this.accounts;
    const isCurrent = RemoteData.isSuccess(data) && this.accountsDay === today().getTime();
    if (!isCurrent && !RemoteData.isPending(data)) {
      void this.fetchAccountsVuPri();
    }
  };

  fetchAccountsVuPri = async (): Promise<void> => {
    this.resetError();
    this.accountsDay = today().getTime();
    const outcome = await this.accounts.load(() => fetchAccounts());
    // Another load, or a reset, can have taken its place.
    if (RemoteData.isFailure(this.accounts.data) && Either.isLeft(outcome)) {
      this.showError(outcome.left);
    }
    if (this.listAccountsVuPri) {
      Object.values(this.awaited).forEach((choose) => choose());
    }
  };

  editCompteTransmitter = (account?: VupriAccount | null, navigate?: Navigate): void => {
    if (!account) {
      return;
    }
    this.forgetChosenElsewhere('emitter');
    this.compteEmetteur = account;
    if (!navigate) {
      return;
    }
    if (this.beneficiaire?.id === account.id) {
      navigate(Routes.SelectTransferDestination);
      return;
    }
    this.resetTransferTypeParameters();
    navigate(this.nextTransferScreen);
  };

  editCompteBeneficiaire = (account?: VupriAccount | null, navigate?: Navigate): void => {
    if (!account) {
      return;
    }
    this.forgetChosenElsewhere('beneficiary');
    this.resetTransferTypeParameters();
    this.beneficiaire = account;
    void this.checkReferenceVopVuPri();
    navigate?.(this.nextTransferScreen);
  };

  /** Only an answer about the beneficiary who is still chosen counts. */
  checkReferenceVopVuPri = async (): Promise<void> => {
    this.vopReference.reset();
    if (this.beneficiaire) {
      const { id } = this.beneficiaire;
      await this.vopReference.load(() => checkReferenceVopReference({ b64e200_idAccount: id }));
    }
  };

  /**
   * Replaces the days that are over with the first ones that the bank still takes. These come with the accounts, which are
   * read again once midnight has passed in Paris. The phone's clock can be wrong, so `isDayInDoubt` has them read as well.
   * Returns the failure if they can't be read.
   */
  protected async replacePastDays(isDayInDoubt: boolean): Promise<Either<Error, never> | undefined> {
    const { data } = this.accounts;
    const day = today().getTime();
    if (RemoteData.isPending(data)) {
      await data.promise;
    } else if (isDayInDoubt || this.accountsDay !== day) {
      const outcome = await this.accounts.reload(() => fetchAccounts());
      if (Either.isLeft(outcome)) {
        return outcome;
      }
      this.accountsDay = day;
    }
    const { firstDay, debitDate, permanentTransferStartDate: start } = this;
    if (firstDay && debitDate && debitDate < firstDay) {
      this.editDebitDate(firstDay);
    }
    // The bank names a first day of its own for permanent transfers, usually the next working day.
    const firstStart =
      parseDateOptionFrToDate(this.listAccountsVuPri?.viperData?.premiereDateDebutPossible) ?? firstDay;
    if (firstStart && start && start < firstStart) {
      this.setPermanentTransferStartDate(firstStart);
    }
    return undefined;
  }

  /** The reference can still be on its way when the customer has chosen all the rest. */
  protected async untilPayeeIsVerified(): Promise<void> {
    const { data } = this.vopReference;
    if (RemoteData.isPending(data)) {
      await data.promise;
    }
  }

  editSelectedTransmitterIdPrestation = (id: string): void => {
    delete this.awaited.emitter;
    this.selectedTransmitterIdPrestation = id;
  };

  resetSelectedTransmitterIdPrestation = (): void => {
    this.selectedTransmitterIdPrestation = null;
  };

  editSelectedBeneficiaireIdPrestation = (id: string): void => {
    delete this.awaited.beneficiary;
    this.selectedBeneficiaireIdPrestation = id;
  };

  resetSelectedBeneficiaireIdPrestation = (): void => {
    this.selectedBeneficiaireIdPrestation = null;
  };

  editSelectedTransmitterByIban = (iban?: string | null, navigate?: Navigate): void =>
    this.chooseByIban('emitter', iban, navigate);

  editSelectedBeneficiaireByIban = (iban?: string | null, navigate?: Navigate): void =>
    this.chooseByIban('beneficiary', iban, navigate);

  editAmount = (amount: string, navigate?: Navigate): void => {
    this.amount = amount.replace(',', '.');
    navigate?.(this.nextTransferScreen);
  };

  editDebitDate = (date: Date, navigate?: Navigate): void => {
    this.debitDate = date;
    navigate?.(this.nextTransferScreen);
  };

  setTransferTypeChoice = (choice: TransferTypeChoice): void => {
    this.transferTypeChoice = choice;
  };

  setPermanentTransferPeriodicity = (periodicity: Periodicity, navigate?: Navigate): void => {
    this.permanentTransferPeriodicity = periodicity;
    navigate?.(this.screenAfterSchedule);
  };

  setPermanentTransferStartDate = (date: Date, navigate?: Navigate): void => {
    this.permanentTransferStartDate = date;
    navigate?.(this.screenAfterSchedule);
  };

  setUntilFurtherNoticeOption = (navigate?: Navigate): void => {
    this.permanentTransferEndDate = null;
    this.permanentTransferEndDateOption = false;
    navigate?.(this.nextTransferScreen);
  };

  setPermanentTransferEndDate = (date: Date | null, navigate?: Navigate): void => {
    this.permanentTransferEndDate = date;
    navigate?.(this.nextTransferScreen);
  };

  editReason = (reason?: string | null, reference?: string | null, navigate?: Navigate): void => {
    this.reason = changeToTypingApostrophe(reason) || '';
    this.paymentReference = changeToTypingApostrophe(reference) || '';
    navigate?.(this.nextTransferScreen);
  };

  clearVirememtPermanentStepTypeOfTransfer = (): void => {
    this.permanentTransferPeriodicity = null;
    this.permanentTransferStartDate = null;
    this.permanentTransferEndDateOption = null;
    this.permanentTransferEndDate = null;
  };

  resetPaymentReference = (): void => {
    this.paymentReference = null;
  };

  resetTransferTypeParameters = (): void => {
    this.debitDate = null;
    crashlytics.log('vupri - resetTransferTypeParameters');
  };

  /** Notes a beneficiary who was just added, so that new transfers look for them. */
  noteNewPayee = (accountNumber: string): void => {
    this.newPayees.add(plainAccountNumber(accountNumber));
  };

  /** Ends the search for a beneficiary who is listed by now, or was deleted. */
  forgetNewPayee = (accountNumber?: string | null): void => {
    this.newPayees.delete(plainAccountNumber(accountNumber ?? ''));
  };

  /** Starts a new transfer. The accounts are read again as long as they lack a new beneficiary. */
  beginTransfer = (): void => {
    this.resetTransferWizard();
    this.allBeneficiaries?.forEach(({ iban }) => this.forgetNewPayee(iban));
    if (this.listAccountsVuPri && this.newPayees.size > 0) {
      this.forgetAccounts();
    }
  };

  /** A new transfer begins. The kind that was chosen last stays until the customer chooses again. */
  resetTransferWizard = (): void => {
    this.forgetSubmission();
    this.resetTransferTypeParameters();
    this.resetSelection();
    this.compteEmetteur = null;
    this.beneficiaire = null;
    this.amount = null;
    this.reason = null;
    this.paymentReference = null;
    crashlytics.log('vupri - resetTransferWizard');
  };

  /** Accounts, balances or beneficiaries have changed. What was chosen stays. */
  forgetAccounts = (): void => this.accounts.reset();

  reset = (): void => {
    crashlytics.log('Reset vupri store');
    this.resetTransferWizard();
    this.forgetAccounts();
    this.resetError();
    this.newPayees.clear();
    this.vopDisabled = false;
    this.transferTypeChoice = null;
    this.clearVirememtPermanentStepTypeOfTransfer();
  };

  /** All that makes one transfer another one. */
  protected get choices() {
    return [
      this.compteEmetteur?.id,
      this.beneficiaire?.id,
      this.amount,
      this.debitDate,
      this.transferTypeChoice,
      this.permanentTransferPeriodicity,
      this.permanentTransferStartDate,
      this.permanentTransferEndDate,
      this.reason,
      this.paymentReference,
    ];
  }

  private get allBeneficiaries(): VupriAccount[] | null {
    return this.listAccountsVuPri?.listeEmetteursBeneficiaires.listeDetailBeneficiaires ?? null;
  }

  /** An end that no longer follows the schedule has to be chosen again. */
  private get screenAfterSchedule(): RouteName {
    const {
      permanentTransferStartDate: start,
      permanentTransferPeriodicity: periodicity,
      permanentTransferEndDate: end,
    } = this;
    return start && periodicity && end && !isEndDateAcceptable(start, periodicity, end)
      ? Routes.CreatePermanentTransferEndDate
      : this.nextTransferScreen;
  }

  /** Nobody is left with an account that they have not asked for: a reset or a newer choice ends the wait. */
  private chooseByIban(side: Side, iban?: string | null, navigate?: Navigate): void {
    this.awaited[side] = () => {
      delete this.awaited[side];
      const [accounts, choose] =
        side === 'emitter'
          ? [this.listeDetailEmetteurs, this.editCompteTransmitter]
          : [this.allBeneficiaries, this.editCompteBeneficiaire];
      const account = iban ? accounts?.find((known) => known.iban === iban) : undefined;
      if (!account) {
        navigate?.(selectionScreens[side]);
      }
      choose(account);
    };
    if (this.listAccountsVuPri) {
      this.awaited[side]();
    }
  }

  /** The newest choice stands, also when the next load of the accounts brings one that they lacked. */
  private forgetChosenElsewhere(side: Side): void {
    delete this.awaited[side];
    if (side === 'emitter') {
      this.resetSelectedTransmitterIdPrestation();
    } else {
      this.resetSelectedBeneficiaireIdPrestation();
    }
  }

  private resetSelection(): void {
    this.awaited = {};
    this.selectedTransmitterIdPrestation = null;
    this.selectedBeneficiaireIdPrestation = null;
    this.vopReference.reset();
  }
}

const byContract = (accounts: VupriAccount[] | null, id: string | null) =>
  id === null ? undefined : accounts?.find(({ identifiantPrestation }) => identifiantPrestation === id);
