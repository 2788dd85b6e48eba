import { formatDateFr, parseDateFrToUtc } from '@zq/core';
import { StepDatePicker } from '@/shared/presence/StepDatePicker';
import type { WebViewBridgeStore } from './useBridge';

type Props = { webViewBridgeStore: WebViewBridgeStore };

/** Date picker of the phone, opened by a page. */
export const WebViewBridgeShowDatePicker = ({ webViewBridgeStore: { state, dispatch } }: Props) => {
  const { isVisible, datePre, dateMin, dateMax, onConfirm, onCancel } = state;
  const hide = () => dispatch({ type: 'hideDatePicker' });
  return (
    <StepDatePicker
      isVisible={isVisible}
      date={preselect(datePre, dateMin, dateMax)}
      minimumDate={parseDateFrToUtc(dateMin)}
      maximumDate={parseDateFrToUtc(dateMax)}
      onConfirm={(date) => {
        onConfirm(date);
        hide();
      }}
      onCancel={() => {
        onCancel();
        hide();
      }}
    />
  );
};

/**
 * Returns the day that the picker shows first: the one that the page wants, or today. If the page gives both
 * bounds and this day lies outside them, it is the first allowed day.
 */
export const preselect = (datePre: string, dateMin: string, dateMax: string): Date => {
  const wanted = parseDateFrToUtc(datePre);
  const date = Number.isNaN(wanted.getTime()) ? parseDateFrToUtc(formatDateFr(new Date())) : wanted;
  const [first, last] = [parseDateFrToUtc(dateMin), parseDateFrToUtc(dateMax)];
  return dateMin && dateMax && (date < first || date > last) ? first : date;
};
