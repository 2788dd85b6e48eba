// The one door of the design system. A module behind it runs when its name is first used.

export {
  ThemeProvider,
  css,
  getMaxFontSizeMultiplier,
  getTextCap,
  lightTheme,
  palette,
  setMaxFontSizeMultiplier,
  styledComponentFactory,
  themeWrapper,
  useComponentsTheme,
  useDimensions,
  useScaledFontSize,
  useTheme,
  withTheme,
  type PaletteColor,
  type Theme,
} from './theme';

export { Icon, type IconName, type IconProps, type IconSource } from './icons';

export { FlexParagraph, Paragraph, type ParagraphProps } from './typography/Paragraph';
export { FlexTitle, ImportantParagraph, Title, type TitleProps } from './typography/Title';
export { Wrapper, type WrapperProps } from './typography/Wrapper';
export {
  EndRowWrapper,
  FlexEndRowWrapper,
  FlexEndWrapper,
  FlexRowWrapper,
  FlexWrapper,
  RowWrapper,
} from './typography/wrappers';

export { Button, type ButtonProps } from './buttons/Button';
export { ButtonIcon } from './buttons/ButtonIcon';
export { ButtonLabel } from './buttons/ButtonLabel';
export { Spinner } from './buttons/Spinner';

export { OrientationChangeProvider } from './page/OrientationChangeProvider';
export { Page, type PageProps } from './page/Page';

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
export { CloseButton } from './modal/CloseButton';
export { Modal } from './modal/Modal';
export { useModalContext } from './modal/modalContext';
export { ModalContextProvider } from './modal/ModalContextProvider';
export { type ModalKind, type ModalSettings } from './modal/settings';
