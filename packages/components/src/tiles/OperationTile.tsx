import { memo, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { AccountAmount } from '../amount/AccountAmount';
import { formatAmountWithoutPositiveSymbol } from '../amount/amounts';
import { writeAmount } from '../amount/GenericAmount';
import { Touchable } from '../buttons/Touchable';
import { Icon, type IconSource } from '../icons';
import { CheckBox } from '../selection/CheckBox';
import { getMaxFontSizeMultiplier, lightTheme } from '../theme';
import { Title } from '../typography/Title';
import { shadow } from './shadow';

export type OperationTileProps = {
  label?: string;
  /** Nothing shows in the place of an amount that is not known. */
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
  /** Whether the customer can tick the operation, once the list is in pointing mode. */
  isOperationCategorisable?: boolean;
  isPointingOperationModeEnabled?: boolean;
  isChecked?: boolean;
  onPressOperation?: (isChecked: boolean) => void;
  onPressPointage?: (isChecked: boolean) => void;
  style?: StyleProp<ViewStyle>;
};

const MOST_LINES = 3;
/** Never takes more lines, whatever the words and the phone: to limit it would cost a tenth of each scrolled frame. */
const SHORT_LABEL = 28;

/** One row of a list that can hold thousands: no more views than what it shows. */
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
    const isTextEnlarged = getMaxFontSizeMultiplier() > 1;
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
    // Side by side, enlarged texts would push each other off a small screen.
    const texts = isTextEnlarged ? <View style={styles.column}>{labelAndAmount}</View> : labelAndAmount;

    if (isPointingOperationModeEnabled && isOperationCategorisable) {
      // The box stands beside what else can be pressed, not in it: screen readers reach both.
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

/** Whoever only hears the boxes tells two purchases at the same shop apart by their amounts. */
const nameOf = (label?: string, amount: number | null = 0, currency = '') =>
  amount === null
    ? label
    : [label, writeAmount(amount, currency, formatAmountWithoutPositiveSymbol).accessibilityLabel]
        .filter(Boolean)
        .join(' ');

/** It fades under the finger all the same, but nobody is told of a button. */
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
  // Reaches to the edges of the tile.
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
