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
import type { ZoneSecuStore } from '../navigation/ZoneSecuStore';
import { countReplay, needsCustomer, rememberAct } from '../pipeline/acts';

export type BlockedRequest = {
  /** Path of the zone's page, if it has one. */
  url?: string;
  isHidden: boolean;
  /** Name of the zone. */
  zone?: string | null;
  replayRequestAfterZS: boolean;
};

/** Time in which the bank can lift a hidden zone whose page has already ended it. */
const LIFTING_MS = 1_000;

/**
 * Interceptor for security zones. The bank can put a customer into a zone, for example to show a page that
 * they must pass. The answer is held back until the zone has ended.
 */
export class ZoneSecuInterceptor implements ResponseInterceptor {
  /** Functions that release the answers held back now, oldest first. */
  respQueue: ((mayBeSentAgain: boolean) => void)[] = [];
  /** False if the customer has given up a visible zone and pressed nothing since. */
  private hasActed = () => true;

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
    // Other refusals have a sentence for the customer there, so screens would show "BLOCAGE".
    body.commun.action = null;
    const isHidden = body.commun.blocage?.isHidden ?? false;
    const hiddenZones = (call.hiddenZones ??= {});
    if (isHidden && needsCustomer(hiddenZones)) {
      // The bank still refuses, whatever the page of the zone says. The request would be sent forever.
      return result;
    }
    const isSignIn = (requestFlags & RequestFlag.AUTH_REQUEST) !== 0;
    if (!isHidden && !isSignIn && !this.hasActed()) {
      // The page below the zone loads its data again by itself. The zone would open again each time the
      // customer goes back.
      return result;
    }
    const mayBeSentAgain = await this.handleResponseBlocage(body);
    if (!isHidden && !mayBeSentAgain) {
      this.hasActed = rememberAct();
    }
    if (!mayBeSentAgain || (isSignIn && Either.isRight(result.value))) {
      return result;
    }
    if (isHidden) {
      if (hiddenZones.replays) {
        await new Promise((resolve) => setTimeout(resolve, LIFTING_MS));
      }
      countReplay(hiddenZones);
    }
    return REPLAY;
  }

  handleResponseBlocage(body: Partial<ServerAnswer>): Promise<boolean> {
    const { zoneSecuStore } = this;
    const { raison, blocage } = body.commun ?? {};
    const isHidden = blocage?.isHidden ?? false;
    const url = blocage?.url;

    return new Promise((resolve) => {
      this.respQueue.push(resolve);
      zoneSecuStore.setEndZoneSecuCallback(this.endZoneSecu);
      if (url) {
        if (isHidden) {
          zoneSecuStore.setHiddenUrl(url);
        } else {
          zoneSecuStore.setVisibleUrl(url);
        }
      }
      this.onRequestBlocked({
        url,
        isHidden,
        zone: raison,
        replayRequestAfterZS: isHidden || isSuccessResponse(body),
      });
    });
  }

  private readonly endZoneSecu = (mayBeSentAgain = true) => {
    const held = this.respQueue;
    this.respQueue = [];
    held.forEach((release) => release(mayBeSentAgain));
  };
}
