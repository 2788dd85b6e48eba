import { memo, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { AccountAmount } from '../amount/AccountAmount';
import { formatAmountWithoutPositiveSymbol } from '../amount/amounts';
import { writeAmount } from '../amount/GenericAmount';
import { Touchable } from '../buttons/Touchable';
import { Icon, type IconSource } from '../icons';
import { CheckBox } from '../selection/CheckBox';
import { lightTheme } from '../theme';
import { useIsTextEnlarged } from '../typography/textScale';
import { Title } from '../typography/Title';
import { shadow } from './shadow';

export type OperationTileProps = {
  label?: string;
  /** Null if the amount is unknown. No amount is shown then. */
  amount?: number | null;
  currency?: string;
  icon?: IconSource;
  iconBadge?: IconSource;
  displayIconBadge?: boolean;
  hasBoldAmount?: boolean;
  isFirstItem?: boolean;
  isLastItem?: boolean;
  isShadowVisible?: boolean;
  disabled?: boolean;
  /** True if the customer can tick the operation while the list is in pointing mode (`pointage`). */
  isOperationCategorisable?: boolean;
  isPointingOperationModeEnabled?: boolean;
  isChecked?: boolean;
  onPressOperation?: (isChecked: boolean) => void;
  onPressPointage?: (isChecked: boolean) => void;
  style?: StyleProp<ViewStyle>;
};

const MOST_LINES = 3;
/**
 * Labels up to this length never need more than `MOST_LINES`. They get no limit, because a limit costs a
 * tenth of each scrolled frame.
 */
const SHORT_LABEL = 28;

/** Row of a list that can have thousands of operations, so it uses as few views as possible. */
export const OperationTile = memo(
  ({
    label,
    amount,
    currency,
    icon,
    iconBadge,
    displayIconBadge = false,
    hasBoldAmount = false,
    isFirstItem = false,
    isLastItem = false,
    isShadowVisible = true,
    disabled = false,
    isOperationCategorisable = false,
    isPointingOperationModeEnabled = false,
    isChecked = false,
    onPressOperation,
    onPressPointage,
    style,
  }: OperationTileProps) => {
    const [given, setGiven] = useState(isChecked);
    const [isTicked, setIsTicked] = useState(isChecked);
    if (given !== isChecked) {
      setGiven(isChecked);
      setIsTicked(isChecked);
    }

    const pressOperation = () => {
      if (isPointingOperationModeEnabled) {
        setIsTicked(!isTicked);
      }
      onPressOperation?.(!isTicked);
    };
    const pressPointage = () => {
      setIsTicked(!isTicked);
      onPressPointage?.(!isTicked);
    };

    const look = [
      styles.tile,
      isFirstItem && styles.first,
      isLastItem && styles.last,
      isShadowVisible && shadow,
      disabled && styles.disabled,
      style,
    ];
    const badge = displayIconBadge && iconBadge;
    const isTextEnlarged = useIsTextEnlarged();
    const labelAndAmount = (
      <>
        <Title
          kind="section"
          numberOfLines={label && label.length > SHORT_LABEL ? MOST_LINES : undefined}
          accessibilityRole="text"
          style={!isTextEnlarged && styles.label}
        >
          {label}
        </Title>
        {amount !== null && (
          <AccountAmount
            amount={amount}
            currency={currency}
            isBold={hasBoldAmount}
            style={isTextEnlarged ? styles.amountBelow : styles.amount}
          />
        )}
      </>
    );
    // Enlarged texts stand one below the other. Side by side, they wouldn't fit on a small screen.
    const texts = isTextEnlarged ? <View style={styles.column}>{labelAndAmount}</View> : labelAndAmount;

    if (isPointingOperationModeEnabled && isOperationCategorisable) {
      // The checkbox is beside the other button, not inside it, so that screen readers reach both.
      return (
        <View style={look}>
          <CheckBox
            checked={isTicked}
            disabled={disabled}
            label=""
            accessibilityLabel={nameOf(label, amount, currency)}
            innerStyle={styles.checkBox}
            onPress={pressPointage}
          />
          <Touchable disabled={disabled} onPress={pressOperation} style={styles.besideBox}>
            {texts}
          </Touchable>
        </View>
      );
    }
    return (
      <Touchable
        disabled={disabled}
        onPress={pressOperation}
        style={look}
        {...(!onPressOperation && leadsNowhere)}
      >
        {!!icon && !badge && <Icon name={icon} size={32} style={styles.icon} />}
        {!!icon && !!badge && (
          <View style={styles.icon}>
            <Icon name={icon} size={32} />
            <Icon name={badge} size={15} style={styles.badge} />
          </View>
        )}
        {texts}
      </Touchable>
    );
  },
);

/**
 * Returns the name of a checkbox for screen readers. The amount distinguishes two purchases at the same shop.
 */
const nameOf = (label?: string, amount: number | null = 0, currency = '') =>
  amount === null
    ? label
    : [label, writeAmount(amount, currency, formatAmountWithoutPositiveSymbol).accessibilityLabel]
        .filter(Boolean)
        .join(' ');

/**
 * For an operation without an action. It still fades on a press, but screen readers don't announce a button.
 */
const leadsNowhere = { accessibilityRole: 'text', tabIndex: -1 } as const;

const { backgroundColor, borderBottomColor } = lightTheme.components.operationTile;

const styles = StyleSheet.create({
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 12,
    borderBottomWidth: 1,
    backgroundColor,
    borderBottomColor,
  },
  first: { borderTopLeftRadius: 4, borderTopRightRadius: 4, marginTop: 4 },
  last: { borderBottomLeftRadius: 4, borderBottomRightRadius: 4, borderBottomWidth: 0, marginBottom: 4 },
  disabled: { opacity: 0.5 },
  icon: { marginRight: 12 },
  badge: { position: 'absolute', bottom: -4, left: 18 },
  label: { flex: 1, marginRight: 12 },
  amount: { flexShrink: 0 },
  amountBelow: { alignSelf: 'flex-end' },
  column: { flex: 1 },
  checkBox: { marginHorizontal: 8 },
  // Extends to the edges of the tile.
  besideBox: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    margin: -12,
    marginLeft: 0,
    padding: 12,
    paddingLeft: 0,
  },
});
