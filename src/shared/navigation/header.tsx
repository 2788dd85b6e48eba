import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { HeaderBackButton, HeaderBackground, SharedStatusBar, Title, Wrapper } from '@zq/components';
import { Platform } from 'react-native';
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
  // Newer iPhones would put a pale capsule of glass behind each button, a white arrow's too.
  headerLeftBackgroundVisible: false,
  headerRightBackgroundVisible: false,
  headerLeft: () => (
    <HeaderBackButton onPress={onBackPress} kind={kind ?? 'light'} style={headerButtonStyle} />
  ),
  headerTitle: ({ children }) => <NavigationHeaderTitle kind={kind}>{children}</NavigationHeaderTitle>,
});

/** The red header of every stack group. */
export const getHeaderNavigationOptions = (settings: HeaderSettings): NativeStackNavigationOptions => ({
  ...getDefaultHeaderNavigationOptions(settings),
  headerBackground: () => (
    <HeaderBackground size={128}>
      <SharedStatusBar kind="connected" />
    </HeaderBackground>
  ),
});

/** Lies over the camera's picture. */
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

/** Goes back, or decides the start anew when nothing lies beneath the screen. */
export const handleNavigationBackPress =
  (navigation: Pick<Navigation, 'canGoBack' | 'goBack' | 'navigate'>) => () => {
    if (navigation.canGoBack()) {
      navigation.goBack();
    } else {
      navigation.navigate(Routes.AppEntryLoading);
    }
  };

/** One centred line; nothing without a title. */
export const NavigationHeaderTitle = ({ children, kind }: { children?: string; kind?: 'dark' }) =>
  children ? (
    <Title
      kind="secondary"
      kindColor={kind === 'dark' ? 'regular' : 'reverse'}
      centered
      numberOfLines={1}
      ellipsizeMode="tail"
      style={titleStyle}
    >
      {children}
    </Title>
  ) : null;

/** Phones keep a header's buttons off its edge by themselves. */
export const headerButtonStyle = Platform.OS === 'web' ? { marginHorizontal: 16 } : undefined;
/** A long title keeps off these buttons. */
const titleStyle = headerButtonStyle;
