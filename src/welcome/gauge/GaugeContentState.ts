import { RemoteData } from '@zq/core';
import type { GaugeStore } from './GaugeStore';

/** What the gauge can show. */
export enum GaugeContentState {
  LOADING,
  WITH_ERROR,
  NOT_CONFIGURED,
  DISABLED,
  CONFIGURED,
}

/** The bank's reasons for a gauge without a balance. */
const REASONS: Record<string, GaugeContentState | undefined> = {
  perso_masquee: GaugeContentState.DISABLED,
  pas_perso: GaugeContentState.NOT_CONFIGURED,
};

export const getGaugeContentState = ({
  remoteGaugeInfos,
  gaugeInfosReason,
}: Pick<GaugeStore, 'remoteGaugeInfos' | 'gaugeInfosReason'>): GaugeContentState => {
  if (RemoteData.isFailure(remoteGaugeInfos)) {
    return GaugeContentState.WITH_ERROR;
  }
  return RemoteData.isSuccess(remoteGaugeInfos)
    ? (REASONS[gaugeInfosReason ?? ''] ?? GaugeContentState.CONFIGURED)
    : GaugeContentState.LOADING;
};
