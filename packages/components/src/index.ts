export {
  formatAmountInput,
  formatAmountWithoutPositiveSymbol,
  formatAmountWithPositiveSymbol,
  formatNumberFrenchFormat,
  formatStringToNumberProBalance,
  toDecimal,
} from './amount/amounts';
export { CURRENCY, CurrencyType, getAccessibleCurrencyLabel, getCurrencySymbol } from './amount/currencies';
export { obfuscateAccountNumber, obfuscateCardNumber } from './amount/masking';
export {
  handleError,
  handleRemoteFailure,
  showDialogModal,
  showErrorModal,
  showInfoModal,
} from './modal/messages';
export { Modal } from './modal/Modal';
export { useModalContext } from './modal/modalContext';
export { type ModalSettings } from './modal/settings';
