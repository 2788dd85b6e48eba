import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import {
  HeaderBackButton,
  HeaderBackground,
  SharedStatusBar,
  Title,
  Wrapper,
  useComponentsTheme,
  useEnlargement,
  useFittedText,
} from '@zq/components';
import { Platform, useWindowDimensions } from 'react-native';
import { Routes, type Navigation } from './routes';

type HeaderSettings = { onBackPress?: () => void; kind?: 'dark' };

export const getDefaultHeaderNavigationOptions = ({
  onBackPress,
  kind,
}: HeaderSettings = {}): NativeStackNavigationOptions => ({
  headerBackVisible: false,
  headerBackButtonMenuEnabled: false,
  headerBackButtonDisplayMode: 'minimal',
  contentStyle: { borderBottomWidth: 0, elevation: 0 },
  headerTitleAlign: 'center',
  headerShadowVisible: false,
  headerLargeTitleEnabled: false,
  headerLargeTitleShadowVisible: false,
  // Newer iPhones would draw a pale capsule behind each button, even behind a white arrow.
  headerLeftBackgroundVisible: false,
  headerRightBackgroundVisible: false,
  headerLeft: () => (
    <HeaderBackButton onPress={onBackPress} kind={kind ?? 'light'} style={headerButtonStyle} />
  ),
  headerTitle: ({ children }) => <NavigationHeaderTitle kind={kind}>{children}</NavigationHeaderTitle>,
});

/** Returns the options of the red header. */
export const getHeaderNavigationOptions = (settings: HeaderSettings): NativeStackNavigationOptions => ({
  ...getDefaultHeaderNavigationOptions(settings),
  headerBackground: () => (
    <HeaderBackground size={128}>
      <SharedStatusBar kind="connected" />
    </HeaderBackground>
  ),
});

/** Returns the options of the transparent header over the picture of the camera. */
export const getHeaderCameraNavigationOptions = ({
  onBackPress,
  kind,
}: HeaderSettings): NativeStackNavigationOptions => ({
  headerShown: true,
  headerTransparent: true,
  headerTitleAlign: 'center',
  headerShadowVisible: false,
  headerLeft: () => (
    <Wrapper marginHorizontal>
      {kind === 'dark' && <SharedStatusBar />}
      <HeaderBackButton onPress={onBackPress} kind={kind} />
    </Wrapper>
  ),
  headerTitle: ({ children }) => <NavigationHeaderTitle kind={kind}>{children}</NavigationHeaderTitle>,
});

/**
 * Returns a callback that goes back. If no screen lies below, it opens the entry screen, which decides where
 * the customer lands.
 */
export const handleNavigationBackPress =
  (navigation: Pick<Navigation, 'canGoBack' | 'goBack' | 'navigate'>) => () => {
    if (navigation.canGoBack()) {
      navigation.goBack();
    } else {
      navigation.navigate(Routes.AppEntryLoading);
    }
  };

type HeaderTitleProps = { children?: string; kind?: 'dark'; beside?: keyof typeof WIDTHS };

/** Title of a header, in one centred line. */
export const NavigationHeaderTitle = ({ children, kind, beside }: HeaderTitleProps) => {
  const size = useTitleSize(children, beside);
  return children ? (
    <Title
      kind="secondary"
      kindColor={kind === 'dark' ? 'regular' : 'reverse'}
      centered
      numberOfLines={1}
      ellipsizeMode="tail"
      style={[titleStyle, size]}
    >
      {children}
    </Title>
  ) : null;
};

/** Returns the size at which a title fits between the buttons of a header, and isn't higher than the header. */
export const useTitleSize = (title?: string, beside: keyof typeof WIDTHS = 'arrow') => {
  const { secondary } = useComponentsTheme().components.common.title;
  const { width } = useWindowDimensions();
  const { fontSize, lineHeight } = useFittedText(title, secondary, width - WIDTHS[beside]);
  return { fontSize, lineHeight: Math.min(lineHeight, LOWEST_BAR / useEnlargement()) };
};

/** Width that an enlarged title leaves for what is beside it. Next to a second line, a title doesn't grow. */
const WIDTHS = { arrow: 128, threeButtons: Platform.OS === 'web' ? 168 : 136, secondLine: Infinity };
/** Height of the lowest header, which is that of an iPhone. */
const LOWEST_BAR = 44;

/** Margin around the buttons of a header in a browser. Phones add one by themselves. */
export const headerButtonStyle = Platform.OS === 'web' ? { marginHorizontal: 16 } : undefined;
/** Keeps a long title away from the buttons. */
const titleStyle = headerButtonStyle;
