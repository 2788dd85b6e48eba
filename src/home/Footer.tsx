/*
 * Draws a button that opens the configuration of the widgets, and a link that opens the
 * accessibility statement. The button reports its own press, while the link leaves that to the
 * callback from the parent.
 */
import { useNavigation } from '@react-navigation/native';
import { Icon, Link, Paragraph, Wrapper } from '@zq/components';
import { Pressable, StyleSheet } from 'react-native';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { Routes, type Navigation } from '@/shared/navigation/routes';

/** Buttons below the widgets. */
export const Footer = ({ onAccessibilityPress }: { onAccessibilityPress: () => void }) => {
  const navigation = useNavigation<Navigation>();
  return (
    <Wrapper kind="large" marginHorizontal>
      <Wrapper centered kind="regular">
        <Pressable
          style={styles.button}
          accessibilityRole="button"
          accessibilityLabel="Gestion des widgets"
          onPress={() => {
            trackClickHere('AddWidgetButton');
            navigation.navigate(Routes.WidgetsConfiguration);
          }}
        >
          <Icon name="ico_add_widget" size={40} />
          <Paragraph kind="semiLink" centered>
            {'Personnalisez\nvotre accueil'}
          </Paragraph>
        </Pressable>
      </Wrapper>
      <Link
        centered
        kind="regularSmallBold"
        onPress={() => {
          // The report can follow the navigation here, because the callback that `Accueil` passes
          // down names its screen as a fixed text, `AccueilScreen`, and doesn't depend on the
          // current route.
          navigation.navigate(Routes.WebViewAccessibilityInfo);
          onAccessibilityPress();
        }}
      >
        Déclaration d'accessibilité
      </Link>
    </Wrapper>
  );
};

const styles = StyleSheet.create({ button: { alignItems: 'center', rowGap: 8 } });
