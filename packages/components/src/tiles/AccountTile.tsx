/*
 * Lays out an account as a row with an optional icon on either side, and below it an optional note
 * and progress bar. Between the icons, the first line holds the label and balance, the second the
 * account number and either the instant balance or the date, and the third the outstanding card
 * operations. The props decide which parts appear, and the component keeps no state of its own.
 * Props that it doesn't use itself go on to Tile.
 */
import { Animated, StyleSheet, View, type ImageStyle, type StyleProp } from 'react-native';
import { AccountAmount } from '../amount/AccountAmount';
import { Icon, type IconSource } from '../icons';
import { ProgressBar } from '../progress/ProgressBar';
import { Paragraph } from '../typography/Paragraph';
import { useIsTextEnlarged, useLineLimit } from '../typography/textScale';
import { Title, type TitleProps } from '../typography/Title';
import { DateActualisation, EncoursOperations, InstantBalance, type CardOutstanding } from './accountDetails';
import { AccountIcon, type AccountIconProps } from './AccountIcon';
import { AccountNumber, type AccountNumberProps } from './AccountNumber';
import { memoTile } from './memoTile';
import { Tile, type TileProps } from './Tile';

/**
 * Props that are handed on take their types from the components that receive them, so the two
 * can't drift apart. `disabled` isn't among the Tile props, because callers set `isDisabled`,
 * which also decides whether amounts are shown.
 */
export type AccountTileProps = Pick<
  TileProps,
  | 'onPress'
  | 'isFirstItem'
  | 'isLastItem'
  | 'isShadowVisible'
  | 'withPadding'
  | 'accessible'
  | 'accessibilityLabel'
  | 'accessibilityRole'
  | 'accessibilityState'
> &
  Pick<
    AccountNumberProps,
    'isNumberFormatted' | 'maskNumber' | 'additionnalLabel' | 'additionnalLabelColor' | 'isClosed'
  > &
  Pick<AccountIconProps, 'isOpposed' | 'opposedKind'> & {
    label?: string;
    kindTitle?: TitleProps['kind'];
    /** Currency of the amounts. Without it, no amount is shown. */
    devise?: string;
    /** Null while the bank is still processing it. */
    soldeTotal?: number | null;
    /**
     * Hides only the total balance; the instant balance has its own switch.
     */
    displayAmount?: boolean;
    hasBoldAmount?: boolean;
    /** Shows the amounts even if the tile is disabled. */
    allowMontantOnTile?: boolean;
    /** Shows `instantBalance` instead of the date. */
    displayInstantBalance?: boolean;
    instantBalance?: number | null;
    /**
     * Has no effect without a date, or while `displayInstantBalance` is set.
     */
    displayDateActualisation?: boolean;
    dateActualisation?: string;
    /**
     * If it is empty, the prefix, suffix, closed tag and additional label disappear with it,
     * because AccountNumber draws them all.
     */
    numeroCompte?: string;
    numberPrefix?: string;
    numberSuffix?: string;
    /**
     * Left undefined, it reaches AccountNumber as undefined, and the default there,
     * 'captionMedium', applies. The same goes for the other optional props that have no default in
     * this component.
     */
    kindNumCompte?: AccountNumberProps['kind'];
    iconLeft?: IconSource;
    iconLeftAccessibilityLabel?: string;
    iconRight?: IconSource;
    /**
     * Goes to the icon itself, or to the box around it if `animatedRightIcon` is set.
     */
    iconRightStyle?: StyleProp<ImageStyle>;
    /** For a right icon with an animated style. */
    animatedRightIcon?: boolean;
    encoursCarteEcheance?: CardOutstanding;
    note?: string;
    /**
     * Zero still draws a bar; only undefined leaves it out.
     */
    progressBarValue?: number;
    progressBarAccessibilityLabel?: string;
    isDisabled?: boolean;
  };

/** Tile for an account, a card or an account at another bank. */
export const AccountTile = memoTile(
  ({
    label = '',
    kindTitle = 'semi',
    devise = '',
    soldeTotal = 0,
    displayAmount = true,
    hasBoldAmount = false,
    allowMontantOnTile = false,
    displayInstantBalance = false,
    instantBalance = 0,
    displayDateActualisation = false,
    dateActualisation = '',
    numeroCompte = '',
    numberPrefix,
    numberSuffix,
    kindNumCompte,
    isNumberFormatted,
    maskNumber,
    additionnalLabel,
    additionnalLabelColor,
    isClosed,
    iconLeft,
    iconLeftAccessibilityLabel,
    isOpposed,
    opposedKind,
    iconRight,
    iconRightStyle,
    animatedRightIcon = false,
    encoursCarteEcheance,
    note = '',
    progressBarValue,
    progressBarAccessibilityLabel,
    isDisabled = false,
    accessible = true,
    ...tile
  }: AccountTileProps) => {
    // Covers the total and the instant balance. With 'EUR' on a disabled tile this is false, and
    // `allowMontantOnTile` makes it true; without a currency it is false in both cases.
    const hasAmounts = devise !== '' && (!isDisabled || allowMontantOnTile);
    // Enlarged text that doesn't fit on its line wraps, so that names aren't cut to their first letters.
    const isEnlarged = useIsTextEnlarged();
    // Shared by the first two lines, so that both wrap under the same condition.
    const line = [styles.line, isEnlarged && styles.wrapped];
    const hasProgressBar = progressBarValue !== undefined;

    // `useLineLimit` is a hook called inside the markup. That works because the title is drawn on
    // every render; within a conditional part, the order of hooks would change between renders.
    // The defaults above replace undefined but not null, so a null balance reaches AccountAmount
    // and gets the `pending` style. If `displayInstantBalance` is set but amounts are hidden, the
    // date doesn't take the place of the balance. Spacing of 12 goes under the row if a note or
    // bar follows, and under the note only if a bar follows.
    return (
      <Tile {...tile} accessible={accessible} disabled={isDisabled} innerStyle={styles.tile}>
        <View style={[styles.row, (hasProgressBar || !!note) && styles.spaced]}>
          {!!iconLeft && (
            <AccountIcon
              icon={iconLeft}
              accessibilityLabel={iconLeftAccessibilityLabel}
              isOpposed={isOpposed}
              opposedKind={opposedKind}
            />
          )}
          <View style={styles.content}>
            <View style={line}>
              <Title
                kind={kindTitle}
                numberOfLines={useLineLimit()}
                accessibilityRole="text"
                style={styles.title}
              >
                {label}
              </Title>
              {hasAmounts && displayAmount && (
                <AccountAmount
                  amount={soldeTotal}
                  currency={devise}
                  isBold={hasBoldAmount}
                  style={soldeTotal === null ? styles.pending : styles.amount}
                />
              )}
            </View>
            <View style={line}>
              {!!numeroCompte && (
                <AccountNumber
                  prefix={numberPrefix}
                  suffix={numberSuffix}
                  kind={kindNumCompte}
                  isNumberFormatted={isNumberFormatted}
                  maskNumber={maskNumber}
                  additionnalLabel={additionnalLabel}
                  additionnalLabelColor={additionnalLabelColor}
                  isClosed={isClosed}
                >
                  {numeroCompte}
                </AccountNumber>
              )}
              {displayInstantBalance
                ? hasAmounts && <InstantBalance amount={instantBalance} currency={devise} />
                : displayDateActualisation &&
                  !!dateActualisation && <DateActualisation date={dateActualisation} />}
            </View>
            {encoursCarteEcheance && (
              <EncoursOperations encoursCarte={encoursCarteEcheance} devise={devise} />
            )}
          </View>
          {!!iconRight &&
            (animatedRightIcon ? (
              <Animated.View style={[styles.movingIcon, iconRightStyle]}>
                <Icon name={iconRight} size={32} />
              </Animated.View>
            ) : (
              <Icon name={iconRight} style={iconRightStyle} />
            ))}
        </View>
        {!!note && (
          <Paragraph kind="caption" style={hasProgressBar && styles.spaced}>
            {note}
          </Paragraph>
        )}
        {hasProgressBar && (
          <ProgressBar
            progressBarValue={progressBarValue}
            accessibilityLabel={progressBarAccessibilityLabel}
          />
        )}
      </Tile>
    );
  },
);

/**
 * A pending text gives way faster than the label: if both are equally wide and 40 is missing, the
 * label loses 10 and the pending text 30, which stops shrinking at 110. The automatic left margin
 * keeps an amount at the right edge even when it has wrapped onto a line of its own.
 */
const styles = StyleSheet.create({
  tile: { flexDirection: 'column' },
  row: { flexDirection: 'row', alignItems: 'center' },
  spaced: { marginBottom: 12 },
  content: { flex: 1 },
  line: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'baseline' },
  title: { flexShrink: 1, marginRight: 12 },
  wrapped: { flexWrap: 'wrap' },
  // If there isn't enough room, the label shrinks instead of the amount.
  amount: { flexShrink: 0, marginLeft: 'auto' },
  pending: { flexShrink: 3, minWidth: 110, marginLeft: 'auto', textAlign: 'right' },
  movingIcon: { width: 32, height: 32, marginRight: 8 },
});
