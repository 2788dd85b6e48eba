import { useNavigation } from '@react-navigation/native';
import { customSlugify } from '@zq/analytics';
import { Paragraph, Touchable } from '@zq/components';
import { observer } from 'mobx-react-lite';
import { Platform, StyleSheet } from 'react-native';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { Routes, type Navigation } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';

/** Button that returns to the home page. All changes are already saved. */
export const WidgetsConfigurationCloseButton = observer(() => {
  const { userWidgets } = useStores().widgetConfigStore;
  const navigation = useNavigation<Navigation>();

  const close = () => {
    trackClickHere('CloseWidgetsConfiguration', positionsOf(userWidgets.map(({ label }) => label)));
    // A link may have opened this screen with nothing below it.
    navigation.popTo(Routes.HomeHub);
  };
  return (
    <Touchable {...silentOnPhones} hitSlop={12} onPress={close} style={styles.button}>
      <Paragraph kind="large">OK</Paragraph>
    </Touchable>
  );
});

/** Hides the button from screen readers on phones, which use the system's way back. A browser has none. */
const silentOnPhones = Platform.OS !== 'web' && {
  accessible: false,
  accessibilityElementsHidden: true,
  importantForAccessibility: 'no-hide-descendants' as const,
};

const REPORTED = [1, 2, 3, 4, 5];

/**
 * Returns the first five widgets for the analytics. Missing ones are "aucun", because an event without all
 * values isn't sent.
 */
export const positionsOf = (labels: string[]): Record<string, string> =>
  Object.fromEntries(
    REPORTED.map((position) => [`widgetPosition${position}`, customSlugify(labels[position - 1] ?? 'aucun')]),
  );

const styles = StyleSheet.create({ button: { marginRight: Platform.OS === 'web' ? 16 : 0 } });
