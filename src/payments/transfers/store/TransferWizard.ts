import { Either, RemoteData, RemoteField, parseDateOptionFrToDate, type ServerAnswer } from '@zq/core';
import { crashlytics } from '@zq/platform';
import { action, computed, makeObservable, observable, observableRef, reaction } from 'mobx';
import { Routes, type RouteName } from '@/shared/navigation/routes';
import { plainAccountNumber } from '../rules/iban';
import type { Periodicity } from '../rules/periodicity';
import { computeNextMinEndDate, isEndDateAcceptable, today } from '../rules/schedule';
import { changeToTypingApostrophe } from '../rules/textFields';
import { TransferTypeChoice } from '../rules/types';
import type { TransferAccounts, TransferAccountsAnswer, VupriAccount } from '../services/records';
import { checkReferenceVopReference, fetchAccounts, fetchAccountsForCheck } from '../services/services';
import { TransferChoices, choiceNames, noChoices } from './TransferChoices';
import { isSpecificType, typeOf } from './transferType';

type Navigate = (route: RouteName) => void;
type Side = 'emitter' | 'beneficiary';

const selectionScreens = {
  emitter: Routes.SelectTransferSource,
  beneficiary: Routes.SelectTransferDestination,
} as const;

const observedChoices: { [Name in keyof TransferChoices]?: typeof observableRef } = Object.fromEntries(
  choiceNames.map((name) => [name, observableRef]),
);

/** Choices of the customer in the transfer wizard. They decide which step comes next. */
export abstract class TransferWizard extends TransferChoices {
  transferTypeChoice: TransferTypeChoice | null = null;
  permanentTransferPeriodicity: Periodicity | null = null;
  permanentTransferStartDate: Date | null = null;
  /** False once the customer has chosen "until further notice". */
  permanentTransferEndDateOption: boolean | null = null;
  permanentTransferEndDate: Date | null = null;

  /** Contracts of the accounts that another screen has chosen. The accounts can still be loading then. */
  selectedTransmitterIdPrestation: string | null = null;
  selectedBeneficiaireIdPrestation: string | null = null;

  /** Failure of the accounts, the token or the save. That of the check is in `errorCheckVuPri`. */
  error: Error | null = null;

  /**
   * True while the bank doesn't verify the names of payees (VOP). The value comes with the accounts, and
   * stays while they are loaded again.
   */
  vopDisabled = false;

  readonly accounts = new RemoteField<TransferAccountsAnswer>();
  /** Day on which the accounts were requested, in milliseconds. */
  private accountsDay = 0;
  private readonly vopReference = new RemoteField<ServerAnswer<{ id: string }>>();
  /** Choices of accounts by IBAN that wait until the accounts are loaded. */
  private awaited: Partial<Record<Side, () => void>> = {};
  /** Account numbers of new beneficiaries whom the bank's list of payees may still lack. */
  private readonly newPayees = new Set<string>();

  constructor() {
    super();
    makeObservable<TransferChoices>(this, observedChoices);
    makeObservable(this, {
      transferTypeChoice: observable,
      permanentTransferPeriodicity: observable,
      permanentTransferStartDate: observableRef,
      permanentTransferEndDateOption: observable,
      permanentTransferEndDate: observableRef,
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

  /** Clears the failures, including that of the check. */
  abstract resetError: () => void;
  /** Drops the check and the signature of the former transfer, because a new one begins. */
  protected abstract forgetSubmission(): void;
  protected abstract showError(error: Error): void;

  get listAccountsVuPri(): TransferAccounts | null {
    return RemoteData.getValue(this.accounts.data)?.donnees ?? null;
  }

  get listeDetailEmetteurs(): VupriAccount[] | null {
    return this.listAccountsVuPri?.listeEmetteursBeneficiaires.listeDetailEmetteurs ?? null;
  }

  /** Accounts that can receive money from the chosen one. */
  get listeBeneficiairesEtEmetteurs(): VupriAccount[] | null {
    return this.allBeneficiaries?.filter(({ id }) => id !== this.compteEmetteur?.id) ?? null;
  }

  get selectedTransmitter(): VupriAccount | undefined {
    return byContract(this.listeDetailEmetteurs, this.selectedTransmitterIdPrestation);
  }

  get selectedBeneficiaire(): VupriAccount | undefined {
    return byContract(this.allBeneficiaries, this.selectedBeneficiaireIdPrestation);
  }

  /** First day on which the bank moves money. Undefined until the accounts are loaded. */
  get firstDay(): Date | undefined {
    return parseDateOptionFrToDate(
      this.listAccountsVuPri?.listeEmetteursBeneficiaires.premiereDateExecutionPossible,
    );
  }

  /** Reference under which the bank keeps the result of the VOP. */
  get referenceVop(): { id: string } | null {
    return RemoteData.getValue(this.vopReference.data)?.donnees ?? null;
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

  /**
   * True for a permanent transfer without a rhythm or a start. The customer can choose this type in the recap
   * and come back before answering the next steps.
   */
  get isScheduleMissing(): boolean {
    return (
      this.transferTypeChoice === TransferTypeChoice.PERMANENT &&
      !(this.permanentTransferPeriodicity && this.permanentTransferStartDate)
    );
  }

  /**
   * First step that has no answer yet, or the recap. The step for the reason comes once more if the accounts
   * don't allow the reference that the customer has typed there.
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
      [this.reason === null || (this.isSpecific && !!this.paymentReference), Routes.CreateTransferReason],
    ];
    return steps.find(([isMissing]) => isMissing)?.[1] ?? Routes.TransferConfirmation;
  }

  /** Opens the next step. Drops the reference first if the accounts don't allow it. */
  openNextStep = (navigate?: Navigate): void => {
    if (!navigate) {
      return;
    }
    const next = this.nextTransferScreen;
    // Without this, that step would come again and again.
    if (next === Routes.CreateTransferReason) {
      this.resetPaymentReference();
    }
    navigate(next);
  };

  /**
   * Loads the accounts, unless today's are there or under way. They contain the first day on which money can
   * move. The bank refuses the day before as soon as it is midnight in Paris, which is early evening in the
   * Antilles.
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
    if (Either.isLeft(outcome) && this.accounts.holds(outcome)) {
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
    this.openNextStep(navigate);
  };

  editCompteBeneficiaire = (account?: VupriAccount | null, navigate?: Navigate): void => {
    if (!account) {
      return;
    }
    this.forgetChosenElsewhere('beneficiary');
    this.resetTransferTypeParameters();
    this.beneficiaire = account;
    void this.checkReferenceVopVuPri();
    this.openNextStep(navigate);
  };

  /** Loads the reference of the VOP for the chosen beneficiary. A newer choice drops the answer. */
  checkReferenceVopVuPri = async (): Promise<void> => {
    this.vopReference.reset();
    if (this.beneficiaire) {
      const { id } = this.beneficiaire;
      await this.vopReference.load(() => checkReferenceVopReference({ b64e200_idAccount: id }));
    }
  };

  /**
   * Replaces days that are over with the first ones that the bank still takes. These come with the accounts.
   * So the accounts are read again if midnight has passed in Paris, or if `isDayInDoubt` is true, because the
   * phone's clock can be wrong. If the end of a permanent transfer is too early for its new start, it becomes
   * the earliest possible one. Returns the failure if the accounts can't be read.
   */
  protected async replacePastDays(isDayInDoubt: boolean): Promise<Either<Error, never> | undefined> {
    const { data } = this.accounts;
    const day = today().getTime();
    if (RemoteData.isPending(data)) {
      await data.promise;
    } else if (isDayInDoubt || this.accountsDay !== day) {
      const outcome = await this.accounts.reload(() => fetchAccountsForCheck());
      if (Either.isLeft(outcome)) {
        return outcome;
      }
      this.accountsDay = day;
    }
    const { firstDay, debitDate, permanentTransferStartDate: start, permanentTransferEndDate: end } = this;
    if (firstDay && debitDate && debitDate < firstDay) {
      this.editDebitDate(firstDay);
    }
    // The bank names a first day of its own for permanent transfers, usually the next working day.
    const firstStart =
      parseDateOptionFrToDate(this.listAccountsVuPri?.viperData?.premiereDateDebutPossible) ?? firstDay;
    if (firstStart && start && start < firstStart) {
      this.setPermanentTransferStartDate(firstStart);
      const periodicity = this.permanentTransferPeriodicity;
      if (end && !isEndDateAcceptable(firstStart, periodicity, end)) {
        this.setPermanentTransferEndDate(computeNextMinEndDate(firstStart, periodicity));
      }
    }
    return undefined;
  }

  /**
   * Waits for the reference of the VOP, which can still be loading when the customer has made all choices.
   */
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
    this.openNextStep(navigate);
  };

  editDebitDate = (date: Date, navigate?: Navigate): void => {
    this.debitDate = date;
    this.openNextStep(navigate);
  };

  setTransferTypeChoice = (choice: TransferTypeChoice): void => {
    this.transferTypeChoice = choice;
  };

  setPermanentTransferPeriodicity = (periodicity: Periodicity, navigate?: Navigate): void => {
    this.permanentTransferPeriodicity = periodicity;
    this.openStepAfterSchedule(navigate);
  };

  setPermanentTransferStartDate = (date: Date, navigate?: Navigate): void => {
    this.permanentTransferStartDate = date;
    this.openStepAfterSchedule(navigate);
  };

  setUntilFurtherNoticeOption = (navigate?: Navigate): void => {
    this.permanentTransferEndDate = null;
    this.permanentTransferEndDateOption = false;
    this.openNextStep(navigate);
  };

  setPermanentTransferEndDate = (date: Date | null, navigate?: Navigate): void => {
    this.permanentTransferEndDate = date;
    this.openNextStep(navigate);
  };

  editReason = (reason?: string | null, reference?: string | null, navigate?: Navigate): void => {
    this.reason = changeToTypingApostrophe(reason) || '';
    this.paymentReference = changeToTypingApostrophe(reference) || '';
    this.openNextStep(navigate);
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
    // Accounts outside the SEPA zone may have no IBAN. Their number is then in `codeCompte`.
    this.allBeneficiaries
      ?.flatMap(({ iban, codeCompte }) => [iban, codeCompte])
      .forEach((number) => this.forgetNewPayee(number));
    if (this.listAccountsVuPri && this.newPayees.size > 0) {
      this.forgetAccounts();
    }
  };

  /**
   * Clears the choices, so that a new transfer can begin. The type stays until the customer chooses again.
   */
  resetTransferWizard = (): void => {
    this.forgetSubmission();
    this.resetTransferTypeParameters();
    this.awaited = {};
    this.selectedTransmitterIdPrestation = null;
    this.selectedBeneficiaireIdPrestation = null;
    this.vopReference.reset();
    Object.assign(this, noChoices);
    crashlytics.log('vupri - resetTransferWizard');
  };

  /**
   * Clears the accounts, because they, their balances or the beneficiaries have changed. The customer's
   * choices stay.
   */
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

  /** Everything that distinguishes one transfer from another. */
  protected get choices() {
    return [
      ...choiceNames.map((name) => idOf(this[name])),
      this.transferTypeChoice,
      this.permanentTransferPeriodicity,
      this.permanentTransferStartDate,
      this.permanentTransferEndDate,
    ];
  }

  private get allBeneficiaries(): VupriAccount[] | null {
    return this.listAccountsVuPri?.listeEmetteursBeneficiaires.listeDetailBeneficiaires ?? null;
  }

  /**
   * Opens the step after the rhythm or the start has changed. If the end no longer fits them, the customer has
   * to choose a new one.
   */
  private openStepAfterSchedule(navigate?: Navigate): void {
    const {
      permanentTransferStartDate: start,
      permanentTransferPeriodicity: periodicity,
      permanentTransferEndDate: end,
    } = this;
    if (start && periodicity && end && !isEndDateAcceptable(start, periodicity, end)) {
      navigate?.(Routes.CreatePermanentTransferEndDate);
    } else {
      this.openNextStep(navigate);
    }
  }

  /**
   * Chooses an account by its IBAN as soon as the accounts are loaded. A reset or a newer choice cancels
   * this. If no account has this IBAN, the customer chooses one.
   */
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

  /**
   * Drops a choice that another screen has made. Otherwise, the next load of the accounts could replace the
   * customer's newer choice with it.
   */
  private forgetChosenElsewhere(side: Side): void {
    delete this.awaited[side];
    if (side === 'emitter') {
      this.resetSelectedTransmitterIdPrestation();
    } else {
      this.resetSelectedBeneficiaireIdPrestation();
    }
  }
}

const byContract = (accounts: VupriAccount[] | null, id: string | null) =>
  id === null ? undefined : accounts?.find(({ identifiantPrestation }) => identifiantPrestation === id);

/** Returns the identifier of an account, because its balance can change. Returns any other choice as it is. */
const idOf = (choice: TransferChoices[keyof TransferChoices]) =>
  choice !== null && typeof choice === 'object' && 'id' in choice ? choice.id : choice;
