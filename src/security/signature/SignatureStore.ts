import { Either, type AppType, type ServiceBuilder } from '@zq/core';
import type { CancellableTask } from './CancellableTask';
import { checkSignature, type Enrolment } from './checkSignature';
import { CsaSignatureStore } from './CsaSignatureStore';
import { ErrorSignatureStore } from './ErrorSignatureStore';
import { OobSignatureStore } from './OobSignatureStore';
import { sendSigned, type SignedOperation } from './sendSigned';
import {
  buildGetSignInfoService,
  findTerminalName,
  type SignInfoOutcome,
  type SignInfoQuery,
} from './services';
import { sign } from './sign';
import { SignatureHosts } from './SignatureHosts';
import type { SignRequest, SignatureOutcome } from './signing';
import { getSignInfoUnavailabilityReason } from './unavailability';
import { VkSignatureStore } from './VkSignatureStore';

type Settings = { serviceBuilder: ServiceBuilder; zqSiteBaseUrl: string; appType: AppType };

/**
 * Signatures for the customer's operations. The bank decides how they sign each one.
 *
 * There is one signature at a time. It ends without an outcome if another one begins, if its screen closes,
 * if the session ends, or if a link leads elsewhere. A late answer of the bank then opens nothing.
 */
export class SignatureStore {
  readonly errorSignatureStore = new ErrorSignatureStore();
  readonly csaSignatureStore: CsaSignatureStore;
  readonly oobSignatureStore = new OobSignatureStore();
  readonly vkSignatureStore = new VkSignatureStore();
  readonly hosts = new SignatureHosts(() => {
    this.clearPanels();
    this.errorSignatureStore.reset();
  });

  constructor(readonly settings: Settings) {
    this.csaSignatureStore = new CsaSignatureStore({
      serviceBuilder: settings.serviceBuilder,
      errorSignatureStore: this.errorSignatureStore,
    });
  }

  /** Has the customer sign an operation, then sends it. Nearly every caller needs this function. */
  sendSigned = <Answer, Prepared extends SignRequest>(
    operation: SignedOperation<Answer, Prepared>,
  ): Promise<Either<Error, Answer> | undefined> => sendSigned(this, operation);

  /**
   * Has the customer sign an operation, for callers that send it themselves. `fromBridge` is true if a page
   * of the bank asks. The page explains a failure itself, so no message shows.
   */
  startSign = (request: SignRequest, fromBridge = false): Promise<SignatureOutcome> =>
    this.begin((task) => sign(this, task, request, fromBridge));

  /**
   * Returns true if the customer can sign such an operation. Proposes to activate this phone if only that is
   * missing. Returns undefined if a newer signature has begun meanwhile, or if the screen has closed.
   */
  canSign = ({
    signInfoParams,
    oobModalOptions = {},
  }: {
    signInfoParams: SignInfoQuery;
    oobModalOptions?: Enrolment;
  }): Promise<boolean | undefined> =>
    this.hosts.run((task) => checkSignature(this, task, signInfoParams, oobModalOptions));

  /**
   * Starts a signature and ends the one before it. `isAtStep` returns false once the customer has left. The
   * new signature then opens nothing more.
   */
  begin<Outcome>(
    work: (task: CancellableTask) => Promise<Outcome>,
    isAtStep?: () => boolean,
  ): Promise<Outcome | undefined> {
    this.reset();
    return this.hosts.run(work, isAtStep);
  }

  getSignInfo = (query: SignInfoQuery, { isQuiet = false } = {}): Promise<SignInfoOutcome> =>
    buildGetSignInfoService(this.settings.serviceBuilder, isQuiet)(query);

  /**
   * Returns the name of the customer's registered phone: null if there is none, or if the bank could not be
   * asked. The transport shows that failure. Without its message, customers would believe a screen that
   * says they have no phone.
   */
  getSignTerminalName = async (query: SignInfoQuery): Promise<string | null> => {
    const answer = await this.getSignInfo(query);
    return (Either.isRight(answer) && findTerminalName(answer.right.donnees)) || null;
  };

  showReason(reason: string): void {
    this.errorSignatureStore.showModal(getSignInfoUnavailabilityReason(reason, this.settings.appType));
  }

  reset = (): void => {
    this.hosts.giveUp();
    this.clearPanels();
  };

  resetCsaJetonTransaction = (): void => this.csaSignatureStore.resetCsaJetonTransaction();

  private clearPanels(): void {
    this.vkSignatureStore.hideModal();
    this.vkSignatureStore.resetVk();
    this.csaSignatureStore.resetCsa();
    this.oobSignatureStore.reset();
  }
}
