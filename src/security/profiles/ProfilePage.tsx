/*
 * Holds the frame that the profile screens share: a page between the bars, the same page with a
 * spinner, and the buttons that end a change. Nothing here keeps state, so the screens say what is
 * loading or disabled.
 */
import {
  BETWEEN_THE_BARS,
  Button,
  ButtonLabel,
  Link,
  Page,
  SharedStatusBar,
  Spinner,
  Wrapper,
  type PageProps,
} from '@zq/components';
import { StyleSheet } from 'react-native';

/** Page below the header of its navigator. */
export const ProfilePage = ({ kind = 'not-connected', children }: Pick<PageProps, 'kind' | 'children'>) => (
  <Page kind={kind} forceInset={BETWEEN_THE_BARS}>
    <SharedStatusBar kind="connected" />
    {children}
  </Page>
);

/**
 * Has the default kind and inset of `ProfilePage`, so the frame stays the same when the content
 * replaces the spinner.
 */
export const ProfilesLoading = () => (
  <Page kind="not-connected" forceInset={BETWEEN_THE_BARS} style={styles.loading}>
    <Spinner size="large" />
  </Page>
);

type Decision = {
  label: string;
  disabled?: boolean;
  /**
   * Also disables "Annuler", so the customer can't cancel halfway through a change. `disabled`
   * blocks only the confirming button.
   */
  loading?: boolean;
  onConfirm: () => void;
  onCancel: () => void;
};

/** Buttons that confirm or cancel the change of a profile. */
export const ProfileDecision = ({ label, disabled, loading = false, onConfirm, onCancel }: Decision) => (
  <Wrapper centered marginVertical style={styles.decision}>
    <Button accessibilityLabel={label} disabled={disabled} loading={loading} onPress={onConfirm}>
      <ButtonLabel>{label}</ButtonLabel>
    </Button>
    <Link centered disabled={loading} onPress={onCancel}>
      Annuler
    </Link>
  </Wrapper>
);

const styles = StyleSheet.create({
  loading: { justifyContent: 'center' },
  decision: { alignItems: 'center', gap: 16 },
});
