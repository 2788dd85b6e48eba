import { RemoteData } from '@zq/core';
import type { GaugeStore } from './GaugeStore';

/** States of the gauge. Each shows something else in its middle. */
export enum GaugeContentState {
  LOADING,
  WITH_ERROR,
  NOT_CONFIGURED,
  DISABLED,
  CONFIGURED,
}

/** States for the reasons in the bank's answer. With any other reason, the gauge is set up. */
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
