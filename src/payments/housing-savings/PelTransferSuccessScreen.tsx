/*
 * Confirms a payment with the amount and execution date from the route parameters, so it loads
 * nothing itself. Below that it offers three ways on, each of which records a click and then
 * navigates. Tracking is pushed on top, so the way back leads here again. A new payment replaces
 * this page, and the way home pops back to the transfers hub, so neither leaves the confirmation
 * underneath.
 */
import {
  Button,
  ButtonIcon,
  ButtonLabel,
  type ButtonProps,
  formatEuros,
  Icon,
  type IconName,
  Page,
  Paragraph,
  StyledReverseScrollView,
  useDimensions,
} from '@zq/components';
import { StyleSheet, View } from 'react-native';
import { AnalyticsService, Clicks, Screens, type ClickKey } from '@/shared/analytics';
import { Outcome } from '@/shared/navigation/Outcome';
import { Routes, type ScreenProps } from '@/shared/navigation/routes';
import { formatISODate } from './formats';

/** Success page of a payment into a plan. */
export const PelTransferSuccessScreen = ({
  route,
  navigation,
}: ScreenProps<typeof Routes.PelTransferSuccess>) => {
  // A route without parameters leaves both values undefined, and the formatters below receive them
  // as they are.
  const { montant, dateExecution } = route.params ?? {};
  const { isSmallDevice } = useDimensions();
  // The same gap separates the blocks of the page and the two buttons in the footer, so small
  // devices save height in both places.
  const gap = isSmallDevice ? 12 : 24;
  return (
    <Page>
      <StyledReverseScrollView contentContainerStyle={[styles.content, { gap }]}>
        <Icon name="ico_messageValidationIcon" size={50} />
        <Outcome isHeading style={styles.message}>
          <Paragraph centered>{'Votre virement\nde'}</Paragraph>
          <Paragraph kind="semi" centered>
            {formatEuros(montant)}
          </Paragraph>
          <Paragraph centered>a bien été pris en compte !</Paragraph>
        </Outcome>
        <View style={styles.message}>
          <Paragraph kind="regularSmall" centered style={styles.small}>
            Il sera effectué le
          </Paragraph>
          <Paragraph kind="regularSmallBold" centered>
            {formatISODate(dateExecution)}
          </Paragraph>
          <Paragraph kind="regularSmall" centered style={styles.small}>
            sous réserve de provision
          </Paragraph>
        </View>
        <Action
          label="Suivi des virements"
          kind="textWithLine"
          icon="ico_timer_arrow_right"
          click={Clicks.PelTransferTracking}
          onPress={() => navigation.push(Routes.PelTransferTracking)}
        />
        <View style={[styles.footer, { gap }]}>
          <Action
            label="Nouveau virement"
            click={Clicks.PelNewTransfer}
            onPress={() => navigation.replace(Routes.PelTransfer)}
          />
          <Action
            label="Retour à l'accueil"
            kind="dark-outline"
            click={Clicks.PelGoHome}
            onPress={() => navigation.popTo(Routes.TransfersHub)}
          />
        </View>
      </StyledReverseScrollView>
    </Page>
  );
};

/**
 * `kind` takes its values from `Button` and may be left out, as "Nouveau virement" does to get the
 * button's default look.
 */
type ActionProps = Pick<ButtonProps, 'kind'> & {
  label: string;
  icon?: IconName;
  click: ClickKey;
  onPress: () => void;
};

/**
 * Ties the label, the tracking and the navigation of a button together. The visible label also
 * serves as the accessibility label, so the two can't drift apart.
 */
const Action = ({ label, icon, kind, click, onPress }: ActionProps) => (
  <Button
    kind={kind}
    accessibilityLabel={label}
    onPress={() => {
      // The click is sent without waiting, so slow tracking doesn't hold up the navigation that
      // follows.
      void AnalyticsService.trackClick(click, Screens.PelTransferSuccess, {});
      onPress();
    }}
  >
    {icon && <ButtonIcon source={icon} />}
    <ButtonLabel>{label}</ButtonLabel>
  </Button>
);

/**
 * `content` grows to at least the height of the page, and `footer` takes what is left over. Its
 * buttons therefore sit at the bottom on a tall screen and follow the text on a short one.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', padding: 24 },
  message: { alignItems: 'center', gap: 4 },
  // The usual line height cuts off the lower ends of letters such as "g".
  small: { lineHeight: 18 },
  footer: { flexGrow: 1, alignItems: 'center', justifyContent: 'flex-end' },
});
