import {
  Either,
  Option,
  REPLAY,
  RequestFlag,
  isSuccessResponse,
  readEnvelope,
  type Call,
  type FetchRequest,
  type ResponseInterceptor,
  type ServerAnswer,
  type TransportResult,
} from '@zq/core';
import { ZoneNotPassedError } from '../errors/ZoneNotPassedError';
import type { ZoneSecuStore } from '../navigation/ZoneSecuStore';
import { countReplay, isRepeatedInVain } from '../pipeline/acts';

export type BlockedRequest = {
  /** Path of the zone's page, if it has one. */
  url?: string;
  isHidden: boolean;
  /** Name of the zone. */
  zone?: string | null;
  replayRequestAfterZS: boolean;
};

type HiddenZones = NonNullable<Call['hiddenZones']>;

/** Time in which the bank can lift a hidden zone whose page has already ended it. */
const LIFTING_MS = 1_000;

/**
 * Interceptor for security zones. The bank can stop a request until the customer has passed a page. The answer
 * is held back until then. If the page isn't passed, the request fails with a `ZoneNotPassedError`.
 */
export class ZoneSecuInterceptor implements ResponseInterceptor {
  constructor(
    private readonly onRequestBlocked: (blocked: BlockedRequest) => void,
    private readonly zoneSecuStore: ZoneSecuStore,
  ) {}

  async intercept(result: TransportResult, _request: FetchRequest, requestFlags: number, call: Call) {
    if (Option.isNone(result)) {
      return result;
    }
    const body = readEnvelope(result.value);
    if (body?.commun?.action !== 'BLOCAGE') {
      return result;
    }
    const isSignIn = (requestFlags & RequestFlag.AUTH_REQUEST) !== 0;
    if (isSignIn && Either.isRight(result.value)) {
      await this.handleResponseBlocage(body, isSignIn);
      return result;
    }
    const isPassed = hasHiddenPage(body)
      ? await this.passHiddenPage(body, isSignIn, (call.hiddenZones ??= {}))
      : (isSignIn || this.zoneSecuStore.visible.mayOpen()) &&
        (await this.handleResponseBlocage(body, isSignIn));
    if (!isPassed) {
      throw new ZoneNotPassedError();
    }
    return REPLAY;
  }

  /** Waits for a page that ends by itself. Resolves to false if the request must not be sent again. */
  private async passHiddenPage(body: Partial<ServerAnswer>, isSignIn: boolean, zones: HiddenZones) {
    // The bank can still refuse after its hidden page has ended. The request would be sent forever.
    if (isRepeatedInVain(zones) || !(await this.handleResponseBlocage(body, isSignIn))) {
      return false;
    }
    if (zones.replays) {
      await new Promise((resolve) => setTimeout(resolve, LIFTING_MS));
    }
    countReplay(zones);
    return true;
  }

  /** Holds an answer back. Resolves to true if the customer has passed the page. */
  handleResponseBlocage(body: Partial<ServerAnswer>, isSignIn = false): Promise<boolean> {
    const { raison, blocage } = body.commun ?? {};
    const isHidden = hasHiddenPage(body);
    const securityZone = this.zoneSecuStore[isHidden ? 'hidden' : 'visible'];
    const end = securityZone.hold(blocage?.url ?? '', isSignIn);
    this.onRequestBlocked({
      url: blocage?.url,
      isHidden,
      zone: raison,
      replayRequestAfterZS: isHidden || isSuccessResponse(body),
    });
    return end;
  }
}

/** False for a hidden zone without a page. Nothing would ever end it. */
const hasHiddenPage = ({ commun }: Partial<ServerAnswer>): boolean =>
  Boolean(commun?.blocage?.isHidden && commun.blocage.url);
