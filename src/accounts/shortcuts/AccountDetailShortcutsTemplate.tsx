/*
 * Lays out the shortcuts that an account screen passes in, each as an icon in a circle with its
 * label below. Entries whose `show` is false are left out, and the others keep the order of the
 * array.
 */
import { Icon, Paragraph, Touchable, useComponentsTheme, Wrapper, type IconName } from '@zq/components';
import { StyleSheet, View } from 'react-native';

/**
 * The label is also the React key, so two visible shortcuts of one row need different labels.
 */
export type Shortcut = {
  /** Can contain a line break. */
  label: string;
  icon: IconName;
  onPress: () => void;
  show: boolean;
};

/** Row of round buttons for the most frequent actions of an account. */
export const AccountDetailShortcutsTemplate = ({ shortcuts }: { shortcuts: readonly Shortcut[] }) => {
  const { backgroundColor } = useComponentsTheme().components.common.tile;
  // Screen readers get the label with its first line break turned into a space: "Mes\nrelevés" is
  // read as "Mes relevés".
  return (
    <Wrapper marginVertical marginHorizontal={24} style={styles.row}>
      {shortcuts
        .filter(({ show }) => show)
        .map(({ label, icon, onPress }) => (
          <Touchable
            key={label}
            accessibilityLabel={label.replace('\n', ' ')}
            onPress={onPress}
            style={styles.shortcut}
          >
            <View style={[styles.circle, { backgroundColor }]}>
              <Icon name={icon} size={24} />
            </View>
            <Paragraph kind="tinyBold" centered>
              {label}
            </Paragraph>
          </Touchable>
        ))}
    </Wrapper>
  );
};

/**
 * A radius of 48 is more than half of the 48-point side, so the box is drawn as a full circle.
 */
const styles = StyleSheet.create({
  // Enlarged texts need a second row on a small screen.
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-around', columnGap: 8, rowGap: 16 },
  shortcut: { alignItems: 'center' },
  circle: {
    width: 48,
    height: 48,
    marginBottom: 8,
    borderRadius: 48,
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: '0px 0px 8px rgba(0, 0, 0, 0.1)',
  },
});
