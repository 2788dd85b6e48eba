import { isZoneNotPassed } from '@zq/authentication';
import {
  Either,
  RemoteData,
  RemoteField,
  formatDateFr,
  getDeviceUniqueId,
  parseDateOptionFrToDate,
  isConsumedError,
  isSignInMissing,
} from '@zq/core';
import { ZQDeviceInfo, crashlytics } from '@zq/platform';
import { action, compareStructural, computed, makeObservable, observable } from 'mobx';
import { followOrder, nameTransfer } from '@/payments/common/followOrder';
import { openOnTransfersHub } from '@/payments/common/navigation';
import { generateToken, type TransferToken } from '@/payments/common/transactionToken';
import type { SignatureStore } from '@/security/signature/SignatureStore';
import { ActionLevel } from '@/security/signature/signing';
import { Routes } from '@/shared/navigation/routes';
import { isAtStep } from '@/shared/presence/useIsAtStep';
import { remoteConfig } from '@/shared/remote-config';
import { recapValues } from '../recap/recapValues';
import type { OrderedTransfer } from '../recap/successSummary';
import { today } from '../rules/schedule';
import { TransferType, TransferTypeChoice } from '../rules/types';
import type { CheckAnswer, CheckedTransfer } from '../services/records';
import { checkVuPri, saveTransferVupriService } from '../services/services';
import { showCheckError, showTransferError, showUnansweredSave } from './failures';
import { sendTrackingVop } from './tracking';
import { TransferWizard } from './TransferWizard';

/** Store of the transfer wizard. It has the transfer checked, signed and sent. */
export class VupriStore extends TransferWizard {
  /** Set from the press on "Valider le virement" until the bank has answered the order. */
  submission: 'signing' | 'sending' | null = null;
  private readonly check = new RemoteField<CheckAnswer>();
  /** Day of the newest check, in milliseconds. */
  private checkDay = 0;

  constructor(
    private readonly signatureStore: SignatureStore,
    private readonly resetAfterTransfer: () => void,
  ) {
    super();
    makeObservable<this, 'setSubmission' | 'showError'>(this, {
      submission: observable,
      isSubmitting: computed,
      resetError: action,
      setSubmission: action,
      showError: action,
    });
  }

  get isSubmitting(): boolean {
    return this.submission !== null;
  }

  /** The transfer as the bank has checked it. */
  get dataFetchCheckVuPri(): CheckedTransfer | null {
    return RemoteData.getValue(this.check.data)?.donnees ?? null;
  }

  /**
   * Day on which the bank books the transfer. On a weekend, for example, it is later than the requested day.
   */
  get bookingDay(): Date | null {
    const day = this.dataFetchCheckVuPri?.dateComptabilisationPrevisible;
    return parseDateOptionFrToDate(day) ?? this.debitDate;
  }

  get errorCheckVuPri(): Error | null {
    return RemoteData.isFailure(this.check.data) ? this.check.data.error : null;
  }

  get isLoadingCheckVuPri(): boolean {
    return RemoteData.isPending(this.check.data);
  }

  resetError = (): void => {
    this.error = null;
    if (this.errorCheckVuPri) {
      this.check.reset();
    }
  };

  /** Has the bank check what the customer has chosen. Only the newest check counts. */
  fetchCheckVuPri = async (): Promise<void> => {
    crashlytics.log('vupri - start fetchCheckVuPri');
    const { compteEmetteur, beneficiaire, amount, debitDate, reason, paymentReference, typeTransfer } = this;
    const isComplete = compteEmetteur && beneficiaire && amount && debitDate && !this.isScheduleMissing;
    if (!isComplete || this.isSubmitting) {
      return;
    }
    // The last check can have failed because its day was over.
    const isDayInDoubt = this.errorCheckVuPri !== null;
    this.resetError();
    this.checkDay = today().getTime();
    const isPermanent = this.transferTypeChoice === TransferTypeChoice.PERMANENT;
    const periodicity = isPermanent ? this.permanentTransferPeriodicity : null;
    const outcome = await this.check.load(async () => {
      const [deviceId, failure] = await Promise.all([
        getDeviceUniqueId(),
        this.replacePastDays(isDayInDoubt),
        this.untilPayeeIsVerified(),
      ]);
      if (failure) {
        return failure;
      }
      // The days and `referenceVop` may have changed meanwhile, so they are read here.
      return checkVuPri({
        b64e200_idCompteEmetteur: compteEmetteur.id,
        b64e200_idCompteBeneficiaire: beneficiaire.id,
        cl200_nomBeneficiaire: beneficiaire.nomBeneficiaire,
        an200_montant: amount,
        cl200_devise: 'EUR',
        dt10_dateExecution: formatDateFr(this.debitDate ?? debitDate),
        cl500_motif: reason,
        cl500_reference: paymentReference,
        an200_typeVirement: typeTransfer,
        an200_vespa: isPermanent,
        cl200_periodicite_viper: periodicity,
        cl200_date_debut_viper: isPermanent ? writeDay(this.permanentTransferStartDate) : null,
        cl200_date_fin_viper: isPermanent ? writeDay(this.permanentTransferEndDate) : null,
        an200_deviceID: deviceId,
        an200_verificationOfPayeeID: this.referenceVop?.id ?? null,
        an200_deviceModel: ZQDeviceInfo.DEVICE_MODEL,
      });
    });
    crashlytics.log('vupri - end fetchCheckVuPri');
    if (!this.check.holds(outcome)) {
      return;
    }
    if (Either.isRight(outcome)) {
      this.takeScheduleOf(outcome.right.donnees);
      void sendTrackingVop(this, outcome.right.donnees);
    } else if (isSignInMissing(outcome.left) || isZoneNotPassed(outcome.left)) {
      // The customer gave up a sign-in or a security zone. Their next press on the button starts a new check.
      this.resetError();
    } else {
      showCheckError(this, outcome.left);
    }
  };

  /**
   * Drops a check under way when the customer leaves the recap, so that its failure isn't shown elsewhere.
   * Their next visit starts a new one.
   */
  dropLateCheck = (): void => {
    if (this.isLoadingCheckVuPri) {
      this.check.reset();
    }
  };

  /** Returns the level of signature that the bank asks for, or the normal one if it names none. */
  getActionLevel = (token?: TransferToken | null): ActionLevel =>
    ActionLevel[token?.niveauSensibiliteSignature as keyof typeof ActionLevel] ?? ActionLevel.NORMAL;

  /**
   * Has the checked transfer signed, and orders it. The transfer keeps the number that the check gave it,
   * because the token and the signature belong to that number.
   */
  startSignTransfer = async (): Promise<void> => {
    const checked = this.check.data;
    if (this.isSubmitting) {
      return;
    }
    if (!RemoteData.isSuccess(checked) || this.checkDay !== today().getTime()) {
      // Only checks the transfer, so that the customer reads the result before they sign. After midnight in
      // Paris, the transfer can have another day.
      await this.fetchCheckVuPri();
      return;
    }
    this.resetError();
    this.setSubmission('signing');
    const { donnees } = checked.value;
    const { choices, vopDisabled } = this;
    const ordered: OrderedTransfer = { checked: donnees, vopDisabled, values: recapValues(this) };
    try {
      followOrder(await this.signAndSave(donnees), {
        name: nameTransfer(donnees.montantToDisplay, donnees.compteBeneficiaire?.libelleToDisplay),
        participle: 'envoyé',
        list: 'le suivi de vos virements',
        isAtStep: () => isAtStep(Routes.TransferConfirmation),
        isHeld: () => compareStructural(this.choices, choices),
        done: () => {
          crashlytics.log(`vupriSave OK - navigate to screen: ${Routes.TransferSuccess}`);
          // Closes the recap before the choices are cleared, because a recap without them leads to the hub.
          openOnTransfersHub(Routes.TransferSuccess, ordered);
          this.resetTransferWizard();
        },
        refused: (error) => this.showError(error),
        unanswered: (error) => {
          openOnTransfersHub(Routes.UnifiedTransfersFollow);
          showUnansweredSave(this, error);
          this.resetTransferWizard();
        },
        forget: () => this.resetTransferWizard(),
      });
    } finally {
      this.setSubmission(null);
    }
  };

  protected forgetSubmission(): void {
    // Once this order is sent, an open signature belongs to another operation and must stay.
    if (this.submission === 'signing') {
      this.signatureStore.reset();
    }
    this.check.reset();
  }

  /**
   * Shows a failure and keeps it until its message closes. A `ConsumedError` has been shown before, so no
   * message opens that would clear it again.
   */
  protected showError(error: Error): void {
    if (!isConsumedError(error)) {
      this.error = error;
      showTransferError(this, error);
    }
  }

  private signAndSave({ idVirement }: CheckedTransfer) {
    const isLevelOfToken = remoteConfig.getBoolean('osmp4_sensibilite_signature_enabled');
    const usualLevel = this.typeTransfer === TransferType.IP ? ActionLevel.TRES_SENSIBLE : ActionLevel.NORMAL;
    return this.signatureStore.sendSigned({
      request: async () => {
        const answer = await generateToken({ b64e200_idVirement: idVirement });
        return Either.map(answer, ({ donnees: token }) => ({
          action_level: isLevelOfToken ? this.getActionLevel(token) : usualLevel,
          b64_jeton_transaction: token.jeton,
        }));
      },
      enrolment: isLevelOfToken ? { provenance: 'virement' } : undefined,
      send: async (signed, { b64_jeton_transaction: cl1000_jtn }) => {
        this.setSubmission('sending');
        return saveTransferVupriService({
          b64e200_idVirement: idVirement,
          an200_useAuthenticationFromService: isLevelOfToken,
          cl1000_jtn,
          an200_deviceID: await getDeviceUniqueId(),
          an200_deviceModel: ZQDeviceInfo.DEVICE_MODEL,
          ...signed,
        });
      },
      forgetChanged: this.resetAfterTransfer,
    });
  }

  private setSubmission(submission: VupriStore['submission']): void {
    this.submission = submission;
  }

  /** Takes over the bank's schedule. A day that the answer leaves out stays as the customer chose it. */
  private takeScheduleOf({ dateDebutViper, dateFinViper }: CheckedTransfer) {
    if (this.transferTypeChoice === TransferTypeChoice.PERMANENT) {
      const [start, end] = [dateDebutViper, dateFinViper].map(parseDateOptionFrToDate);
      if (start) {
        this.setPermanentTransferStartDate(start);
      }
      if (end) {
        this.setPermanentTransferEndDate(end);
      }
    }
  }
}

const writeDay = (date: Date | null) => date && formatDateFr(date);
