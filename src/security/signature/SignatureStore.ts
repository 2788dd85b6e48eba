import { Either, type AppType, type ServiceBuilder } from '@zq/core';
import { checkSignature, type Enrolment } from './checkSignature';
import { CsaSignatureStore } from './CsaSignatureStore';
import type { Errand } from './Errand';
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
 * Has customers sign what they do, in the way that the bank wants for each operation.
 *
 * There is one signature at a time. It ends without an outcome when another one begins, when its screen or its
 * customer goes, and when a link leads elsewhere; what it still waited for then opens nothing.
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

  /** Signs an operation and sends it: what nearly every caller wants. */
  sendSigned = <Answer>(operation: SignedOperation<Answer>): Promise<Either<Error, Answer> | undefined> =>
    sendSigned(this, operation);

  /** For callers that send their request themselves. A page of the bank tells its customer itself what went wrong. */
  startSign = (request: SignRequest, fromBridge = false): Promise<SignatureOutcome> =>
    this.begin((errand) => sign(this, errand, request, fromBridge));

  /**
   * Whether such an operation can be signed. Proposes the activation of this phone when only that is missing. Gives
   * nothing when a newer signature, or the end of its screen, has kept it from finding out.
   */
  canSign = ({
    signInfoParams,
    oobModalOptions = {},
  }: {
    signInfoParams: SignInfoQuery;
    oobModalOptions?: Enrolment;
  }): Promise<boolean | undefined> =>
    this.hosts.run((errand) => checkSignature(this, errand, signInfoParams, oobModalOptions));

  /** A newer signature ends the older one. With `isAtStep`, its customer is asked nothing anywhere else. */
  begin<Outcome>(
    work: (errand: Errand) => Promise<Outcome>,
    isAtStep?: () => boolean,
  ): Promise<Outcome | undefined> {
    this.reset();
    return this.hosts.run(work, isAtStep);
  }

  getSignInfo = (query: SignInfoQuery, { isQuiet = false } = {}): Promise<SignInfoOutcome> =>
    buildGetSignInfoService(this.settings.serviceBuilder, isQuiet)(query);

  /**
   * Returns the name of the customer's registered phone: null if there is none, or if the bank could not be asked. The
   * transport shows that failure. Without its message, customers would believe a screen that says they have no phone.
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
