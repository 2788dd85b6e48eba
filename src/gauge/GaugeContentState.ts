/** What the gauge can show. */
export enum GaugeContentState {
  LOADING,
  WITH_ERROR,
  NOT_CONFIGURED,
  DISABLED,
  CONFIGURED,
}
