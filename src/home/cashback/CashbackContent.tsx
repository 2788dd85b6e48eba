/*
 * Draws the body of the cashback widget: the logo, the kitty with its gauge, a line for refunds
 * that are still pending, and a button. The amount is worked out once in euros and feeds the
 * title, the gauge and the labels, so they can't contradict each other. The tile and its button
 * share one handler, so a press on either leads to the same place. While data is on its way, a
 * second component shows grey bars instead, and passes the same content with an empty kitty as the
 * model for its size.
 */
import {
  Button,
  ButtonLabel,
  Icon,
  LineSeparator,
  LoadingPlace,
  Paragraph,
  ProgressBar,
  Tile,
  Wrapper,
  formatAmountWithoutPositiveSymbol,
} from '@zq/components';
import { StyleSheet, View } from 'react-native';
import { SizedLike } from '@/accounts/loading/SizedLike';
import { Skeleton } from '@/accounts/loading/Skeleton';
import { calculSoldeJauge } from '@/accounts/prestationRules';
import { PressableTile } from '../widget-frame/PressableTile';
import { cashbackLogo } from './cashbackLogo';
import {
  PAYABLE_FROM,
  amountOf,
  buttonLabelOf,
  determineLibelleAccessibiliteJauge,
  pendingAmountOf,
  titleOf,
} from './cashbackRules';
import type { InfoCagnotteCashback } from './services';

type Props = { infoCagnotteCashback: InfoCagnotteCashback; onPress: () => void };

/**
 * For a first entry of 1250 cents the amount is 12.5, so the gauge gets 12.5 against a limit of
 * 20. The line for pending refunds depends on whether a second entry exists, not on its value: an
 * entry of 0 cents still shows the line, while a list with one entry leaves it out.
 */
export const CashbackContent = ({ infoCagnotteCashback, onPress }: Props) => {
  const amount = amountOf(infoCagnotteCashback);
  // Used both as the visible text and as the spoken label of the button, so the two stay the same.
  const buttonLabel = buttonLabelOf(amount);
  return (
    <Wrapper marginHorizontal>
      <PressableTile onPress={onPress} style={styles.tile}>
        <Icon name={cashbackLogo} style={styles.logo} />
        <LineSeparator kind="light" />
        <View style={styles.row}>
          <Paragraph kind="semi" style={styles.title}>
            {titleOf(amount)}
          </Paragraph>
          <Paragraph kind="semiLink" style={styles.amount}>
            {formatAmountWithoutPositiveSymbol(amount)}€
          </Paragraph>
        </View>
        <ProgressBar
          kind="small"
          kindColor="neutral"
          progressBarValue={calculSoldeJauge(amount, PAYABLE_FROM)}
          accessibilityLabel={determineLibelleAccessibiliteJauge(amount)}
        />
        {infoCagnotteCashback.CashBack?.[1] && (
          <Paragraph kind="captionMedium">
            Remboursements en attente de validation :{' '}
            {formatAmountWithoutPositiveSymbol(pendingAmountOf(infoCagnotteCashback))}€.
          </Paragraph>
        )}
        <Wrapper centered>
          <Button size="small" accessibilityLabel={buttonLabel} onPress={onPress}>
            <ButtonLabel>{buttonLabel}</ButtonLabel>
          </Button>
        </Wrapper>
      </PressableTile>
    </Wrapper>
  );
};

/**
 * The empty kitty `{}` is valid because its fields are optional: the amount becomes 0 and the line
 * for pending refunds is left out. The bars are placed by hand; the last one ends at 108 + 32 =
 * 140, within the height of 143. Whoever changes the layout of the content should adapt the bars
 * as well.
 */
export const LoadingCashback = () => (
  <LoadingPlace>
    <SizedLike likeness={<CashbackContent infoCagnotteCashback={{}} onPress={() => {}} />}>
      <Wrapper marginHorizontal style={styles.whole}>
        <Tile innerStyle={styles.loading}>
          <Skeleton bars={BARS} height={143} />
        </Tile>
      </Wrapper>
    </SizedLike>
  </LoadingPlace>
);

/** Placeholders for the logo, the kitty, its gauge and the button. */
const BARS = [
  { left: '28%', top: 0, width: '44%', height: 28 },
  { left: 0, top: 58, width: '50%', height: 14 },
  { right: 0, top: 58, width: 60, height: 14 },
  { left: 0, top: 84, width: '100%', height: 8 },
  { left: '28%', top: 108, width: '44%', height: 32 },
] as const;

/**
 * `whole` and `loading` stretch the placeholder over the space it is given. In `row`, the title
 * may shrink and the amount may wrap onto a second line, so a long title or a large font doesn't
 * push the amount out of the tile.
 */
const styles = StyleSheet.create({
  whole: { flex: 1 },
  loading: { flex: 1, flexDirection: 'column', justifyContent: 'center' },
  tile: { padding: 16, rowGap: 12 },
  logo: { alignSelf: 'center', width: 199, height: 31 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: 12,
  },
  title: { flexShrink: 1 },
  amount: { fontSize: 18, lineHeight: 24 },
});
