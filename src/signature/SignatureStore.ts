import { Either, isConsumedError, type AppType, type ServiceBuilder } from '@zq/core';
import { ZQDeviceInfo } from '@zq/platform';
import { isSitePath } from '@/deep-links/foreignPages';
import { checkSignature, type Enrolment } from './checkSignature';
import { closeApproval } from './closeApproval';
import { CsaSignatureStore } from './CsaSignatureStore';
import { Errand, GivenUpError } from './Errand';
import { ErrorSignatureStore } from './ErrorSignatureStore';
import { OobSignatureStore } from './OobSignatureStore';
import { procedures } from './procedures';
import {
  buildGetSignInfoService,
  buildPostSignInfoService,
  type SignInfoOutcome,
  type SignInfoQuery,
} from './services';
import { SignatureHosts, type SignatureHost } from './SignatureHosts';
import type { SignRequest, SignatureOutcome, SignatureProcedure, SignedParams } from './signing';
import { getSignInfoUnavailabilityReason } from './unavailability';
import { VkSignatureStore } from './VkSignatureStore';

type Settings = { serviceBuilder: ServiceBuilder; zqSiteBaseUrl: string; appType: AppType };

type SignedOperation<Answer> = {
  /** Can be a function that first fetches the transaction token; it gives nothing when there is none. */
  request: SignRequest | (() => Promise<SignRequest | undefined>);
  /** For operations that customers without an authenticator are proposed to activate it first. */
  enrolment?: Enrolment;
  /** The caller's own request, with all the signed fields. */
  send: (signed: SignedParams) => Promise<Either<Error, Answer>>;
};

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
  readonly hosts = new SignatureHosts();

  private readonly errands = new Set<Errand>();
  /** Screens whose signed request the bank has not answered yet. */
  private readonly sending = new Set<SignatureHost | undefined>();

  constructor(readonly settings: Settings) {
    this.csaSignatureStore = new CsaSignatureStore({
      serviceBuilder: settings.serviceBuilder,
      errorSignatureStore: this.errorSignatureStore,
    });
  }

  /**
   * The whole way of an operation: has it signed, sends it, and clears the approval's screen away. Gives the outcome of
   * the caller's own request, or nothing when there was none: the customer then knows why. Until the bank has answered
   * it, a further press on the same screen does nothing.
   */
  sendSigned = async <Answer>({
    request,
    enrolment,
    send,
  }: SignedOperation<Answer>): Promise<Either<Error, Answer> | undefined> => {
    const host = this.hosts.current;
    if (this.sending.has(host)) {
      return undefined;
    }
    const outcome = await this.begin(async (errand) => {
      const signRequest = typeof request === 'function' ? await errand.wait(request()) : request;
      const isPossible =
        signRequest &&
        (!enrolment ||
          (await checkSignature(this, errand, { action_level: signRequest.action_level }, enrolment)));
      return isPossible ? this.sign(errand, signRequest, false) : undefined;
    });
    if (!outcome || Either.isLeft(outcome)) {
      return undefined;
    }
    const signed = outcome.right;
    this.sending.add(host);
    try {
      return await send(signed);
    } finally {
      this.sending.delete(host);
      if ('oob_op' in signed) {
        // The caller first gets the chance to lead on from the approval's screen.
        setTimeout(() => closeApproval(signed.n10_id_transaction));
      }
    }
  };

  /** For callers that send their request themselves. A page of the bank tells its customer itself what went wrong. */
  startSign = (request: SignRequest, fromBridge = false): Promise<SignatureOutcome> =>
    this.begin((errand) => this.sign(errand, request, fromBridge));

  /** Whether such an operation can be signed. Proposes the activation of this phone when only that is missing. */
  canSign = async (check: {
    signInfoParams: SignInfoQuery;
    oobModalOptions?: Enrolment;
  }): Promise<boolean> => {
    this.letAsk(this.hosts.current);
    const canSign = await this.follow((errand) =>
      checkSignature(this, errand, check.signInfoParams, check.oobModalOptions ?? {}),
    );
    return canSign ?? false;
  };

  getSignInfo = (query: SignInfoQuery): Promise<SignInfoOutcome> =>
    buildGetSignInfoService(this.settings.serviceBuilder)(query);

  /** Name of the customer's registered phone. */
  getSignTerminalName = async (query: SignInfoQuery): Promise<string | null> => {
    const answer = await this.getSignInfo(query);
    return (Either.isRight(answer) && answer.right.donnees.terminal?.[0]?.nom) || null;
  };

  showReason(reason: string): void {
    this.errorSignatureStore.showModal(getSignInfoUnavailabilityReason(reason, this.settings.appType));
  }

  reset = (): void => {
    this.errands.forEach((errand) => errand.giveUp());
    this.vkSignatureStore.hideModal();
    this.vkSignatureStore.resetVk();
    this.csaSignatureStore.resetCsa();
    this.oobSignatureStore.reset();
  };

  resetCsaJetonTransaction = (): void => this.csaSignatureStore.resetCsaJetonTransaction();

  /** Its screen is gone, and with it all that it has asked for. */
  forgetHost = (host: SignatureHost): void => {
    if (this.hosts.asking === host) {
      this.letAsk(undefined);
    }
  };

  private letAsk(host: SignatureHost | undefined): void {
    if (this.hosts.asking !== host) {
      this.reset();
      this.errorSignatureStore.reset();
      this.hosts.letAsk(host);
    }
  }

  private begin<Outcome>(work: (errand: Errand) => Promise<Outcome>): Promise<Outcome | undefined> {
    this.letAsk(this.hosts.current);
    this.reset();
    return this.follow(work);
  }

  /** Gives nothing once the customer has given up. */
  private async follow<Outcome>(work: (errand: Errand) => Promise<Outcome>): Promise<Outcome | undefined> {
    const errand = new Errand();
    this.errands.add(errand);
    try {
      return await errand.wait(work(errand));
    } catch (error) {
      if (error instanceof GivenUpError) {
        return undefined;
      }
      throw error;
    } finally {
      this.errands.delete(errand);
    }
  }

  private async sign(errand: Errand, request: SignRequest, fromBridge: boolean): Promise<SignatureOutcome> {
    const outcome = await this.runProcedure(errand, request, fromBridge);
    if (outcome && Either.isLeft(outcome) && !fromBridge) {
      this.showReason(outcome.left.reason);
    }
    return outcome;
  }

  private async runProcedure(
    errand: Errand,
    request: SignRequest,
    fromBridge: boolean,
  ): Promise<SignatureOutcome> {
    const { action_level, b64_jeton_transaction, sas_prefix: prefix = '' } = request;
    if (prefix !== '' && !isSitePath(prefix)) {
      return Either.left({ reason: 'err_tech' });
    }
    const postSignInfo = buildPostSignInfoService(this.settings.serviceBuilder, prefix);
    const n10_bool_tablette = ZQDeviceInfo.IS_TABLET ? 1 : 0;
    const answer: SignInfoOutcome = await errand.wait(
      postSignInfo({ action_level, b64_jeton_transaction, n10_bool_tablette }),
    );
    this.errorSignatureStore.reset();
    if (Either.isLeft(answer)) {
      const { left } = answer;
      return isConsumedError(left) ? undefined : Either.left({ reason: left.raison || 'err_tech' });
    }
    const info = answer.right.donnees;
    if (info.unavailibility_reason) {
      return Either.left({ reason: info.unavailibility_reason });
    }
    const procedure = procedures[info.sign_proc as SignatureProcedure];
    if (!procedure) {
      throw new Error(`${info.sign_proc} sign procedure not handled yet in startSign`);
    }
    const token = b64_jeton_transaction ?? '';
    return procedure({ store: this, errand, request, info, token, prefix, fromBridge });
  }
}
