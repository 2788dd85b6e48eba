// Only entrance to the design system. The module behind a name runs when the name is first used.

export { NamedTextInput } from './accessibility/NamedTextInput';
export { SpokenParagraph, SpokenTitle } from './accessibility/spokenTexts';
export { unreachable } from './accessibility/unreachable';

export {
  ThemeProvider,
  css,
  fitLine,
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

export { loadFonts } from './fonts/loadFonts';

export { Icon, type IconName, type IconProps, type IconSource, type Picture } from './icons';

export { AppVersion } from './typography/AppVersion';
export { BulletParagraph } from './typography/BulletParagraph';
export { keepLastLines } from './typography/keepLastLines';
export { LineSeparator } from './typography/LineSeparator';
export { FlexParagraph, JustifiedText, Paragraph, type ParagraphProps } from './typography/Paragraph';
export { ResponsiveImage } from './typography/ResponsiveImage';
export { FlexTitle, ImportantParagraph, Title, type TitleProps } from './typography/Title';
export { RichText, type RichTextProps } from './rich-text/RichText';
export { LabeledText } from './typography/LabeledText';
export {
  TextScaleProvider,
  useEnlargement,
  useFittedText,
  useIsTextEnlarged,
  useLineLimit,
} from './typography/textScale';
export { TitleWithLine } from './typography/TitleWithLine';
export { Wrapper, type WrapperProps } from './typography/Wrapper';
export {
  EndRowWrapper,
  FlexEndRowWrapper,
  FlexEndWrapper,
  FlexRowWrapper,
  FlexWrapper,
  RowWrapper,
} from './typography/wrappers';

export { Accordion, type AccordionProps } from './accordion/Accordion';
export { AnimatedAccordion, type AnimatedAccordionProps } from './accordion/AnimatedAccordion';

export { ArrowButton } from './buttons/ArrowButton';
export { Badge } from './buttons/Badge';
export { Button, type ButtonProps } from './buttons/Button';
export { ButtonIcon } from './buttons/ButtonIcon';
export { ButtonLabel } from './buttons/ButtonLabel';
export { ChevronButton } from './buttons/ChevronButton';
export { IconBadge } from './buttons/IconBadge';
export { Link } from './buttons/Link';
export { LinkWithIcon } from './buttons/LinkWithIcon';
export { PressableIcon } from './buttons/PressableIcon';
export { Spinner } from './buttons/Spinner';
export { Touchable, type TouchableProps } from './buttons/Touchable';

export { BackgroundSafeAreaView } from './page/BackgroundSafeAreaView';
export { Backdrop } from './page/Backdrop';
export { OrientationChangeProvider } from './page/OrientationChangeProvider';
export {
  COLUMN_WIDTH,
  InColumn,
  useColumnWidth,
  useListColumn,
  useFullBleed,
  WindowWide,
} from './page/column';
export { BottomBarProvider, useScreenInsets } from './page/edges';
export { BETWEEN_THE_BARS } from './page/getPaddings';
export { Page, type PageProps } from './page/Page';
export { PageScrollView } from './page/PageScrollView';
export { ShadedScrollView } from './page/ShadedScrollView';
export { useLeaving } from './page/useLeaving';
export {
  StyledReverseFlatList,
  StyledReverseScrollView,
  StyledReverseSectionList,
} from './page/reverseContainers';

export { FloatingIconHeader, type FloatingIconHeaderProps } from './headers/FloatingIconHeader';
export { HeaderBackButton } from './headers/HeaderBackButton';
export { HeaderBackground } from './headers/HeaderBackground';
export { HeaderCommon } from './headers/HeaderCommon';
export { HeaderContextMenu } from './headers/HeaderContextMenu';
export { HeaderTitle } from './headers/HeaderTitle';
export { HeaderTitleWithIcon } from './headers/HeaderTitleWithIcon';
export { HomeHeader } from './headers/HomeHeader';
export { SharedStatusBar } from './headers/SharedStatusBar';
export { MovingView } from './headers/MovingView';
export { StackHeader, type StackHeaderProps } from './headers/StackHeader';
export { useStackHeaderHeights } from './headers/useStackHeaderHeights';

export { AnimatedProgressCircle } from './progress/AnimatedProgressCircle';
export { AnimatedProgressHalfCircle } from './progress/AnimatedProgressHalfCircle';
export { ProgressBar } from './progress/ProgressBar';
export { ProgressStep } from './progress/ProgressStep';
export { ProgressSteps, type StepProps } from './progress/ProgressSteps';
export { StepIcon } from './progress/StepIcon';
export { StatusLed } from './progress/StatusLed';
export { TabBarIndicator } from './progress/TabBarIndicator';

export { Chip } from './markers/Chip';
export { Dot } from './markers/Dot';
export { Userpic, type UserpicProps } from './markers/Userpic';

export { PopinTestTokenDateValidation } from './dev/PopinTestTokenDateValidation';

export { AccountAmount } from './amount/AccountAmount';
export {
  formatAmountInput,
  formatAmountWithoutPositiveSymbol,
  formatAmountWithPositiveSymbol,
  formatEuros,
  formatNumberFrenchFormat,
  formatStringToNumberProBalance,
  toDecimal,
} from './amount/amounts';
export { getBankIcon, getBankName } from './amount/banks';
export { CURRENCY, CurrencyType, getAccessibleCurrencyLabel, getCurrencySymbol } from './amount/currencies';
export { obfuscateAccountNumber, obfuscateCardNumber } from './amount/masking';

export { CardActionChoiceDrawer } from './card/CardActionChoiceDrawer';
export { type CardOption } from './card/CardDetailDrawer';
export { CardDetailHeader, type SelfCareShortcut } from './card/CardDetailHeader';
export { CardDetailLoading } from './card/CardDetailLoading';
export {
  CardDetailOption,
  cardOptionStatus,
  linkKind,
  type CardDetailOptionProps,
} from './card/CardDetailOption';
export { cardSheetPanel } from './card/CardDrawerContent';
export { CloseCrossIcon } from './card/CloseCrossIcon';
export { DisabledCalque, HalfWidthDisabledCalque } from './card/DisabledCalque';
export { MessageInfo } from './card/MessageInfo';
export { LinkSkeletonAnimation } from './card/skeletonAnimations';
export { VirtualCardItem } from './card/VirtualCardItem';

export { FunctionalCommonError } from './errors/FunctionalCommonError';
export { InfoBox } from './errors/InfoBox';
export { InfoBoxHorizontal } from './errors/InfoBoxHorizontal';
export { RemoteCommonError } from './errors/RemoteCommonError';
export { RemoteContent } from './errors/RemoteContent';

export { FormInput, type FieldKind, type FormInputProps } from './form/FormInput';
export { formSchema, type FieldRule } from './form/formSchema';
export { StyledErrorMessage } from './form/StyledErrorMessage';
export { useForm } from './form/useForm';

export { Grid } from './grid/Grid';
export { GridLinks, type GridLink } from './grid/GridLinks';
export { IconGridItem } from './grid/IconGridItem';

export { AmountInput } from './inputs/AmountInput';
export { InputWithIcon } from './inputs/InputWithIcon';
export { KeyboardDismiss } from './inputs/KeyboardDismiss';
export { SearchInput, type SearchInputProps } from './inputs/SearchInput';
export { SearchInputIcon } from './inputs/SearchInputIcon';

export { ContextMenu } from './menu/ContextMenu';
export { ContextMenuButton } from './menu/ContextMenuButton';
export { ContextMenuTile } from './menu/ContextMenuTile';

export { CloseButton } from './modal/CloseButton';
export {
  handleError,
  handleRemoteFailure,
  showDialogModal,
  showErrorModal,
  showInfoModal,
} from './modal/messages';
export { InfoModalContent } from './modal/InfoModalContent';
export { Invitation } from './modal/Invitation';
export { Modal } from './modal/Modal';
export { useModalContext } from './modal/modalContext';
export { ModalContextProvider } from './modal/ModalContextProvider';
export { ModalPlace } from './modal/ModalPlace';
export { type ModalKind, type ModalSettings } from './modal/settings';

export { Banner } from './carousel/Banner';
export { Carousel, type CarouselHandle } from './carousel/Carousel';

export { Onboarding } from './onboarding/Onboarding';
export { type Slide } from './onboarding/types';

export { CheckBox } from './selection/CheckBox';
export { CommonSwitch } from './selection/CommonSwitch';
export { LineSelect } from './selection/LineSelect';
export { PickerSelect, type PickerItem } from './selection/PickerSelect';
export { RadioButton } from './selection/RadioButton';
export { ReasonButton } from './selection/ReasonButton';
export { SwitchWithTitle } from './selection/SwitchWithTitle';

export { BottomSheet, type BottomSheetProps } from './sheet/BottomSheet';
export { SheetHost } from './sheet/SheetHost';
export { countChanges } from './modal/changes';
export { dismissSheet, followSheets, isSheetOpen, openSheet } from './sheet/sheets';

export { createSkeletonAnimation } from './skeleton/createSkeletonAnimation';
export { LoadingPlace } from './skeleton/LoadingPlace';
export { SkeletonPlayer } from './skeleton/SkeletonPlayer';

export { StyledImageView } from './tiles/AccountIcon';
export { AccountTile, type AccountTileProps } from './tiles/AccountTile';
export { ActionTile } from './tiles/ActionTile';
export { CategoryTile } from './tiles/CategoryTile';
export { InputIconTile, iconPosition } from './tiles/InputIconTile';
export { MiniTile } from './tiles/MiniTile';
export {
  NOTIFICATION_TILE_SPACING,
  NOTIFICATION_TILE_WIDTH,
  NotificationTile,
  useNotificationTileHeight,
} from './tiles/NotificationTile';
export { NotificationWithBadge } from './tiles/NotificationWithBadge';
export { OperationTile, type OperationTileProps } from './tiles/OperationTile';
export { RegularTile, type RegularTileProps } from './tiles/RegularTile';
export { RemoteErrorTile } from './tiles/RemoteErrorTile';
export { ShadowWrapper } from './tiles/ShadowWrapper';
export { SpinnerTile } from './tiles/SpinnerTile';
export { Tag } from './tiles/Tag';
export { ShadowBox, TILE_BORDER_RADIUS, Tile, type TileProps } from './tiles/Tile';

export { Toast } from './toast/Toast';
export { ToastMessage } from './toast/ToastMessage';

export { StyledIcon } from './widget-row/StyledTile';
export { WidgetRow } from './widget-row/WidgetRow';
export { ContextualHelpProvider } from './contextual-help/ContextualHelpProvider';
export { ContextualHelpStep } from './contextual-help/ContextualHelpStep';
export {
  useContextualHelpContext,
  type ContextualHelp,
  type ContextualHelpStepMeta,
} from './contextual-help/contextualHelpContext';
export { createSvgMaskPath } from './tooltip/maskPath';
export { Tooltip, type TooltipProps } from './tooltip/Tooltip';
